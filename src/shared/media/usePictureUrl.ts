import { useEffect, useState } from 'react'
import { downloads } from '../../transfer/downloads'
import { lookForPicture, type PictureSize } from '../../transfer/pictures'

/**
 * The address of a picture of the content: absent while it is looked for, and null when it can't be had now. The
 * function is for the `onError` of the element that shows it.
 */
export function usePictureUrl(name: string | null, size: PictureSize) {
  const [url, setUrl] = useState<string | null>()
  const [tries, setTries] = useState(1)

  // A picture that could not be had may still come by a download.
  useEffect(() => {
    if (url === null) return downloads.savedFiles.add(saved => saved === name && setTries(count => count + 1))
  }, [url, name])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new try looks for the picture again
  useEffect(() => {
    const life = new AbortController()
    setUrl(undefined)
    void lookForPicture(name, size, life.signal, setUrl)
    return () => life.abort()
  }, [name, size, tries])

  return [url, () => setUrl(null)] as const
}
