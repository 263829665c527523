import Star from '@mui/icons-material/Star'
import Button from '@mui/material/Button'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'
import type { SingleTask } from '../../services/SingleTask'
import { session } from '../../storage/session'
import { textSize } from '../theme'

interface ShownRating {
  /** The average and the count, as `ratingSummary` writes them. */
  summary: string
  /** Runs while the visitor's earlier rating is fetched. */
  opening: SingleTask
  rate(): Promise<void>
}

/** How a museum or a tour is rated, and the way to rate it, for the title bar. */
export const RatingSummary = observer(({ rating }: { rating: ShownRating }) => {
  const text = rating.summary
  return (
    <Button
      variant="text"
      color="inherit"
      startIcon={<Star color="secondary" />}
      aria-label={`${label('rating')} ${text}`}
      disabled={!session.isPublic}
      loading={rating.opening.isRunning}
      onClick={() => void rating.rate()}
      sx={{
        ml: '-4px',
        px: '4px',
        py: 0,
        minHeight: 36,
        // Makes the touch target 44 pixels high without making the title bar higher.
        '&::after': { content: '""', position: 'absolute', inset: '-4px 0' },
        fontSize: textSize(15),
        '& .MuiButton-startIcon': { m: 0, mr: '5px' },
        '& .MuiButton-loadingIndicator': { color: 'secondary.main' },
        '&.Mui-disabled': { color: rating.opening.isRunning ? undefined : 'inherit' },
      }}
    >
      {text}
    </Button>
  )
})
