import type { ReactElement } from 'react'
import { stack } from '../navigation/stack'
import { type Question, QuestionDialogState } from '../shared/dialogs/QuestionDialog'

/** Presses the confirming button of the question on top of the stack; ends when its action has. */
export function answerYes() {
  const dialog = stack.top!
  return new QuestionDialogState(dialog, (dialog.view as ReactElement<Question>).props).yes()
}
