/*
 * Draws the button for the exhibit to go to, with its number and name above the distance, which
 * arrives in metres and is turned into text here. A tap only calls `onOpen`, so the caller decides
 * what opens. The distance is compared with null, so a distance of 0 still gets its line and only
 * an unknown one is left out.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import { keepToastsAbove } from '../../../shared/bars/bottomBars'
import { distanceText } from '../../../shared/texts/distanceText'
import { atMostTwoLines, onNarrowPhones, onTurnedPhones, textSize } from '../../../shared/theme'
import type { Ranking } from './ranking'

/**
 * `next` can be null in a ranking, so the caller has to check it before spreading it into these
 * props.
 */
type NextExhibitProps = NonNullable<Ranking['next']> & { onOpen: () => void }

/** The footer that names the exhibit to go to. It has room for two lines, so that the map keeps its size. */
export const NextExhibit = observer(({ exhibit, number, distance, onOpen }: NextExhibitProps) => (
  <ButtonBase
    ref={keepToastsAbove}
    focusRipple
    onClick={onOpen}
    sx={{
      flexDirection: 'column',
      gap: 0.5,
      minHeight: '5.2em',
      px: 1.5,
      py: 1,
      borderRadius: '10px',
      fontFamily: 'inherit',
      fontSize: textSize(18),
      lineHeight: 1.25,
      color: 'primary.contrastText',
      bgcolor: 'primary.main',
      [onNarrowPhones]: { px: 1, fontSize: textSize(16) },
    }}
  >
    <Box component="span" sx={{ ...atMostTwoLines, [onTurnedPhones]: { WebkitLineClamp: 3 } }}>
      {S.nearestExhibits}
      <b>{`${number}.\u00a0${exhibit.name}`}</b>
    </Box>
    {distance !== null && (
      <Box component="span" sx={{ fontSize: textSize(15), color: 'secondary.main' }}>
        {S.distance + distanceText(distance, 'exhibits', ' ≈')}
      </Box>
    )}
  </ButtonBase>
))
