import PlaceIcon from '@mui/icons-material/Place'
import { styled } from '@mui/material/styles'
import type { Place } from '../../geometry/position'
import { atMostTwoLines, textSize } from '../theme'
import { MarkerButton } from './MarkerButton'
import { Ripple } from './Ripple'

export interface MapPin {
  id: string | number
  place: Place
  /** What screen readers say. */
  name: string
  /** Stands under the pin. */
  number?: number
  /** Whether the name stands under the pin. */
  showsName?: boolean
  isPulsing?: boolean
}

export const numberedName = ({ number, name }: Pick<MapPin, 'number' | 'name'>) =>
  number ? `${number}. ${name}` : name

const PinButton = styled(MarkerButton)(({ theme }) => ({
  // The icon's tip, which is 2 of its 24 units above its lower edge, marks the place.
  translate: '-50% -92%',
  // On a floor plan it covers the visitor's arrow, as the dots do.
  zIndex: 1,
  color: theme.palette.primary.main,
  // Dark blue alone is lost on dark tiles.
  '& svg': { fontSize: 45, stroke: theme.palette.common.white, strokeWidth: 1.5, paintOrder: 'stroke' },
}))

const Caption = styled('span')(({ theme }) => ({
  position: 'absolute',
  top: '100%',
  left: '50%',
  translate: '-50%',
  width: 'max-content',
  minWidth: '1.7em',
  maxWidth: '10em',
  padding: '0.2em 0.45em',
  border: `1px solid ${theme.palette.common.white}`,
  borderRadius: '0.85em',
  fontSize: textSize(12),
  fontWeight: 'bold',
  color: theme.palette.primary.contrastText,
  backgroundColor: theme.palette.primary.main,
  '& span': { ...atMostTwoLines, WebkitLineClamp: 3 },
}))

/** The pin of a museum or an exhibit on a tile map. Its tip is at the top left corner of its parent. */
export function PinMarker({ pin, onTap }: { pin: MapPin; onTap: () => void }) {
  const { name, number, showsName, isPulsing } = pin
  const caption = showsName ? name : number
  return (
    <PinButton type="button" aria-label={numberedName(pin)} onClick={onTap}>
      {isPulsing && <Ripple diameter={80} />}
      <PlaceIcon />
      {caption && (
        <Caption>
          <span>{caption}</span>
        </Caption>
      )}
    </PinButton>
  )
}
