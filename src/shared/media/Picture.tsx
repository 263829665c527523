import Box, { type BoxProps } from '@mui/material/Box'
import type { PictureSize } from '../../transfer/pictures'
import { usePictureUrl } from './usePictureUrl'

interface PictureProps extends Omit<BoxProps<'img'>, 'component' | 'src'> {
  /** The picture's file name; without one, the default picture shows. */
  name: string | null
  size?: PictureSize
  /** What the picture shows; empty when the text beside it says so already. */
  alt: string
}

const defaultPicture = '/assets/images/nophoto.svg'

/** A picture of the content, wherever it is to be had. Its box keeps the size that `sx` gives it. */
export function Picture({ name, size = 'normal', alt, sx, ...rest }: PictureProps) {
  const [url, onError] = usePictureUrl(name, size)
  return (
    <Box
      component="img"
      alt={alt}
      // Until the picture is known the box is empty: an image element without an address shows its text.
      src={url === undefined ? emptyPicture : (url ?? defaultPicture)}
      onError={onError}
      draggable={false}
      sx={[
        { display: 'block', objectFit: 'cover', bgcolor: 'action.hover' },
        ...(Array.isArray(sx) ? sx : [sx]),
      ]}
      {...rest}
    />
  )
}

const emptyPicture = 'data:image/svg+xml,%3Csvg xmlns="http://www.w3.org/2000/svg"/%3E'
