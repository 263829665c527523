import Button from '@mui/material/Button'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useId, useState } from 'react'
import { useEntry } from '../../navigation/screen'
import { SingleTask } from '../../services/SingleTask'
import { Form } from '../Form'
import { DialogFrame } from './DialogFrame'
import { RuledTitle } from './RuledTitle'

interface FormDialogProps {
  title: string
  /** The text of the one button. */
  action: string
  /** Answers whether the dialog closes. Until then the button spins. */
  onSubmit: () => Promise<boolean>
  children: ReactNode
}

/** A blue dialog with fields and one button that sends them. */
export const FormDialog = observer(({ title, action, onSubmit, children }: FormDialogProps) => {
  const entry = useEntry()
  const formId = useId()
  const [submission] = useState(() => new SingleTask())
  const submit = async () => {
    if (await submission.run('Sending a form', onSubmit)) entry.close()
  }
  return (
    <DialogFrame
      isBlue
      title={<RuledTitle>{title}</RuledTitle>}
      actions={
        <Button
          type="submit"
          form={formId}
          color="secondary"
          loading={submission.isRunning}
          sx={{ minWidth: 100 }}
        >
          {action}
        </Button>
      }
    >
      <Form id={formId} onSubmit={submit}>
        {children}
      </Form>
    </DialogFrame>
  )
})
