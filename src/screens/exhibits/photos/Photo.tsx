import BrokenImage from '@mui/icons-material/BrokenImage'
import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import type { Fit } from './photoPlace'

interface PhotoProps {
  /** Absent while it is looked for; null when it can't be had. */
  url?: string | null
  /** The photo can't be shown; `url` should become null. */
  onError: () => void
  /** How much of it has arrived, from 0 to 1, where that is known. */
  arrived?: number
  ringColor: 'accent' | 'secondary'
  alt: string
  fit: Fit
}

/** A photo on its page of a gallery, or what stands there without it. */
export function Photo({ url, onError, arrived, ringColor, alt, fit }: PhotoProps) {
  if (url) {
    return (
      <Box
        component="img"
        src={url}
        alt={alt}
        draggable={false}
        onError={onError}
        sx={{ display: 'block', width: 1, height: 1, objectFit: fit }}
      />
    )
  }
  return (
    <Box sx={{ height: 1, display: 'grid', placeItems: 'center' }}>
      {url === undefined ? (
        <CircularProgress
          {...(arrived !== undefined && { variant: 'determinate', value: arrived * 100 })}
          aria-label={alt}
          enableTrackSlot
          color={ringColor}
          size={20}
          thickness={8.8}
          // Most photos are there at once, and a ring would only flash.
          sx={{ animation: 'photo-ring 300ms', '@keyframes photo-ring': { from: { opacity: 0 } } }}
        />
      ) : (
        <BrokenImage titleAccess={alt} sx={{ fontSize: 40, color: 'grey.400' }} />
      )}
    </Box>
  )
}
