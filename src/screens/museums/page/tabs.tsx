/*
 * Lists what the museum page offers as tabs: for each a title, an icon and the component to show.
 * The order of the array is the order of the tabs, so moving an entry moves its tab.
 */
import FavoriteRounded from '@mui/icons-material/FavoriteRounded'
import MuseumIcon from '@mui/icons-material/Museum'
import type { ComponentType, ReactNode } from 'react'
import { S } from '../../../localization/S'
import { ExhibitIcon, TourIcon } from '../../../shared/icons'
import { ExhibitPage } from '../../exhibits/list/ExhibitPage'
import { Favorites } from '../../favourites/Favorites'
import type { Removals } from '../../favourites/Removals'
import { ToursListView } from '../tours/ToursListView'
import { MuseumInfo } from './MuseumInfo'

interface MuseumTab {
  /**
   * A function, so the text is looked up when the tab is drawn and not once when this module
   * loads.
   */
  title: () => string
  icon: ReactNode
  /**
   * Each view is handed the same props, whether it uses the removals or not.
   */
  View: ComponentType<{ removals: Removals }>
  /** Accounts for private use see the tab, and can't open it. */
  isPublicOnly?: boolean
}

/** The tabs of the museum page, in their order. */
export const tabs: readonly MuseumTab[] = [
  { title: () => S.museum, icon: <MuseumIcon />, View: MuseumInfo },
  { title: () => S.tours, icon: <TourIcon />, View: ToursListView },
  { title: () => S.exhibits, icon: <ExhibitIcon />, View: ExhibitPage },
  { title: () => S.favorites, icon: <FavoriteRounded />, View: Favorites, isPublicOnly: true },
]
