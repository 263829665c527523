import LocationOn from '@mui/icons-material/LocationOn'
import MoreVert from '@mui/icons-material/MoreVert'
import Report from '@mui/icons-material/Report'
import Share from '@mui/icons-material/Share'
import IconButton, { type IconButtonProps } from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import type { ReportedItem } from '../../services/feedback'
import { FavouriteHeart } from '../lists/FavouriteHeart'
import { openMoreMenu } from './MoreMenu'
import { showReportDialog } from './ReportAlertDialog'

interface MoreButtonProps {
  /** What the page shows. */
  item: ReportedItem
  isFavourite: boolean
  /** Without it the menu has no heart. */
  onFavourite?: () => void
  /** Without it the menu has no location pin. */
  onLocation?: () => void
  onShare: () => void
  sx?: IconButtonProps['sx']
}

/** The title bar's button that opens the menu of a museum, a tour or an exhibit: favourite, location, share and report. */
export const MoreButton = observer((props: MoreButtonProps) => (
  <IconButton
    color="inherit"
    sx={props.sx}
    aria-label={label('more')}
    aria-haspopup="dialog"
    onClick={event => openMoreMenu(event.currentTarget, <Actions {...props} />)}
  >
    <MoreVert />
  </IconButton>
))

const Actions = observer(({ item, isFavourite, onFavourite, onLocation, onShare }: MoreButtonProps) => (
  <>
    {onFavourite && <FavouriteHeart isFavourite={isFavourite} onChange={onFavourite} />}
    {onLocation && (
      <IconButton color="secondary" aria-label={S.location} onClick={onLocation}>
        <LocationOn sx={{ fontSize: 26 }} />
      </IconButton>
    )}
    <IconButton color="secondary" aria-label={label('share')} onClick={onShare}>
      <Share sx={{ fontSize: 26 }} />
    </IconButton>
    <IconButton color="secondary" aria-label={label('report')} onClick={() => showReportDialog(item)}>
      <Report sx={{ fontSize: 26 }} />
    </IconButton>
  </>
))
