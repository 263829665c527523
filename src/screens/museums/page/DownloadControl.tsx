/*
 * Draws one of three buttons from the download's state: a progress ring while files are coming, a
 * check mark when none is missing, and otherwise a cloud that offers the download. The component
 * decides nothing itself: taps go to the state's dialogs or show a toast, and the observed
 * download and connection bring the next button.
 */
import Check from '@mui/icons-material/Check'
import CloudDownload from '@mui/icons-material/CloudDownload'
import CloudOff from '@mui/icons-material/CloudOff'
import South from '@mui/icons-material/South'
import Badge from '@mui/material/Badge'
import CircularProgress from '@mui/material/CircularProgress'
import IconButton from '@mui/material/IconButton'
import { label } from '../../../localization/label'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { ToastMsg } from '../../../services/ToastMsg'
import { DownloadControlState } from './DownloadControlState'

/** Shows in the title bar whether the museum's photos, recordings and floor plans are on the device, and fetches them. */
export const DownloadControl = screen(DownloadControlState, ({ state }) => {
  const { download, connection } = state
  // This case must come first: during a run the progress counts, whatever `missing` holds at that
  // moment.
  if (download?.isRunning) {
    // Rounding down keeps 100% for the very end: a share of 0.996 reads 99%.
    const percent = Math.floor(download.share * 100)
    // Without a connection the ring stays, and its arrow gives way to a crossed-out cloud.
    const Sign = connection === 'none' ? CloudOff : South
    return (
      <IconButton
        color="inherit"
        aria-label={`${S.progressDownload} ${percent}%`}
        onClick={() => ToastMsg.show(S.progressDownload)}
      >
        <CircularProgress
          aria-hidden
          enableTrackSlot
          variant="determinate"
          color="secondary"
          value={percent}
          size={28}
          thickness={4.5}
        />
        <Sign sx={{ position: 'absolute', fontSize: 15 }} />
      </IconButton>
    )
  }
  // Before the count there is no download, and undefined is not 0, so an uncounted museum falls
  // through to the disabled button below.
  if (download?.missing === 0) {
    return (
      <IconButton
        color="inherit"
        aria-label={S.downloadSuccess}
        onClick={() => state.showInformDownloadDialog()}
      >
        <Check />
      </IconButton>
    )
  }
  // Null hides the badge and leaves the number out of the spoken label.
  const missing = download?.isIncomplete ? download.missing : null
  return (
    <IconButton
      color="inherit"
      aria-label={missing ? `${label('download')}, ${missing}` : label('download')}
      aria-haspopup="dialog"
      // Disabled until the museum's files are counted.
      disabled={!download}
      onClick={() => state.showDataChargeDialog()}
    >
      <Badge color="secondary" badgeContent={missing}>
        <CloudDownload />
      </Badge>
    </IconButton>
  )
})
