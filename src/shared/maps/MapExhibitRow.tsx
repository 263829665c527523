import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import type { ExhibitMarks } from '../exhibits/ExhibitMarks'
import { SeenMark } from '../exhibits/SeenMark'
import { Distance } from '../lists/Distance'
import { aboveTapArea, TapArea } from '../lists/ListCard'
import { Picture } from '../media/Picture'
import { onNarrowPhones, textSize } from '../theme'
import type { ListedMapExhibit } from './MapExhibit'
import { numberedName } from './PinMarker'

/** The height of a row whose name isn't very long. */
export const mapRowHeight = 72

interface MapExhibitRowProps {
  exhibit: ListedMapExhibit
  marks: ExhibitMarks
  onOpen: () => void
}

/** An exhibit in a map's side list, or among overlapping ones. Its texts take the colour of what it stands on. */
export const MapExhibitRow = observer(({ exhibit, marks, onOpen }: MapExhibitRowProps) => {
  const { photo, distance, isIndoors } = exhibit
  const title = numberedName(exhibit)
  return (
    <Box
      sx={{
        position: 'relative',
        display: 'flex',
        alignItems: 'center',
        gap: 1.5,
        minHeight: mapRowHeight,
        p: 1,
      }}
    >
      <Picture
        name={photo}
        size="thumbnail"
        alt=""
        sx={{ width: 56, height: 56, flexShrink: 0, borderRadius: 1 }}
      />
      <TapArea aria-label={title} onClick={onOpen} />
      {/* Its opacity lifts the distance above the tap area, whose taps it must let through. */}
      <Box
        sx={{
          flex: 1,
          minWidth: 0,
          pointerEvents: 'none',
          '& > span': { mt: 0.25, fontSize: textSize(13), opacity: 0.8 },
        }}
      >
        <Typography
          sx={{ lineHeight: 1.25, overflowWrap: 'anywhere', [onNarrowPhones]: { fontSize: textSize(14) } }}
        >
          {title}
        </Typography>
        {distance?.trim() && <Distance text={isIndoors ? S.indoorExhibits + distance : distance} />}
      </Box>
      {marks.isSeen(exhibit.id) && <SeenMark sx={aboveTapArea} />}
    </Box>
  )
})
