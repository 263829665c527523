import MapIcon from '@mui/icons-material/Map'
import CircularProgress from '@mui/material/CircularProgress'
import IconButton from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { S } from '../../../localization/S'
import type { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import { mapRoundedPressed } from './mapRoundedPressed'

/** Opens the map of the exhibits that `read` answers. It shows a circle meanwhile: a floor plan may have to be fetched. */
export const MapButton = observer(({ read }: { read: () => Promise<readonly ListedExhibit[]> }) => {
  const [isOpening, setOpening] = useState(false)
  const open = async () => {
    setOpening(true)
    await mapRoundedPressed(read)
    setOpening(false)
  }
  return (
    <IconButton color="inherit" title={S.map} aria-label={S.map} onClick={() => void open()}>
      {isOpening ? (
        <CircularProgress aria-hidden size={30} color="inherit" />
      ) : (
        <MapIcon sx={{ fontSize: 30 }} />
      )}
    </IconButton>
  )
})
