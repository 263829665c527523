import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Paper from '@mui/material/Paper'
import Switch from '@mui/material/Switch'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { onSmallPhones } from '../../shared/theme'

/** A heading with its rows on one card. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <section>
    <Typography
      component="h2"
      sx={{ px: 2, [onSmallPhones]: { px: 1.5 }, pb: 1, color: 'accent.main', fontWeight: 500 }}
    >
      {title}
    </Typography>
    <Paper sx={{ borderRadius: 3, overflow: 'hidden', '& > :not(:first-child)': divided }}>{children}</Paper>
  </section>
)

const divided = { borderTop: 1, borderColor: 'divider' }
const row = {
  display: 'flex',
  alignItems: 'center',
  gap: 2.5,
  width: 1,
  minHeight: 56,
  py: 1,
  pl: 2,
  pr: 1,
  [onSmallPhones]: { gap: 1.25, pl: 1.5, pr: 0 },
}

interface RowProps {
  icon: ReactNode
  text: string
}

const RowContent = ({ icon, text, isGrey }: RowProps & { isGrey?: boolean }) => (
  <>
    <Box component="span" sx={{ display: 'flex', color: isGrey ? 'text.disabled' : 'secondary.main' }}>
      {icon}
    </Box>
    <Typography
      component="span"
      sx={{
        flex: 1,
        minWidth: 0,
        textAlign: 'start',
        color: isGrey ? 'text.secondary' : 'text.primary',
      }}
    >
      {text}
    </Typography>
  </>
)

export const TapRow = ({ onTap, ...content }: RowProps & { onTap: () => void }) => (
  <ButtonBase onClick={() => onTap()} sx={row}>
    <RowContent {...content} />
  </ButtonBase>
)

interface SwitchRowProps extends RowProps {
  isOn: boolean
  /** Gets the position that the visitor wants; the switch moves only with `isOn`. Without it the row only reports. */
  onSwitch?: (isOn: boolean) => void
}

/** A disabled switch's own greys all but vanish on a white card. */
const readableWhenDisabled = {
  '& .Mui-disabled .MuiSwitch-thumb': { color: 'grey.500' },
  '& .MuiSwitch-switchBase.Mui-disabled + .MuiSwitch-track': { opacity: 0.2 },
}

export const SwitchRow = ({ isOn, onSwitch, ...content }: SwitchRowProps) => (
  <Box component="label" sx={{ ...row, cursor: onSwitch && 'pointer' }}>
    <RowContent {...content} isGrey={!onSwitch} />
    <Switch
      color={onSwitch ? 'accent' : 'default'}
      disabled={!onSwitch}
      checked={isOn}
      onChange={(_, wanted) => onSwitch?.(wanted)}
      // Its own padding is gap enough, and long words need the room.
      sx={{ ml: -1.25, ...readableWhenDisabled }}
    />
  </Box>
)
