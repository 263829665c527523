/*
 * Shows the rating as a button that starts the rating through MyPageState and displays a loading
 * indicator while that opens.
 */
import Star from '@mui/icons-material/Star'
import Button from '@mui/material/Button'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'
import { textSize } from '../../shared/theme'
import { session } from '../../storage/session'
import type { MyPageState } from './MyPageState'

/** How the museum is rated, and the way to rate it. */
export const RatingSummary = observer(({ state }: { state: MyPageState }) => {
  const text = state.ratingSummary
  // Outside a public session the button is disabled but keeps the bar's colour, so it reads as
  // plain text. Loading disables it too; the colour is then left to MUI, whose own style hides the
  // text behind the indicator.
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
        height: 36,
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
