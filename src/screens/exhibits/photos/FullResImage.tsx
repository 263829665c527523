/*
 * Shows a single photo on black in a gallery of one page, so it can be zoomed and panned but has
 * no neighbour to turn to. The state supplies its address and progress; an image that can't be
 * drawn is dropped, which puts the broken-image icon in its place.
 */
import Box from '@mui/material/Box'
import { screen } from '../../../navigation/screen'
import { BackButton } from '../../../shared/bars/BackButton'
import { FullResImageState } from './FullResImageState'
import { Photo } from './Photo'
import { PhotoGallery } from './PhotoGallery'

/**
 * Both functions stand outside the component because PhotoGallery starts its motion afresh
 * whenever either changes identity, which would lose the zoom.
 */
const zoomRange = () => [1, 5] as const
const stay = () => {}

/** One photo as it was uploaded. */
export const FullResImage = screen<FullResImageState, { path: string; alt: string }>(
  FullResImageState,
  ({ state, props: { alt } }) => (
    <Box
      component="main"
      sx={{
        display: 'flex',
        flexDirection: 'column',
        height: 1,
        bgcolor: 'common.black',
        color: 'common.white',
      }}
    >
      <Box sx={{ p: 0.75, pt: 'calc(6px + env(safe-area-inset-top))' }}>
        <BackButton />
      </Box>
      <PhotoGallery
        pages={1}
        page={0}
        onPage={stay}
        fit="scale-down"
        zoomRange={zoomRange}
        drawPage={() => (
          <Photo
            url={state.url}
            onError={() => state.drop()}
            arrived={state.arrived}
            alt={alt}
            fit="scale-down"
            ringColor="secondary"
          />
        )}
      />
    </Box>
  ),
)
