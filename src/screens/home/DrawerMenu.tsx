/*
 * Builds the menu from `drawerEntries`, group by group, with the header on top and the guides
 * folded in at the end. The session decides which entries appear and what name the header shows.
 * Pressing an entry calls its `open` with the entry of the home below, so that it can replace that
 * home or push something above the drawer.
 */
import Circle from '@mui/icons-material/Circle'
import Help from '@mui/icons-material/Help'
import Box from '@mui/material/Box'
import Collapse from '@mui/material/Collapse'
import Divider from '@mui/material/Divider'
import ListItemButton from '@mui/material/ListItemButton'
import ListItemIcon from '@mui/material/ListItemIcon'
import ListItemText from '@mui/material/ListItemText'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import { museumList } from '../../services/MuseumList'
import { session } from '../../storage/session'
import { codeHosts } from '../exhibits/codes/codeHosts'
import { DrawerActions } from './DrawerActions'
import { type DrawerEntry, drawerEntries } from './drawerEntries'
import { HeaderDrawer } from './HeaderDrawer'
import type { HomePageProps } from './HomePageState'

/**
 * Keeps the order of `drawerEntries`. In a session that is not public, `favourites` comes out
 * empty and `others` keeps settings, about and logout, without the data management.
 */
const entriesOf = (group: DrawerEntry['group']) =>
  drawerEntries.filter(entry => entry.group === group && (session.isPublic || !entry.isPublicOnly))

/**
 * One element drawn in two places, which works because React elements are immutable descriptions.
 */
const line = <Divider sx={{ borderBottomWidth: 3, borderColor: 'rgba(255, 255, 255, 0.3)' }} />

/** The app's main menu. */
export const DrawerMenu = observer(({ isMuseumsHome, homeEntry }: HomePageProps) => {
  // Lives as long as the mounted menu, so a newly opened drawer starts with the guides folded.
  const [areGuidesShown, setGuidesShown] = useState(false)

  // Used for homes, favourites and others; the guides have smaller rows of their own below.
  const row = ({ title, icon, isOpen, open }: DrawerEntry) => {
    // Entries without `isOpen` are never marked. Over the museums home the flag is true, so
    // museums is marked and city tours is not.
    const isCurrent = isOpen?.(isMuseumsHome) ?? false
    // The translated title is the key, so titles within a group must differ. `open` takes the
    // opposite flag: a museums home passes `isCityTours: false`.
    return (
      <ListItemButton
        key={title()}
        aria-current={isCurrent ? 'page' : undefined}
        onClick={() => open(homeEntry, { isCityTours: !isMuseumsHome })}
        sx={{ minHeight: 52, color: isCurrent ? 'secondary.main' : undefined }}
      >
        <ListItemIcon sx={{ minWidth: 48, color: 'inherit' }}>{icon}</ListItemIcon>
        <ListItemText primary={title()} />
      </ListItemButton>
    )
  }

  // `DrawerActions` has a state of its own and is no `DrawerEntry`, hence its fixed place between
  // two groups. The guides are scrolled into view in `onEntered`, after the unfolding has ended,
  // because before that they lack their full height.
  return (
    <Box
      component="nav"
      sx={{
        minHeight: 1,
        pb: 'env(safe-area-inset-bottom)',
        bgcolor: 'primary.main',
        color: 'primary.contrastText',
        animation: 'menu-in 700ms ease-in',
        '@keyframes menu-in': { from: { opacity: 0 } },
      }}
    >
      <HeaderDrawer
        userName={session.isGuest ? S.guest : (session.username ?? '')}
        isPublic={session.isPublic}
      />
      {line}
      {entriesOf('homes').map(row)}
      {line}
      {entriesOf('favourites').map(row)}
      <DrawerActions host={codeHosts.home} userPos={() => museumList.userPos} />
      {entriesOf('others').map(row)}
      <ListItemButton
        aria-label={label('help')}
        aria-expanded={areGuidesShown}
        onClick={() => setGuidesShown(!areGuidesShown)}
        sx={{ minHeight: 52, justifyContent: 'flex-end' }}
      >
        <Help />
      </ListItemButton>
      <Collapse
        in={areGuidesShown}
        unmountOnExit
        onEntered={guides => guides.scrollIntoView({ block: 'nearest', behavior: 'smooth' })}
      >
        {entriesOf('guides').map(({ title, open }) => (
          <ListItemButton
            key={title()}
            onClick={() => open(homeEntry, { isCityTours: !isMuseumsHome })}
            sx={{ minHeight: 44, justifyContent: 'flex-end', gap: 1 }}
          >
            <Circle sx={{ fontSize: 12 }} />
            <Typography component="span" sx={{ textDecoration: 'underline' }}>
              {title()}
            </Typography>
          </ListItemButton>
        ))}
      </Collapse>
    </Box>
  )
})
