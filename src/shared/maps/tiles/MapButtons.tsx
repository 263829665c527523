import GpsFixed from '@mui/icons-material/GpsFixed'
import Satellite from '@mui/icons-material/Satellite'
import Streetview from '@mui/icons-material/Streetview'
import Box from '@mui/material/Box'
import Fab from '@mui/material/Fab'
import { observer } from 'mobx-react-lite'
import { label } from '../../../localization/label'
import { onNarrowPhones } from '../../theme'
import type { MapController } from './MapController'

interface MapButtonsProps {
  controller: MapController
  onRecenter?: () => void
}

/** The two round buttons of a tile map. The lower one names the style that it switches to. */
export const MapButtons = observer(({ controller, onRecenter }: MapButtonsProps) => {
  const isSatellite = controller.style === 'satellite'
  return (
    <Box
      sx={{
        position: 'absolute',
        left: 20,
        bottom: 'max(20px, env(safe-area-inset-bottom))',
        display: 'grid',
        gap: 1,
        // At their full size they would cover the pins of a map that shares its page with a list.
        [onNarrowPhones]: { left: 10, '& > button': { width: 44, height: 44 } },
      }}
    >
      {onRecenter && (
        <Fab color="secondary" aria-label={label('recenter')} onClick={onRecenter}>
          <GpsFixed />
        </Fab>
      )}
      <Fab
        color="secondary"
        aria-label={label(isSatellite ? 'streetMap' : 'satelliteMap')}
        onClick={() => controller.switchStyle()}
      >
        {isSatellite ? <Streetview /> : <Satellite />}
      </Fab>
    </Box>
  )
})
