import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { type Entry, refuseBack, refusingBack, stack } from '../../navigation/stack'
import { SingleTask } from '../../services/SingleTask'
import { DialogFrame } from './DialogFrame'

export interface Question {
  title: () => ReactNode
  text?: () => ReactNode
  yes?: () => ReactNode
  no?: () => ReactNode
  /**
   * What the confirming button does. Until it has ended the button spins and the dialog can't be left; after a
   * failure, or when it answers false, the visitor may try again.
   */
  onYes?: (dialog: Entry) => unknown
  /** Neither the back key nor a tap beside the dialog counts as a no. */
  mustAnswer?: boolean
  /** Dark blue with amber buttons, like the other dialogs of the settings. */
  isBlue?: boolean
}

export class QuestionDialogState {
  readonly answer = new SingleTask()
  readonly #entry: Entry
  readonly #question: Question

  constructor(entry: Entry, question: Question) {
    this.#entry = entry
    this.#question = question
    if (question.mustAnswer) entry.onBack = refuseBack
  }

  yes() {
    return this.answer.run('A confirmed action', () =>
      refusingBack(this.#entry, async () => {
        if ((await this.#question.onYes?.(this.#entry)) !== false) this.#entry.close(true)
      }),
    )
  }

  no() {
    this.#entry.close(false)
  }
}

const QuestionDialog = screen(QuestionDialogState, ({ state, props: { title, text, yes, no, isBlue } }) => (
  <DialogFrame
    isBlue={isBlue}
    title={title()}
    actions={
      <>
        <Button
          color={isBlue ? 'secondary' : 'primary'}
          loading={state.answer.isRunning}
          onClick={() => state.yes()}
        >
          {yes?.() ?? S.yes}
        </Button>
        <Button
          color={isBlue ? 'secondary' : 'primary'}
          disabled={state.answer.isRunning}
          onClick={() => state.no()}
        >
          {no?.() ?? S.no}
        </Button>
      </>
    }
  >
    {text && <Typography>{text()}</Typography>}
  </DialogFrame>
))

/** Asks the visitor a yes-or-no question; answers true after a yes whose action has succeeded. */
export async function ask(question: Question): Promise<boolean> {
  return (await stack.pushDialog<boolean>(<QuestionDialog {...question} />).closed) ?? false
}
