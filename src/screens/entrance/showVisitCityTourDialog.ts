import { S } from '../../localization/S'
import { refuse } from '../../services/refuse'
import { ask } from '../../shared/dialogs/QuestionDialog'
import { selection } from '../../storage/selection'
import { enterCityTour, type OfferedCityTour } from './enterCityTour'

/** Invites the visitor into a city tour, which is refused during another. Ends when the question is off the screen. */
export async function showVisitCityTourDialog(tour: OfferedCityTour) {
  await ask({
    title: () => `${S.visitCityTour2}: ${tour.name ?? ''}${S.questionMark}`,
    text: () => S.tapCityTour,
    onYes: dialog =>
      selection.tour === null
        ? enterCityTour({ open: page => dialog.replace(page) }, tour)
        : refuse(S.youAreIntoAcitytour),
  })
}
