import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { flushSync } from 'react-dom'
import { onSmallPhones } from './theme'

interface FormProps {
  /** For a button outside the form that submits it. */
  id?: string
  onSubmit: () => void
  children: ReactNode
}

/** A form that the keyboard's enter key submits too. */
export function Form({ id, onSubmit, children }: FormProps) {
  return (
    <Box
      component="form"
      id={id}
      noValidate
      onSubmit={event => {
        event.preventDefault()
        flushSync(onSubmit)
        const refused = event.currentTarget.querySelector<HTMLElement>('[aria-invalid="true"]')
        const focused = document.activeElement
        if (refused) {
          refused.focus()
          // The reason stands below the field, where an open keyboard may begin.
          refused.closest('.MuiTextField-root')?.scrollIntoView({ block: 'nearest' })
        }
        // Closes the on-screen keyboard: it would cover the message that follows.
        else if (focused instanceof HTMLInputElement) focused.blur()
      }}
      sx={{ display: 'flex', flexDirection: 'column', gap: 2, [onSmallPhones]: { gap: 1.25 } }}
    >
      {children}
    </Box>
  )
}
