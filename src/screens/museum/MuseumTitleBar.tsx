/*
 * Builds the title bar of the museum page from one shared MyPageState: the name, the rating below
 * it, and the controls at the end. In a public session these are the download and a button that
 * opens a menu with the favourite, share and report actions; otherwise a mark takes their place,
 * and those actions can't be reached from here.
 */
import MoreVert from '@mui/icons-material/MoreVert'
import Report from '@mui/icons-material/Report'
import Share from '@mui/icons-material/Share'
import IconButton from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'
import { openMoreMenu } from '../../shared/dialogs/MoreMenu'
import { showReportDialog } from '../../shared/dialogs/ReportAlertDialog'
import { FavouriteHeart } from '../../shared/lists/FavouriteHeart'
import { PrivateMark } from '../../shared/PrivateMark'
import { TitleBar } from '../../shared/TitleBar'
import { session } from '../../storage/session'
import { DownloadControl } from './DownloadControl'
import type { MyPageState } from './MyPageState'
import { RatingSummary } from './RatingSummary'

export const MuseumTitleBar = observer(({ state }: { state: MyPageState }) => (
  <TitleBar
    title={state.museumName}
    subtitle={<RatingSummary state={state} />}
    end={
      session.isPublic ? (
        <>
          <DownloadControl />
          <MoreButton state={state} />
        </>
      ) : (
        <PrivateMark />
      )
    }
  />
))

/**
 * The menu is anchored to the pressed button, so currentTarget is read while the click is being
 * handled.
 */
const MoreButton = observer(({ state }: { state: MyPageState }) => (
  <IconButton
    color="inherit"
    aria-label={label('more')}
    aria-haspopup="dialog"
    onClick={event => openMoreMenu(event.currentTarget, <MuseumActions state={state} />)}
  >
    <MoreVert />
  </IconButton>
))

/**
 * Observes the state by itself, so the heart can follow a change while the menu is open, without
 * the title bar rendering again.
 */
const MuseumActions = observer(({ state }: { state: MyPageState }) => (
  <>
    <FavouriteHeart
      isFavourite={state.isFavourite}
      onChange={() => void state.createDeleteFavoriteMuseum()}
    />
    <IconButton color="secondary" aria-label={label('share')} onClick={() => void state.shareMuseum()}>
      <Share sx={{ fontSize: 26 }} />
    </IconButton>
    <IconButton
      color="secondary"
      aria-label={label('report')}
      onClick={() => showReportDialog({ kind: 'museum', id: state.museumId })}
    >
      <Report sx={{ fontSize: 26 }} />
    </IconButton>
  </>
))
