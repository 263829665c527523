/*
 * Draws a full-screen viewer for a set of photos, with a title bar, a gallery to page through, the
 * caption and a button for the full size. The state comes from the caller and is shared: the
 * gallery reports a new page, the viewer writes it to `currentIndex`, and as an observer it draws
 * itself again with the caption and the button for that photo. The full size opens as a page of
 * its own, once the device is known to be online.
 */
import ArrowBack from '@mui/icons-material/ArrowBack'
import Hd from '@mui/icons-material/Hd'
import AppBar from '@mui/material/AppBar'
import Box from '@mui/material/Box'
import Fab from '@mui/material/Fab'
import IconButton from '@mui/material/IconButton'
import Toolbar from '@mui/material/Toolbar'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import { useEntry } from '../../navigation/screen'
import { type Entry, stack } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { ToastMsg } from '../../services/ToastMsg'
import { MyTooltip } from '../../shared/MyTooltip'
import { textSize } from '../../shared/theme'
import { thinScrollbar } from '../../shared/thinScrollbar'
import { Waiting } from '../../shared/Waiting'
import { isOnline } from '../../transfer/isOnline'
import { pages } from '../pages'
import { GalleryPhoto } from './GalleryPhoto'
import { PhotoGallery } from './PhotoGallery'
import type { ViewedPhoto } from './viewedPhotos'

/**
 * Any state with these two fields will do, so the viewer isn't bound to one kind of photo. The
 * photos are only read here, but `currentIndex` is written and must be observable for the page to
 * follow.
 */
interface PhotoViewerProps {
  title: string
  state: { photos: readonly ViewedPhoto[]; currentIndex: number }
}

/**
 * The lower limit is fixed and the upper one grows with the number handed in: for 2 the range runs
 * from 0.8 to 2.2. As it stands outside the component, the gallery gets the same function at each
 * drawing.
 */
const zoomRange = (covering: number) => [0.8, 1.1 * covering] as const

/** Photos over the whole screen, one at a time. */
export const PhotoViewer = observer(({ title, state }: PhotoViewerProps) => {
  const entry = useEntry()
  const { photos, currentIndex } = state
  // Undefined while there are no photos or the index lies outside them, though its type may not
  // say so. The waiting sign then takes the gallery's place.
  const shown = photos[currentIndex]
  // Stays the same function for as long as the state does, so that turning a page doesn't hand the
  // gallery a new callback.
  const showPage = useCallback(
    (page: number) => {
      state.currentIndex = page
    },
    [state],
  )

  return (
    <Box component="main" sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
      <AppBar position="static" elevation={0} enableColorOnDark sx={{ pt: 'env(safe-area-inset-top)' }}>
        <Toolbar sx={{ gap: 1 }}>
          <IconButton edge="start" color="inherit" aria-label={label('back')} onClick={() => entry.close()}>
            <ArrowBack />
          </IconButton>
          <Box sx={{ flex: 1, minWidth: 0, textAlign: 'center' }}>
            <MyTooltip message={title}>
              <Typography component="h1" sx={{ fontSize: textSize(20), fontWeight: 500, ...fadingOut }}>
                {title}
              </Typography>
            </MyTooltip>
          </Box>
          {/* As wide as the arrow, so that the title stands in the middle. */}
          <Box sx={{ width: 32 }} />
        </Toolbar>
      </AppBar>
      {shown ? (
        <PhotoGallery
          pages={photos.length}
          page={currentIndex}
          onPage={showPage}
          fit="contain"
          zoomRange={zoomRange}
          drawPage={page => <GalleryPhoto name={photos[page].name} alt={photos[page].caption ?? title} />}
        >
          {shown.caption && (
            <Box
              // Each begins at its top.
              key={currentIndex}
              sx={{
                position: 'absolute',
                left: 0,
                bottom: 'calc(80px + env(safe-area-inset-bottom))',
                maxWidth: 1,
                maxHeight: 80,
                overflowY: 'auto',
                p: '10px',
                bgcolor: 'rgba(0, 0, 0, 0.54)',
                color: 'common.white',
                fontSize: textSize(16),
                ...thinScrollbar,
              }}
            >
              {shown.caption}
            </Box>
          )}
          <Fab
            color="primary"
            aria-label={label('fullSize')}
            onClick={() => inBackground('Opening a photo', openFullSize(entry, shown, title))}
            sx={{
              position: 'absolute',
              right: 16,
              bottom: 'calc(16px + env(safe-area-inset-bottom))',
              color: 'secondary.main',
            }}
          >
            <Hd fontSize="large" />
          </Fab>
        </PhotoGallery>
      ) : (
        <Waiting />
      )}
    </Box>
  )
})

/**
 * Fades a long title out over its last 24 pixels at the right instead of cutting it off. It may
 * stand below the component that uses it, since that reads it only when drawn, after the module
 * has run.
 */
const fadingOut = {
  overflow: 'hidden',
  whiteSpace: 'nowrap',
  maskImage: 'linear-gradient(to left, transparent, black 24px)',
}

/** The full size is only on the server. */
async function openFullSize(viewer: Entry, photo: ViewedPhoto | undefined, title: string) {
  // The answer takes time, so the stack is looked at only after it. With two quick presses both
  // calls wait here; the first to go on pushes the page, and the other finds the viewer no longer
  // on top and does nothing.
  if (!(await isOnline())) return ToastMsg.showMsg(S.internetRequired)
  // The viewer may have been left, or the button pressed twice.
  if (photo && stack.top === viewer)
    stack.push(pages['/fullResImage']({ path: photo.name, alt: photo.caption ?? title }))
}
