/*
 * Shows a button that runs the search for the near exhibits as a task and turns its icon into a
 * progress ring meanwhile. A null position is passed on as it is, and the visitor is then located
 * first.
 */
import NearMeIcon from '@mui/icons-material/NearMe'
import ButtonBase from '@mui/material/ButtonBase'
import CircularProgress from '@mui/material/CircularProgress'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { Place } from '../../../geometry/position'
import { S } from '../../../localization/S'
import { SingleTask } from '../../../services/SingleTask'
import { textSize } from '../../../shared/theme'
import { entryToNearMePage } from './entryToNearMePage'

/** The way from the list of city tours to the exhibits around the visitor, whose position the list may know. */
export const NearMeButton = observer(({ position }: { position: Place | null }) => {
  // The initializer runs on the first render only, so the button keeps one task. A new one at each
  // render would forget that a search is running.
  const [search] = useState(() => new SingleTask())
  return (
    <ButtonBase
      focusRipple
      title={S.exhibitsNearme}
      aria-busy={search.isRunning}
      onClick={() => search.run('Opening the near exhibits', () => entryToNearMePage(position))}
      sx={{
        flexDirection: 'column',
        flexShrink: 0,
        minWidth: 44,
        minHeight: 44,
        px: 0.5,
        borderRadius: 1,
        font: 'inherit',
        fontSize: textSize(10),
        fontStyle: 'italic',
      }}
    >
      {search.isRunning ? (
        <CircularProgress aria-hidden size={22} color="inherit" sx={{ m: '3px' }} />
      ) : (
        <NearMeIcon sx={{ fontSize: 28 }} />
      )}
      {S.nearMe}
    </ButtonBase>
  )
})
