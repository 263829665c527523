import { styled } from '@mui/material/styles'
import { MarkerButton } from '../MarkerButton'
import { type MapPin, numberedName } from '../PinMarker'
import { Ripple } from '../Ripple'

const DotButton = styled(MarkerButton)(({ theme }) => ({
  // Centred by margins, since a translation would start a stacking context and shut the dot's z-index in.
  translate: 'none',
  margin: -22,
  color: theme.palette.primary.main,
}))

const Dot = styled('span')(({ theme }) => ({
  // Above the unseen rims of the neighbours' buttons, so that a tap on a dot reaches that dot.
  zIndex: 1,
  minWidth: 22,
  padding: '0 2px',
  border: `1px solid ${theme.palette.common.white}`,
  borderRadius: 11,
  fontSize: 11,
  fontWeight: 'bold',
  lineHeight: '20px',
  color: theme.palette.primary.contrastText,
  backgroundColor: theme.palette.primary.main,
}))

/** The numbered dot of an exhibit on a floor plan. Its middle is at the top left corner of its parent. */
export const PlanDot = ({ pin, onTap }: { pin: MapPin; onTap: () => void }) => (
  <DotButton type="button" aria-label={numberedName(pin)} onClick={onTap}>
    {pin.isPulsing && <Ripple diameter={56} />}
    <Dot>{pin.number}</Dot>
  </DotButton>
)
