import Button from '@mui/material/Button'
import { makeAutoObservable } from 'mobx'
import { type ReactNode, useId } from 'react'
import { screen } from '../../navigation/screen'
import type { Entry } from '../../navigation/stack'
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

class FormDialogState {
  readonly submission = new SingleTask()
  readonly #entry: Entry

  constructor(entry: Entry) {
    this.#entry = entry
    makeAutoObservable(this)
  }

  async submit(work: FormDialogProps['onSubmit']) {
    if (await this.submission.run('Sending a form', work)) this.#entry.close()
  }
}

/** A blue dialog with fields and one button that sends them. */
export const FormDialog = screen<FormDialogState, FormDialogProps>(
  FormDialogState,
  ({ state, props: { title, action, onSubmit, children } }) => {
    const formId = useId()
    return (
      <DialogFrame
        isBlue
        title={<RuledTitle>{title}</RuledTitle>}
        actions={
          <Button
            type="submit"
            form={formId}
            color="secondary"
            loading={state.submission.isRunning}
            sx={{ minWidth: 100 }}
          >
            {action}
          </Button>
        }
      >
        <Form id={formId} onSubmit={() => state.submit(onSubmit)}>
          {children}
        </Form>
      </DialogFrame>
    )
  },
)
