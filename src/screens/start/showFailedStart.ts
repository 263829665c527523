import { LangPicker } from '../../config'
import { localeOf, S } from '../../localization/S'
import { reportFailure } from '../../platform/reportFailure'

/**
 * Says below the logo that the app could not start, and offers another try. It is plain HTML, styled by index.html:
 * neither the phone's services nor the code that draws pages may be there.
 */
export async function showFailedStart(failure: unknown) {
  reportFailure('The start', failure)
  await S.load(localeOf(LangPicker.currentLanguage))
  const message = document.createElement('p')
  message.textContent = S.oupsSomethingWentWrong
  const button = document.createElement('button')
  button.textContent = S.tryAgain
  button.onclick = () => location.reload()
  const notice = document.createElement('div')
  notice.id = 'failed-start'
  notice.role = 'alert'
  notice.lang = S.locale.slice(0, 2)
  notice.append(message, button)
  document.getElementById('root')?.append(notice)
}
