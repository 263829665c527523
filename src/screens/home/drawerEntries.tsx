import DirectionsRun from '@mui/icons-material/DirectionsRun'
import Favorite from '@mui/icons-material/FavoriteRounded'
import Handyman from '@mui/icons-material/Handyman'
import Info from '@mui/icons-material/Info'
import Museum from '@mui/icons-material/Museum'
import Settings from '@mui/icons-material/Settings'
import Tour from '@mui/icons-material/Tour'
import type { ReactNode } from 'react'
import { S } from '../../localization/S'
import { type Entry, stack } from '../../navigation/stack'
import { session } from '../../storage/session'
import { showLogoutDialog } from '../accounts/showLogoutDialog'
import { pages } from '../pages'
import type { HomeOptions } from './HomeFrameState'

export interface DrawerEntry {
  /** The homes stand first and the open one is marked; the guides fold out at the end. */
  group: 'homes' | 'favourites' | 'others' | 'guides'
  title: () => string
  icon?: ReactNode
  isOpen?: (isMuseumsHome: boolean) => boolean
  /** Accounts for private use don't see it: their content never stays. */
  isPublicOnly?: boolean
  /** Opens something above the drawer, or in the place of the home, which closes the drawer. */
  open: (homeEntry: Entry, home: HomeOptions) => void
}

/** What the drawer leads to, in its order. */
export const drawerEntries: readonly DrawerEntry[] = [
  {
    group: 'homes',
    title: () => S.museums,
    icon: <Museum />,
    isOpen: isMuseumsHome => isMuseumsHome,
    open: homeEntry => homeEntry.replace(pages['/dwidget']()),
  },
  {
    group: 'homes',
    title: () => S.cityTours,
    icon: <Tour />,
    isOpen: isMuseumsHome => !isMuseumsHome,
    open: homeEntry => homeEntry.replace(pages['/dwidget2']()),
  },
  {
    group: 'favourites',
    title: () => S.favorites,
    icon: <Favorite />,
    isPublicOnly: true,
    open: (homeEntry, home) => homeEntry.replace(pages['/favorites'](home)),
  },
  {
    group: 'others',
    title: () => S.manageData,
    icon: <Handyman />,
    isPublicOnly: true,
    open: (homeEntry, home) => homeEntry.replace(pages['/manageData'](home)),
  },
  {
    group: 'others',
    title: () => S.settings,
    icon: <Settings />,
    open: (homeEntry, home) => homeEntry.replace(pages['/settings'](home)),
  },
  { group: 'others', title: () => S.about, icon: <Info />, open: () => stack.push(pages['/about']()) },
  {
    group: 'others',
    title: () => (session.isGuest ? S.backTosign : S.logout),
    icon: <DirectionsRun />,
    open: () => showLogoutDialog(),
  },
  {
    group: 'guides',
    title: () => S.appGuide,
    open: () => stack.push(pages['/guide']({ fromDrawer: 'yes' })),
  },
  {
    group: 'guides',
    title: () => S.navGuide,
    open: () => stack.push(pages['/beforeTourGuide']({ isTour: false, openedFrom: 'drawer' })),
  },
]
