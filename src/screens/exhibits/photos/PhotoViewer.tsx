/*
 * Lets the visitor swipe through a list of photos with their captions, and open the one in front
 * at full size. The current index is held here: PhotoGallery reports a turn through `onPage`, and
 * the new index changes the caption, the neighbouring pages and the photo that the button opens.
 * Without a photo at that index it shows a waiting sign instead.
 */
import Hd from '@mui/icons-material/Hd'
import Box from '@mui/material/Box'
import Fab from '@mui/material/Fab'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { label } from '../../../localization/label'
import { S } from '../../../localization/S'
import { useEntry } from '../../../navigation/screen'
import { type Entry, stack } from '../../../navigation/stack'
import { inBackground } from '../../../platform/reportFailure'
import { ToastMsg } from '../../../services/ToastMsg'
import { keepToastsAbove } from '../../../shared/bars/bottomBars'
import { TitleBar } from '../../../shared/bars/TitleBar'
import { onTurnedPhones, textSize } from '../../../shared/theme'
import { thinScrollbar } from '../../../shared/thinScrollbar'
import { Waiting } from '../../../shared/Waiting'
import { isOnline } from '../../../transfer/isOnline'
import { pages } from '../../pages'
import { GalleryPhoto } from './GalleryPhoto'
import { PhotoGallery } from './PhotoGallery'
import type { ViewedPhoto } from './viewedPhotos'

interface PhotoViewerProps {
  title: string
  photos: readonly ViewedPhoto[]
}

/**
 * A photo that opens at 400 by 200 on a page of 400 by 800 covers it at zoom 4, so it can grow to
 * 4.4. The covering zoom is at least 1 for a photo that opens fitted inside its page, so the range
 * can't turn round. Below 1 the photo shrinks a little and stays in the middle.
 */
const zoomRange = (covering: number) => [0.8, 1.1 * covering] as const

/** Photos over the whole screen, one at a time. */
export const PhotoViewer = observer(({ title, photos }: PhotoViewerProps) => {
  // Kept so that `openFullSize` can tell, after its wait, whether this viewer is still on top.
  const entry = useEntry()
  // Starts at 0 because `viewedPhotos` puts the tapped photo first, and GalleryMotion also begins
  // there. React keeps the setter's identity, so passing it as `onPage` doesn't restart the
  // motion.
  const [currentIndex, setCurrentIndex] = useState(0)
  const shown = photos[currentIndex]
  // The caption and the button lie beside the gallery's frame in the tree, not inside it, so a
  // finger that scrolls a long caption doesn't move the photo. Keys pressed on the button still
  // bubble up to the gallery.
  return (
    <Box component="main" sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
      <TitleBar title={title} />
      {shown ? (
        <PhotoGallery
          pages={photos.length}
          page={currentIndex}
          onPage={setCurrentIndex}
          fit="contain"
          zoomRange={zoomRange}
          drawPage={page => <GalleryPhoto name={photos[page].name} alt={photos[page].caption ?? title} />}
        >
          {shown.caption && (
            <Box
              // A new element for each photo, so that its caption is scrolled to the top.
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
                // Beside the button: above it, it would lie across the middle of the photo.
                [onTurnedPhones]: {
                  bottom: 'calc(16px + env(safe-area-inset-bottom))',
                  maxWidth: 'calc(100% - 88px)',
                },
              }}
            >
              {shown.caption}
            </Box>
          )}
          <Fab
            ref={keepToastsAbove}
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

/** The full size is only on the server. */
async function openFullSize(viewer: Entry, photo: ViewedPhoto, title: string) {
  // The answer takes a moment, in which the stack can change. Once a first press has pushed its
  // page, the viewer is no longer on top, and a second press that was still waiting does nothing.
  if (!(await isOnline())) return ToastMsg.showMsg(S.internetRequired)
  // The viewer may have been left, or the button pressed twice.
  if (stack.top === viewer)
    stack.push(pages['/fullResImage']({ path: photo.name, alt: photo.caption ?? title }))
}
