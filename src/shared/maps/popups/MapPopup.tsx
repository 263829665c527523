import Museum from '@mui/icons-material/Museum'
import Person from '@mui/icons-material/Person'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import type { Place } from '../../../geometry/position'
import { label } from '../../../localization/label'
import { BottomSheet } from '../../dialogs/BottomSheet'
import { Distance } from '../../lists/Distance'
import { Picture } from '../../media/Picture'
import { textSize } from '../../theme'
import { MapsAppButton } from './MapsAppButton'
import { PlaceLine } from './PlaceLine'
import { useAddress } from './useAddress'

interface MapPopupProps {
  title: string
  /** A button beside the title. */
  titleEnd?: ReactNode
  /** Stands under the title. */
  distance?: string
  /** A place on a tile map: the popup shows its address and offers the phone's maps app. */
  place?: Place
  /** Whether the maps app is offered only once an address is found. Otherwise it gets the coordinates until then. */
  needsAddress?: boolean
  /** Stands where the address would. */
  room?: string | null
  /** Shows the museum button. */
  onVisitMuseum?: () => void
  author?: string | null
  /** The photo's file name; null for none, and absent while it is looked up. */
  photo?: string | null
}

/** On a turned phone the photo gets narrower as well as lower, or only a strip of the exhibit would show. */
const photoBox = { width: 'min(100%, 60vh)', aspectRatio: '4 / 3', mx: 'auto', borderRadius: 2 }

/** What a tapped marker stands for, in a sheet. Open it with `stack.pushDialog`. */
export const MapPopup = observer((props: MapPopupProps) => {
  const { title, titleEnd, distance, place, needsAddress, room, onVisitMuseum, author, photo } = props
  const address = useAddress(place)
  const placeText = address ?? room
  const query = address ?? (place && !needsAddress ? `${place.latitude},${place.longitude}` : null)
  return (
    <BottomSheet label={title}>
      <Box sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 1.5, p: 2 }}>
        <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
          <Typography
            component="h2"
            sx={{
              flex: 1,
              fontSize: textSize(20),
              fontWeight: 'bold',
              lineHeight: 1.25,
              textAlign: 'center',
              overflowWrap: 'anywhere',
            }}
          >
            {title}
          </Typography>
          {titleEnd}
        </Box>
        {distance && (
          <Box sx={{ justifySelf: 'center' }}>
            <Distance text={distance} />
          </Box>
        )}
        {placeText && <PlaceLine text={placeText} />}
        {(query || onVisitMuseum) && (
          <Box sx={{ display: 'flex', justifyContent: 'center', gap: '10px', minHeight: 44 }}>
            {query && <MapsAppButton query={query} />}
            {onVisitMuseum && (
              <Button color="secondary" aria-label={label('visitMuseum')} onClick={onVisitMuseum}>
                <Museum />
              </Button>
            )}
          </Box>
        )}
        {author && (
          <Typography
            sx={{
              display: 'flex',
              alignItems: 'center',
              justifyContent: 'center',
              gap: 1,
              fontStyle: 'italic',
            }}
          >
            <Person aria-hidden fontSize="small" />
            {author}
          </Typography>
        )}
        {photo === undefined ? <Box sx={photoBox} /> : <Picture name={photo} alt="" sx={photoBox} />}
      </Box>
    </BottomSheet>
  )
})
