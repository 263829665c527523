/*
 * Draws one menu row that folds out into the buttons for finding an exhibit by code. Whether the
 * group is open is kept in the component, while the lookup and what each button does come from the
 * `CodeActions` state through `codeButtons`. A running lookup replaces the icon of the upper row,
 * so it shows even when the group is folded.
 */
import ExpandLess from '@mui/icons-material/ExpandLess'
import ExpandMore from '@mui/icons-material/ExpandMore'
import QrCodeScanner from '@mui/icons-material/QrCodeScanner'
import CircularProgress from '@mui/material/CircularProgress'
import Collapse from '@mui/material/Collapse'
import ListItemButton from '@mui/material/ListItemButton'
import ListItemIcon from '@mui/material/ListItemIcon'
import ListItemText from '@mui/material/ListItemText'
import { useState } from 'react'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { CodeActions } from '../exhibits/codes/CodeActions'
import { codeButtons } from '../exhibits/codes/codeButtons'

/**
 * Shared by the upper row and the rows below it; `inherit` gives the icons the text color of the
 * drawer around them.
 */
const iconBeforeText = { minWidth: 48, color: 'inherit' }

/** The drawer's group of the three ways to find an exhibit by its code. */
export const DrawerActions = screen(CodeActions, ({ state }) => {
  // Pressing a code button leaves this as it is, so the group stays open until its upper row is
  // pressed again.
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <ListItemButton aria-expanded={isOpen} onClick={() => setOpen(!isOpen)} sx={{ minHeight: 52 }}>
        <ListItemIcon sx={iconBeforeText}>
          {state.lookup.isBusy ? (
            <CircularProgress aria-hidden color="inherit" size={24} />
          ) : (
            <QrCodeScanner />
          )}
        </ListItemIcon>
        <ListItemText primary={S.actions} />
        {isOpen ? <ExpandLess color="secondary" /> : <ExpandMore />}
      </ListItemButton>
      <Collapse in={isOpen} unmountOnExit>
        {codeButtons(state, 'NFC').map(({ title, icon, press }) => (
          <ListItemButton key={title} onClick={press} sx={{ pl: '55px' }}>
            <ListItemIcon sx={iconBeforeText}>{icon}</ListItemIcon>
            <ListItemText primary={title} />
          </ListItemButton>
        ))}
      </Collapse>
    </>
  )
})
