import { when } from 'mobx'
import { indoor } from '../../indoor/positioning/Indoor'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { type Entry, stack } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { audioPlayerForTours } from '../../services/audio'
import { tryOrTell } from '../../services/tryOrTell'
import { options } from '../../storage/options'
import { selection } from '../../storage/selection'
import { pages } from '../pages'
import { isReadyToWalk } from './isReadyToWalk'

/** A museum tour or a city tour is the one that the selection holds. */
export type Walk = { kind: 'freeTour' } | { kind: 'museumTour' | 'cityTour'; name: string }

/**
 * Leads to the walk on the map, through the guide, unless the visitor has switched that off, and the countdown.
 * Nothing opens when the phone isn't ready, or when something else has come to the top meanwhile, as it does for the
 * second of two quick taps. Never rejects.
 */
export async function startWalk(walk: Walk) {
  const opener = stack.top
  const isCityTour = walk.kind === 'cityTour'
  await tryOrTell('Starting a walk', async () => {
    if (!(await isReadyToWalk({ isCityTour }))) return
    await indoor.restartIfLost()
    await SQLiteProvider.db.deleteBeaconExhibit()
    if (stack.top !== opener) return

    audioPlayerForTours.previousAudioPlayer?.pause()
    const tour = walk.kind === 'freeTour' ? { isTour: false } : { isTour: true, name: walk.name }
    // The selection changes at once, so the page needn't wait for the store.
    const stored = tour.isTour ? undefined : selection.set({ tour: '0' })
    stack.push(
      options.showsTourGuide
        ? pages['/beforeTourGuide']({ ...tour, openedFrom: isCityTour ? 'citytour' : 'museum' })
        : pages['/timer'](tour),
    )
    if (opener && !tour.isTour) inBackground('Forgetting the free tour', forgetFreeTourOnReturn(opener))
    await stored
  })
}

/** A visitor who backs out of the guide or the countdown is on no tour: maps and events must not tell of one. */
async function forgetFreeTourOnReturn(opener: Entry) {
  await when(() => stack.top === opener || !stack.entries.includes(opener))
  if (opener.isOpen) await selection.set({ tour: null })
}
