import { Constants } from '../../constants'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import type { TourDescription } from '../../models/tours/TourDescription'
import { segments } from '../../transfer/request'
import { removeAllHtmlTags } from './removeAllHtmlTags'

const withPicture = (description: string | null, path: string | null) =>
  `${removeAllHtmlTags(description)}\n\n${path ? Constants.getFullIm + segments(path) : ''}`

/** What is shared of an exhibit: its name, the beginning of its description, and where its first photo is. */
export const exhibitShareText = (name: string, description: string | null, photo: string | null) =>
  `${S.shareHeader}\n\n${S.exhibitName}: ${name}\n ${withPicture(description, photo)}`

/** What is shared of a city tour: its name, the beginning of its description, and where its picture is. */
export const cityTourShareText = (name: string, description: string | null, path: string | null) =>
  `${S.shareHeader}\n\n${S.cityTourName}: ${name}\n ${description === null ? '' : withPicture(description, path)}`

/** What is shared of a museum: its name, the beginning of its description, and where its first photo is. */
export async function museumShareText(museumId: string, name: string) {
  const { getMuseumDescriptionByLang, getMuseumPhotoForShare } = SQLiteProvider.db
  const [row] = await getMuseumDescriptionByLang(museumId)
  const [path = null] = await getMuseumPhotoForShare(museumId)
  const description = row?.description === 'null' ? null : row?.description
  return `${S.shareHeader}\n\n${name}${description ? ': ' : ''}${withPicture(description ?? null, path)}`
}

/** What is shared of a museum's tour: the museum, the tour's name and the beginning of its description. */
export const tourShareText = (museumName: string, { name, description }: TourDescription) =>
  `${S.shareHeader}\n\n${museumName}\n${S.nameTour}: ${name ?? ''}\n ${removeAllHtmlTags(description)}`
