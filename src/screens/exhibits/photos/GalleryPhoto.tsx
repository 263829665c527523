import { usePictureUrl } from '../../../shared/media/usePictureUrl'
import { Photo } from './Photo'

/** A photo of the content, by its file name. */
export const GalleryPhoto = ({ name, alt }: { name: string; alt: string }) => {
  const [url, onError] = usePictureUrl(name, 'normal')
  return <Photo url={url} onError={onError} alt={alt} fit="contain" ringColor="accent" />
}
