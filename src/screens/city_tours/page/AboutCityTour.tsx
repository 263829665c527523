/*
 * Lays out a city tour's text above its recording and its start button. Only the text scrolls: it
 * takes the height that the other two leave, and may shrink below its content because its minimum
 * height is zero. The tour's own data gives the description, the duration and the contributors,
 * while language and author come from the opened description. The start button hands over to the
 * state, which enters the tour.
 */
import RateReview from '@mui/icons-material/RateReview'
import Timer from '@mui/icons-material/TimerOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { observer } from 'mobx-react-lite'
import { label } from '../../../localization/label'
import { S } from '../../../localization/S'
import { keepToastsAbove } from '../../../shared/bars/bottomBars'
import { TourRecording } from '../../../shared/media/TourRecording'
import { AuthoredText } from '../../../shared/texts/AuthoredText'
import { isBlankHtml } from '../../../shared/texts/isBlankHtml'
import { maxListWidth, textSize } from '../../../shared/theme'
import { thinScrollbar } from '../../../shared/thinScrollbar'
import { StartWalkButton } from '../../walk/StartWalkButton'
import type { CityTourProps } from './CityTourProps'
import type { CityTourState } from './CityTourState'
import { showContributorsDialog } from './showContributorsDialog'

/** The first tab of a city tour: its description, its recording and the start button. */
export const AboutCityTour = observer(({ state }: { state: CityTourState }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column' }}>
    {/* Lets the arrow keys scroll the text. */}
    <Box tabIndex={0} sx={{ flex: 1, minHeight: 0, overflowY: 'auto', ...thinScrollbar }}>
      <Box sx={{ maxWidth: 720, mx: 'auto', px: 2, py: 1 }}>
        <TimerAndContributors {...state.tour} />
        <AuthoredText
          description={state.tour.description}
          language={state.opened.language}
          author={state.opened.author}
        />
      </Box>
    </Box>
    <Box ref={keepToastsAbove} sx={{ width: 1, maxWidth: maxListWidth, mx: 'auto', px: '10px', pt: 0.5 }}>
      <TourRecording cityTourId={state.tour.tourId} />
    </Box>
    <StartWalkButton title={S.startTourCityTour} onPress={() => void state.entryIntoCityTour()} />
  </Box>
))

/**
 * Either part may be missing. Contributors can arrive as the text 'null' or as HTML without
 * visible content, and neither gets a button. The automatic left margin keeps the button at the
 * right edge even when there is no duration beside it.
 */
const TimerAndContributors = observer(({ estimatedtime, contributors }: CityTourProps) => (
  <Box sx={{ display: 'flex', alignItems: 'center', mb: 1, color: 'accent.main' }}>
    {estimatedtime && (
      <Box
        role="img"
        aria-label={`${label('duration')}: ${estimatedtime}`}
        sx={{ display: 'flex', alignItems: 'center', gap: '5px', fontSize: textSize(15) }}
      >
        <Timer />
        {estimatedtime}
      </Box>
    )}
    {contributors !== 'null' && !isBlankHtml(contributors) && (
      <Button
        aria-label={S.contributors}
        aria-haspopup="dialog"
        onClick={() => showContributorsDialog(contributors)}
        sx={{ ml: 'auto', minWidth: 60 }}
      >
        <RateReview color="secondary" />
      </Button>
    )}
  </Box>
))
