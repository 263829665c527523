/*
 * Composes the title bar of the museum page from the page's state: name and rating for everybody,
 * and actions that depend on the session. The actions call back into the state, which does the
 * work and changes the values shown here.
 */
import { observer } from 'mobx-react-lite'
import { RatingSummary } from '../../../shared/bars/RatingSummary'
import { TitleBar } from '../../../shared/bars/TitleBar'
import { MoreButton } from '../../../shared/dialogs/MoreButton'
import { LocationButton } from '../../../shared/LocationButton'
import { PrivateMark } from '../../../shared/PrivateMark'
import { session } from '../../../storage/session'
import { DownloadControl } from './DownloadControl'
import type { MyPageState } from './MyPageState'

/**
 * A public session gets the download and the full menu, any other one just the location and a
 * mark. As the download control is mounted in the first case alone, files are not counted for the
 * other.
 */
export const MuseumTitleBar = observer(({ state }: { state: MyPageState }) => (
  <TitleBar
    title={state.museumName}
    subtitle={<RatingSummary rating={state.rating} />}
    end={
      session.isPublic ? (
        <>
          <DownloadControl />
          <MoreButton
            item={{ kind: 'museum', id: state.museumId }}
            isFavourite={state.isFavourite}
            onFavourite={() => void state.createDeleteFavoriteMuseum()}
            onLocation={() => void state.showOnMap()}
            onShare={() => void state.shareMuseum()}
          />
        </>
      ) : (
        <>
          <LocationButton color="inherit" onClick={() => void state.showOnMap()} />
          <PrivateMark />
        </>
      )
    }
  />
))
