import IconButton, { type IconButtonProps } from '@mui/material/IconButton'

/** A filled button, which stands out on any photo. */
export const roundButton = {
  color: 'primary.contrastText',
  '&, &:hover': { bgcolor: 'primary.main' },
} as const

export const RoundButton = (props: IconButtonProps) => <IconButton sx={roundButton} {...props} />
