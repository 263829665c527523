import { useEffect, useState } from 'react'
import { pictureUrl } from '../../../transfer/pictures'
import { Photo } from './Photo'

/** A photo of the content, by its file name. */
export const GalleryPhoto = ({ name, alt }: { name: string; alt: string }) => {
  const [url, setUrl] = useState<string | null>()
  useEffect(() => {
    void pictureUrl(name, 'normal').then(setUrl, () => setUrl(null))
  }, [name])
  return <Photo url={url} alt={alt} fit="contain" ringColor="accent" />
}
