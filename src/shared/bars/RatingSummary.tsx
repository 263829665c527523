import Star from '@mui/icons-material/Star'
import Button from '@mui/material/Button'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'
import { session } from '../../storage/session'
import { textSize } from '../theme'

/** The state of a page whose subject can be rated. */
interface Rated {
  /** The average and the count, as `ratingSummary` writes them. */
  ratingSummary: string
  /** While the visitor's earlier rating is fetched. */
  isOpeningRating: boolean
  rate(): Promise<void>
}

/** How a museum or a tour is rated, and the way to rate it, for the title bar. */
export const RatingSummary = observer(({ state }: { state: Rated }) => {
  const text = state.ratingSummary
  return (
    <Button
      variant="text"
      color="inherit"
      startIcon={<Star color="secondary" />}
      aria-label={`${label('rating')} ${text}`}
      disabled={!session.isPublic}
      loading={state.isOpeningRating}
      onClick={() => void state.rate()}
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
        '&.Mui-disabled': { color: state.isOpeningRating ? undefined : 'inherit' },
      }}
    >
      {text}
    </Button>
  )
})
