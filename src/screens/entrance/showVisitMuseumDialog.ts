import { S } from '../../localization/S'
import { ask } from '../../shared/dialogs/QuestionDialog'
import { isCityTour, selection } from '../../storage/selection'
import { enterMuseum } from './enterMuseum'
import type { EntryHost } from './openMuseum'

interface Invitation extends Pick<EntryHost, 'closeExhibit'> {
  museumId: string
  /** Whether the visitor has a page open that yes leads away from, and is told so. */
  leavesPage?: boolean
}

/** Invites the visitor into a museum that the screen points to. Ends when the question is off the screen. */
export async function showVisitMuseumDialog({ museumId, leavesPage = true, ...host }: Invitation) {
  const leavesCityTour = isCityTour(selection)
  await ask({
    title: () => S.visitMuseum2,
    text: leavesPage ? () => (leavesCityTour ? S.tapMuseum : S.tapMuseum2) : undefined,
    onYes: dialog => enterMuseum({ ...host, open: page => dialog.replace(page) }, museumId),
  })
}
