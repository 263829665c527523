/*
 * Builds the three code buttons as plain data, so that the places that show them share titles,
 * icons and handlers, with just the NFC title left to the caller.
 */
import Keyboard from '@mui/icons-material/Keyboard'
import Nfc from '@mui/icons-material/Nfc'
import QrCode from '@mui/icons-material/QrCode'
import { S } from '../../../localization/S'
import { inBackground } from '../../../platform/reportFailure'
import type { CodeActions } from './CodeActions'

/** What the menu's ring and the drawer's group show, in their order. */
export const codeButtons = (actions: CodeActions, nfcTitle: string) => [
  { title: S.scan, icon: <QrCode />, press: () => inBackground('Scanning a code', actions.scan()) },
  {
    title: S.keyboard,
    icon: <Keyboard />,
    // The action starts on the press, not when the list is built.
    press: () => inBackground('Typing a code', actions.codeInputDialog()),
  },
  { title: nfcTitle, icon: <Nfc />, press: () => inBackground('Reading a tag', actions.nfc()) },
]
