/*
 * Starts the app on a bare home page and lets a test drive it through the global `media`. The
 * awaited steps load settings and texts in order, then the stack is reset and `Splash` is
 * rendered. The `open` methods each push one page onto that shared stack, while `events` collects
 * the visit actions. `media` is set last, so once it exists these steps are done.
 */
import { configure } from 'mobx'
import type { ReactNode } from 'react'
import { createRoot } from 'react-dom/client'
import { LangPicker, openPickers } from '../../src/config'
import { visitEvents } from '../../src/indoor/visitEvents'
import { localeOf, S } from '../../src/localization/S'
import { type Entry, refuseBack, stack } from '../../src/navigation/stack'
import { platform } from '../../src/platform/platform'
import { startPlatform } from '../../src/platform/start'
import { pages } from '../../src/screens/pages'
import { Splash } from '../../src/screens/start/Splash'
import { HttpRequests } from '../../src/services/HttpRequests'
import { AudioPlayerForTours } from '../../src/shared/media/AudioPlayerForTours'
import { NewAudioPlayers } from '../../src/shared/media/NewAudioPlayers'
import { NoAudioBar } from '../../src/shared/media/NoAudioBar'
import { options } from '../../src/storage/options'
import { selection } from '../../src/storage/selection'
import { loadStoredValues } from '../../src/storage/storedValues'
import { openMediaDirectory } from '../../src/transfer/mediaFiles'

const bars = (name: string, content: ReactNode) => (
  <main aria-label={name} style={{ padding: '40px 0', display: 'grid', gap: 16, justifyItems: 'center' }}>
    {content}
  </main>
)

/**
 * The players and the photo viewer without the pages that have them, as `media`: a test opens what it needs. It is
 * part of test builds only.
 */
const mediaPage = {
  events: [] as string[],

  // The login comes first: if it rejects, neither the options nor the selection change. An
  // `autoSound` of '1' is stored as true, '0' as false.
  async signIn(email: string, password: string, autoSound: '0' | '1') {
    await HttpRequests.login(email, password)
    await options.set({ autoSound: autoSound === '1' })
    await selection.set({ museum: '1' })
  },
  openExhibit(path: string) {
    stack.push(bars(path, <NewAudioPlayers path={path} exhibitId={1} onlineUsage={false} />))
  },
  // A path is also its player's React key, so the paths must differ. Two paths give three bars,
  // with `NoAudioBar` last.
  openTours(...paths: string[]) {
    const players = paths.map(path => <AudioPlayerForTours key={path} path={path} />)
    stack.push(bars('Tours', [...players, <NoAudioBar key="none" />]))
  },
  openPhotos(photos: string[], captions: string[], index: number, name: string) {
    stack.push(pages['/showExhibitImage']({ photos, captions, index, name, exhibitId: 1 }))
  },
}
export type MediaPage = typeof mediaPage

// Records the action instead of sending it. This is set before the start, so that actions sent
// meanwhile are recorded too.
visitEvents.sendUserActionToMorvik = async ({ action }) => void mediaPage.events.push(action)
configure({ enforceActions: 'never' })
await startPlatform()
await Promise.all([openPickers(), loadStoredValues()])
await openMediaDirectory()
// Reads the picker's current language, so it has to come after `openPickers`.
await S.load(localeOf(LangPicker.currentLanguage))
platform.lifecycle.onBack(() => stack.back())
const home: Entry = stack.reset(<main>Home</main>)
home.onBack = refuseBack
createRoot(document.getElementById('root')!).render(<Splash />)
Object.assign(globalThis, { media: mediaPage })
