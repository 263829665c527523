import Box, { type BoxProps } from '@mui/material/Box'
import { useEffect, useState } from 'react'
import { downloads } from '../../transfer/downloads'
import { type PictureSize, pictureUrl } from '../../transfer/pictures'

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
  const [url, setUrl] = useState<string | null>()
  const [tries, setTries] = useState(1)

  // A picture that could not be had may still come by a download, which waits for a connection.
  useEffect(() => {
    if (url === null) return downloads.savedFiles.add(saved => saved === name && setTries(count => count + 1))
  }, [url, name])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new try looks for the picture again
  useEffect(() => {
    let isShown = true
    setUrl(undefined)
    void pictureUrl(name, size).then(
      found => isShown && setUrl(found),
      () => isShown && setUrl(null),
    )
    return () => {
      isShown = false
    }
  }, [name, size, tries])

  return (
    <Box
      component="img"
      alt={alt}
      // Until the picture is known the box is empty: an image element without an address shows its text.
      src={url === undefined ? emptyPicture : (url ?? defaultPicture)}
      onError={() => setUrl(null)}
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
