/*
 * Turns the state of an exhibit page into the buttons at the end of its header. Each button
 * appears by its own condition, and the last place is always filled: by the menu for a public
 * session, otherwise by the location button. The presses call back into the same state, apart from
 * sharing, which needs only the exhibit.
 */
import LocationOn from '@mui/icons-material/LocationOn'
import Museum from '@mui/icons-material/Museum'
import ThreeDRotation from '@mui/icons-material/ThreeDRotation'
import { label } from '../../../localization/label'
import { S } from '../../../localization/S'
import { MoreButton } from '../../../shared/dialogs/MoreButton'
import { shareExhibit } from '../../../shared/exhibits/exhibitActions'
import { SeenMark } from '../../../shared/exhibits/SeenMark'
import { session } from '../../../storage/session'
import { RoundButton, roundButton } from './RoundButton'
import type { ShownExhibitState } from './ShownExhibitState'

/** The buttons at the end of the header that this exhibit has. A list, since the title leaves room for each. */
export function headerButtons(state: ShownExhibitState) {
  const { modelLink } = state
  const { exhibitId, linkedMuseumId, hasBeenSeen, online } = state.exhibit
  // A button that doesn't apply leaves `false` or nothing in its place, and the filter drops it,
  // so that the list's length counts real buttons. Without a linked museum, but with a model, a
  // seen mark and the menu, it is 3, for which the turned title keeps 6 + 50 * 3 = 156 px.
  return [
    linkedMuseumId !== null && (
      <RoundButton key="museum" aria-label={S.museum} onClick={() => void state.visitMuseum(linkedMuseumId)}>
        <Museum />
      </RoundButton>
    ),
    modelLink !== null && (
      <RoundButton key="model" aria-label={label('model')} onClick={() => state.showModel(modelLink)}>
        <ThreeDRotation />
      </RoundButton>
    ),
    hasBeenSeen && <SeenMark key="seen" sx={roundButton} />,
    session.isPublic ? (
      <MoreButton
        key="more"
        sx={roundButton}
        item={{ kind: 'exhibit', id: exhibitId, isOnlineUsage: online !== undefined }}
        isFavourite={state.isFavourite}
        onFavourite={state.offersFavourite ? () => void state.createDeleteFavExhibit() : undefined}
        onLocation={() => void state.pressedLocationPin()}
        onShare={() => void shareExhibit(state.exhibit)}
      />
    ) : (
      <RoundButton key="location" aria-label={S.location} onClick={() => void state.pressedLocationPin()}>
        <LocationOn />
      </RoundButton>
    ),
  ].filter(Boolean)
}
