import { autorun, configure, reaction } from 'mobx'
import { DirectoryPicker, LangPicker, openPickers } from './config'
import { database } from './local_database/database'
import { localeOf, S } from './localization/S'
import { stack } from './navigation/stack'
import { platform } from './platform/platform'
import { inBackground } from './platform/reportFailure'
import { startPlatform } from './platform/start'
import { loadStoredValues } from './storage/storedValues'

// State classes assign their fields plainly, also after an await.
configure({ enforceActions: 'never' })

// The phone's services come first, since the database opens with them and takes longest. What draws the app is
// loaded meanwhile.
const starting = startPlatform()
inBackground('Opening the database', starting.then(database))
const drawing = import('./screens/start/drawApp')
await starting

await Promise.all([openPickers(), loadStoredValues()])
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
const { drawApp } = await drawing
await drawApp(document.getElementById('root')!)

// Loaded last: the first page needs nothing of the link.
const { OfflineMorvikService } = await import('./indoor/link/OfflineMorvikService')
OfflineMorvikService.sendOfflineDataPeriodicallyToMorvik()
