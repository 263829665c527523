import { stack } from '../navigation/stack'
import { type Question, QuestionDialogState } from '../shared/dialogs/QuestionDialog'
import { propsOf } from './propsOf'

/** Presses the confirming button of the question on top of the stack; ends when its action has. */
export function answerYes() {
  const dialog = stack.top!
  return new QuestionDialogState(dialog, propsOf<Question>(dialog)).yes()
}
