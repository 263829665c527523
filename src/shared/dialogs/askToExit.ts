import { S } from '../../localization/S'
import { platform } from '../../platform/platform'
import { ask } from './QuestionDialog'

/** The question before the app is left; `endsProcess` for the pages that don't leave it to the system. */
export function askToExit({ endsProcess }: { endsProcess: boolean }) {
  return ask({
    title: () => S.questionExit,
    async onYes() {
      await platform.app.close()
      if (endsProcess) await platform.app.exit()
    },
  })
}
