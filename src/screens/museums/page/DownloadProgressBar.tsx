/*
 * Shows the progress of the open museum's download as text and as a bar, and takes no room while
 * there is none. It reads the download object directly, without a state class, and the observer
 * redraws it as progress changes.
 */
import Box from '@mui/material/Box'
import LinearProgress from '@mui/material/LinearProgress'
import { alpha } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { useId, useState } from 'react'
import { downloadOfOpenMuseum } from '../../../services/content/museumDownload'
import { textSize } from '../../../shared/theme'

/** While the open museum is being downloaded, a strip that counts its files: "3/12 exhibit photos are saved". */
export const DownloadProgressBar = observer(() => {
  const textId = useId()
  // React calls the passed function to set up the state, so later renders keep the same download.
  // The early return has to stay below the hooks, which must run in every render.
  const [{ progress }] = useState(downloadOfOpenMuseum)
  if (!progress) return null
  // With 3 of 12 files saved the text reads 3/12 and the bar stands at 25.
  const { saved, total, kind } = progress
  return (
    <Box sx={{ bgcolor: 'primary.main', color: 'common.white' }}>
      <Typography
        id={textId}
        sx={{
          px: 2,
          py: 0.75,
          fontSize: textSize(14),
          textAlign: 'center',
          fontVariantNumeric: 'tabular-nums',
        }}
      >
        {saved}/{total} {kind.amountText()}
      </Typography>
      <LinearProgress
        aria-labelledby={textId}
        color="secondary"
        sx={{ bgcolor: ({ palette }) => alpha(palette.common.white, 0.3) }}
        variant="determinate"
        value={(100 * saved) / total}
      />
    </Box>
  )
})
