import { autorun, configure, reaction } from 'mobx'
import { LangPicker, openPickers } from './config'
import { database } from './local_database/database'
import { localeOf, S } from './localization/S'
import { stack } from './navigation/stack'
import { platform } from './platform/platform'
import { inBackground } from './platform/reportFailure'
import { startPlatform } from './platform/start'
import { showFailedStart } from './screens/start/showFailedStart'
import { loadStoredValues } from './storage/storedValues'
import { openMediaDirectory } from './transfer/mediaFiles'

// State classes assign their fields plainly, also after an await.
configure({ enforceActions: 'never' })

const splash = await openSplash().catch(showFailedStart)

async function openSplash() {
  // The phone's services come first, since the database opens with them and takes longest. What draws the app is
  // loaded meanwhile.
  const starting = startPlatform()
  inBackground('Opening the database', starting.then(database))
  const drawing = import('./screens/start/drawApp')
  await starting

  await openPickers()
  await Promise.all([openMediaDirectory(), loadStoredValues(), S.load(localeOf(LangPicker.currentLanguage))])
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
  return drawApp(document.getElementById('root')!)
}

// The link to the location service is loaded after the start, which needs nothing of it.
if (splash) {
  await splash.closed
  const { OfflineMorvikService } = await import('./indoor/link/OfflineMorvikService')
  OfflineMorvikService.sendOfflineDataPeriodicallyToMorvik()
}

// The desk and the journeys look where positioning has the visitor.
if (import.meta.env.DEV || import.meta.env.MODE === 'test') {
  const { getUserPos } = await import('./indoor/positioning/visitorPosition')
  Object.assign(globalThis, { getUserPos })
}
