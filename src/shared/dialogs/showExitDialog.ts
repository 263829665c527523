import { S } from '../../localization/S'
import { platform } from '../../platform/platform'
import { ask } from './QuestionDialog'

/** The question before the app is left. */
export function showExitDialog() {
  void ask({ title: () => S.questionExit, onYes: () => platform.app.close() })
}
