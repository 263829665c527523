import MapIcon from '@mui/icons-material/Map'
import CircularProgress from '@mui/material/CircularProgress'
import IconButton from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { S } from '../../../localization/S'
import type { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import { SingleTask } from '../../../services/SingleTask'
import { mapRoundedPressed } from './mapRoundedPressed'

/** Opens the map of the exhibits that `read` answers. It shows a circle meanwhile: a floor plan may have to be fetched. */
export const MapButton = observer(({ read }: { read: () => Promise<readonly ListedExhibit[]> }) => {
  const [opening] = useState(() => new SingleTask())
  const open = () => opening.run('Opening a map', () => mapRoundedPressed(read))
  return (
    <IconButton color="inherit" title={S.map} aria-label={S.map} onClick={open}>
      {opening.isRunning ? (
        <CircularProgress aria-hidden size={30} color="inherit" />
      ) : (
        <MapIcon sx={{ fontSize: 30 }} />
      )}
    </IconButton>
  )
})
