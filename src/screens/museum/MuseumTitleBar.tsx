import ArrowBack from '@mui/icons-material/ArrowBack'
import MoreVert from '@mui/icons-material/MoreVert'
import Report from '@mui/icons-material/Report'
import Share from '@mui/icons-material/Share'
import AppBar from '@mui/material/AppBar'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import Toolbar from '@mui/material/Toolbar'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'
import { openMoreMenu } from '../../shared/dialogs/MoreMenu'
import { showReportDialog } from '../../shared/dialogs/ReportAlertDialog'
import { FavouriteHeart } from '../../shared/lists/FavouriteHeart'
import { MyTooltip } from '../../shared/MyTooltip'
import { textSize } from '../../shared/theme'
import { session } from '../../storage/session'
import { DownloadControl } from './DownloadControl'
import type { MyPageState } from './MyPageState'
import { PrivateMark } from './PrivateMark'
import { RatingSummary } from './RatingSummary'

export const MuseumTitleBar = observer(({ state }: { state: MyPageState }) => {
  const isPublic = session.isPublic
  return (
    <AppBar position="static" elevation={0} enableColorOnDark sx={{ pt: 'env(safe-area-inset-top)' }}>
      <Toolbar sx={{ gap: 0.5 }}>
        <IconButton
          edge="start"
          color="inherit"
          aria-label={label('back')}
          onClick={() => state.showExitMuseumDialog()}
        >
          <ArrowBack />
        </IconButton>
        <Box sx={{ flex: 1, minWidth: 0, pt: 1 }}>
          <MyTooltip message={state.museumName}>
            <Typography
              component="h1"
              noWrap
              sx={{ fontSize: textSize(18), fontWeight: 500, lineHeight: 1.3 }}
            >
              {state.museumName}
            </Typography>
          </MyTooltip>
          <RatingSummary state={state} />
        </Box>
        {isPublic && <DownloadControl />}
        {isPublic && <MoreButton state={state} />}
        {!isPublic && <PrivateMark />}
      </Toolbar>
    </AppBar>
  )
})

const MoreButton = observer(({ state }: { state: MyPageState }) => (
  <IconButton
    edge="end"
    color="inherit"
    aria-label={label('more')}
    aria-haspopup="dialog"
    onClick={event => openMoreMenu(event.currentTarget, <MuseumActions state={state} />)}
  >
    <MoreVert />
  </IconButton>
))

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
