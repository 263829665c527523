import ClickAwayListener from '@mui/material/ClickAwayListener'
import Tooltip from '@mui/material/Tooltip'
import { type ReactElement, useState } from 'react'

/** Shows the whole of a text that may be cut short; a tap opens it as a long press does. */
export function MyTooltip({ message, children }: { message: string; children: ReactElement }) {
  const [isOpen, setOpen] = useState(false)
  // Runs for every tap in the app. React queues even an unchanged state until the next render, which would leak.
  const close = () => isOpen && setOpen(false)
  return (
    <ClickAwayListener onClickAway={close}>
      <Tooltip
        title={message}
        open={isOpen}
        onOpen={() => setOpen(true)}
        onClose={close}
        enterTouchDelay={500}
        leaveTouchDelay={4000}
        // A title has the focus when its page opens.
        disableFocusListener
        describeChild
        slotProps={{ popper: { disablePortal: true } }}
      >
        <span onClickCapture={() => setOpen(true)}>{children}</span>
      </Tooltip>
    </ClickAwayListener>
  )
}
