import Box from '@mui/material/Box'
import Paper from '@mui/material/Paper'
import Typography from '@mui/material/Typography'
import { type ReactNode, useId } from 'react'
import { stack } from '../../navigation/stack'
import { ScrollBox } from '../ScrollBox'
import { onTurnedPhones, textSize } from '../theme'

interface DialogFrameProps {
  title?: ReactNode
  children?: ReactNode
  /** The buttons, in a row at the dialog's end. */
  actions?: ReactNode
  /** Information dialogs are dark blue; questions have the theme's background. */
  isBlue?: boolean
  /** The dialog's name for screen readers, where no title says it. */
  label?: string
}

const blue = {
  bgcolor: 'primary.main',
  backgroundImage: 'none',
  color: 'primary.contrastText',
  // A busy button's own grey would not show.
  '& .MuiButton-loadingIndicator': { color: 'secondary.main' },
}

/** The box of a dialog on the stack. A tap beside it answers like the back key. */
export function DialogFrame({ title, children, actions, isBlue = false, label }: DialogFrameProps) {
  const titleId = useId()
  return (
    <Box
      onClick={event => {
        if (event.target === event.currentTarget) stack.back()
      }}
      sx={{
        position: 'absolute',
        inset: 0,
        display: 'grid',
        gridTemplate: 'minmax(0, 1fr) / minmax(0, 1fr)',
        placeItems: 'center',
        p: 2,
        bgcolor: 'rgba(0, 0, 0, 0.54)',
        animation: 'dialog-in 160ms ease-out',
        '@keyframes dialog-in': { from: { opacity: 0 } },
      }}
    >
      <Paper
        role="dialog"
        aria-modal
        aria-label={label}
        aria-labelledby={title && !label ? titleId : undefined}
        elevation={12}
        sx={{
          display: 'flex',
          flexDirection: 'column',
          width: 1,
          maxWidth: 420,
          [onTurnedPhones]: { maxWidth: 680 },
          maxHeight: 1,
          overflow: 'hidden',
          borderRadius: '15px',
          ...(isBlue && blue),
        }}
      >
        <ScrollBox>
          {title && (
            <Typography
              id={titleId}
              component="h2"
              sx={{ px: 3, pt: 2.5, fontSize: textSize(20), fontWeight: 500 }}
            >
              {title}
            </Typography>
          )}
          {children && <Box sx={{ px: 3, pt: 2 }}>{children}</Box>}
        </ScrollBox>
        {actions && (
          <Box
            sx={{
              display: 'flex',
              justifyContent: 'flex-end',
              flexWrap: 'wrap',
              gap: 1,
              p: '20px 24px 16px',
            }}
          >
            {actions}
          </Box>
        )}
      </Paper>
    </Box>
  )
}
