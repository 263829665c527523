import { visitEvents } from '../../indoor/visitEvents'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { platform } from '../../platform/platform'
import { tryOrTell } from '../../services/tryOrTell'
import { type Selection, selection } from '../../storage/selection'
import { exhibitShareText } from '../texts/shareText'

interface FavouriteOptions {
  /** The favourite belongs to its museum and language. */
  open?: Selection
  /** The event names an unknown user by the text "null". */
  userAsText?: boolean
}

/**
 * Makes an exhibit a favourite, or no longer one, and tells the location service. Answers whether it was done; a
 * failure is told to the visitor.
 */
export async function setFavouriteExhibit(
  exhibitId: string,
  isFavourite: boolean,
  { open = selection.snapshot(), userAsText }: FavouriteOptions = {},
): Promise<boolean> {
  const isDone = await tryOrTell('Changing a favourite', async () => {
    const { createFavExhibit, deleteFavExhibit } = SQLiteProvider.db
    if (isFavourite) await createFavExhibit(open.language ?? '', open.museum ?? '', exhibitId)
    else await deleteFavExhibit(exhibitId)
    const action = isFavourite ? 'Added to favorites exhibit' : 'Removed from favorites exhibit'
    void visitEvents.sendUserActionToMorvik({ action, exhibitId, selection: open, userAsText })
    return true
  })
  return isDone ?? false
}

interface SharedExhibit {
  exhibitId: string
  name: string | null
  description: string | null
  /** Without them, the stored ones. */
  photos?: readonly string[]
}

/** Hands an exhibit to the share sheet. A failure is told to the visitor. */
export function shareExhibit({ exhibitId, name, description, photos }: SharedExhibit) {
  return tryOrTell('Sharing an exhibit', async () => {
    const photo = photos
      ? photos[0]
      : (await SQLiteProvider.db.getPhotoPathByExhibitIdForShare(exhibitId))?.[0].path
    await platform.share.text(exhibitShareText(name ?? '', description, photo ?? null))
  })
}
