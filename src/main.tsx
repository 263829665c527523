import { autorun, configure, reaction } from 'mobx'
import { createRoot } from 'react-dom/client'
import { DirectoryPicker, LangPicker, openPickers } from './config'
import { localeOf, S } from './localization/S'
import { stack } from './navigation/stack'
import { platform } from './platform/platform'
import { inBackground } from './platform/reportFailure'
import { startPlatform } from './platform/start'
import { LanguageSelectionUI } from './screens/start/LanguageSelectionUI'
import { Splash } from './screens/start/Splash'

// State classes assign their fields plainly, also after an await.
configure({ enforceActions: 'never' })

await startPlatform()
await openPickers()
DirectoryPicker.switchDirectoryPath(await platform.files.documentsDirectory())

await S.load(localeOf(LangPicker.currentLanguage))
reaction(
  () => LangPicker.currentLanguage,
  code => inBackground('Loading the texts', S.load(localeOf(code))),
)
autorun(() => {
  document.documentElement.lang = S.locale.slice(0, 2)
})

platform.lifecycle.onBack(() => stack.back())
inBackground('Keeping the screen on', platform.screen.keepOn())
stack.reset(<LanguageSelectionUI />)
createRoot(document.getElementById('root')!).render(<Splash />)
