import { useEffect, useState } from 'react'
import { downloads, waitForConnection } from '../../transfer/downloads'
import { type PictureSize, pictureUrl } from '../../transfer/pictures'

/** The pause before a picture that could not be had is looked for again. It doubles each time. */
const firstPauseMs = 5_000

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
    const { signal } = life
    const look = async () => {
      setUrl(undefined)
      for (let pauseMs = firstPauseMs; !signal.aborted; pauseMs *= 2) {
        const found = await pictureUrl(name, size).catch(() => undefined)
        if (signal.aborted) return
        setUrl(found ?? null)
        if (found !== undefined) return
        await waitForConnection(signal, pauseMs)
      }
    }
    void look()
    return () => life.abort()
  }, [name, size, tries])

  return [url, () => setUrl(null)] as const
}
