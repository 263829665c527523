import type { FC } from 'react'
import { page } from '../navigation/page'
import type { ExhibitShowImage } from './photos/viewedPhotos'

/**
 * The pages that other pages open. Their code is loaded when they are first opened, which also lets two of
 * them lead to each other. Their types are written out, since neither can be inferred before the other.
 */

export const LanguageSelectionUI: FC = page(
  async () => (await import('./start/LanguageSelectionUI')).LanguageSelectionUI,
)

export const LoginScreen: FC = page(async () => (await import('./accounts/LoginScreen')).LoginScreen)
export const RegisterScreen: FC = page(async () => (await import('./accounts/RegisterScreen')).RegisterScreen)
/** Tells a guest, or an account for private use, what the session is, and opens the museums home. */
export const CountdownPopup: FC = page(async () => (await import('./accounts/CountdownPopup')).CountdownPopup)

/** "yes" for the form that the drawer opens, "no" for the one of the first start. */
export const InAppGuide: FC<{ fromDrawer: 'yes' | 'no' }> = page(
  async () => (await import('./guides/InAppGuide')).InAppGuide,
)
export const AboutPage: FC = page(async () => (await import('./guides/AboutPage')).AboutPage)
export const TermsScreen: FC = page(async () => (await import('./guides/TermsScreen')).TermsScreen)
export const PrivacyScreen: FC = page(async () => (await import('./guides/PrivacyScreen')).PrivacyScreen)

/** The museums home. */
export const DWidget: FC = page(async () => (await import('./home/DWidget')).DWidget)

/** The museums on the device, with what they take and the way to delete them. */
export const ManageData: FC = page(async () => (await import('./stored_data/ManageData')).ManageData)

/** The open museum, with the tab at this place in front. */
export const MyPage: FC<{ tabIndex: number }> = page(async () => (await import('./museum/MyPage')).MyPage)

/** The photos that a page shows small, one at a time over the whole screen. */
export const ShowExhibitImage: FC<ExhibitShowImage> = page(
  async () => (await import('./photos/ShowExhibitImage')).ShowExhibitImage,
)
export const ShowMuseumImage: FC<ExhibitShowImage> = page(
  async () => (await import('./photos/ShowMuseumImage')).ShowMuseumImage,
)
