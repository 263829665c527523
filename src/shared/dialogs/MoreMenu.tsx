import Box from '@mui/material/Box'
import Paper from '@mui/material/Paper'
import { alpha, type Theme } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { label } from '../../localization/label'
import { useEntry } from '../../navigation/screen'
import { stack } from '../../navigation/stack'

const width = 70
const arrow = 20
/** What stays free beside the panel. */
const edge = 8

const colour = ({ palette: { mode, common } }: Theme) =>
  mode === 'dark' ? alpha(common.black, 0.8) : common.white

interface MoreMenuProps {
  /** Where the button's middle is, from the right edge of the screen, and where its lower edge is. */
  right: number
  bottom: number
  children: ReactNode
}

const MoreMenu = observer(({ right, bottom, children }: MoreMenuProps) => {
  const entry = useEntry()
  const panelRight = Math.max(edge, right - width / 2)
  return (
    // Any tap closes it, on one of its buttons too.
    <Box onClick={() => entry.close()} sx={{ position: 'fixed', inset: 0 }}>
      <Paper
        role="dialog"
        aria-modal
        aria-label={label('more')}
        elevation={8}
        sx={{
          position: 'absolute',
          top: bottom + arrow / 2,
          right: panelRight,
          width,
          display: 'grid',
          justifyItems: 'center',
          gap: 0.5,
          py: 1,
          borderRadius: '5px',
          backgroundImage: 'none',
          bgcolor: colour,
          // The dark panel is translucent: the page's text would be readable between its icons.
          backdropFilter: 'blur(8px)',
        }}
      >
        <Box
          sx={{
            position: 'absolute',
            top: -arrow / 2,
            right: right - panelRight - arrow / 2,
            borderStyle: 'solid',
            borderWidth: `0 ${arrow / 2}px ${arrow / 2}px`,
            borderColor: 'transparent',
            borderBottomColor: colour,
          }}
        />
        {children}
      </Paper>
    </Box>
  )
})

/** Opens a panel of round buttons that points at the button which it was opened with. */
export function openMoreMenu(button: Element, children: ReactNode) {
  const { left, right, bottom } = button.getBoundingClientRect()
  const middle = (left + right) / 2
  stack.pushDialog(
    <MoreMenu right={innerWidth - middle} bottom={bottom}>
      {children}
    </MoreMenu>,
  )
}
