import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { makeAutoObservable } from 'mobx'
import type { ReactNode } from 'react'
import { S } from '../localization/S'
import { screen } from '../navigation/screen'
import { type Entry, stack } from '../navigation/stack'
import { reportFailure } from '../platform/reportFailure'
import { ToastMsg } from '../services/ToastMsg'
import { DialogFrame } from './DialogFrame'

interface Question {
  title: () => ReactNode
  text?: () => ReactNode
  yes?: () => ReactNode
  no?: () => ReactNode
  /**
   * What the confirming button does. Until it has ended the button spins and the dialog can't be left;
   * after a failure the visitor may try again.
   */
  onYes?: () => void | Promise<void>
}

class QuestionDialogState {
  isBusy = false
  private readonly entry: Entry
  private readonly question: Question

  constructor(entry: Entry, question: Question) {
    this.entry = entry
    this.question = question
    makeAutoObservable<this, 'entry' | 'question'>(this, { entry: false, question: false })
  }

  async yes() {
    if (this.isBusy) return
    this.isBusy = true
    this.entry.onBack = () => {}
    try {
      await this.question.onYes?.()
      this.entry.close(true)
    } catch (failure) {
      reportFailure('A confirmed action', failure)
      ToastMsg.show(S.oupsSomethingWentWrong)
      this.entry.onBack = undefined
    }
    this.isBusy = false
  }

  no() {
    this.entry.close(false)
  }
}

const QuestionDialog = screen(QuestionDialogState, ({ state, props: { title, text, yes, no } }) => (
  <DialogFrame
    title={title()}
    actions={
      <>
        <Button loading={state.isBusy} onClick={() => state.yes()}>
          {yes?.() ?? S.yes}
        </Button>
        <Button disabled={state.isBusy} onClick={() => state.no()}>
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
