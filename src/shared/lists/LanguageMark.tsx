import IconButton from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { showNotice } from '../dialogs/showNotice'
import { Flag } from '../languages/Flag'

const messages = {
  museum: () => S.thisMuseumContent,
  cityTour: () => S.thisCityTourContent,
}

interface LanguageMarkProps {
  /** The code of the app's own language, which the content has too. */
  language: string
  /** What the row shows. */
  of: keyof typeof messages
}

/** A small flag on rows with content in the visitor's language; a tap says so. */
export const LanguageMark = observer(({ language, of }: LanguageMarkProps) => (
  <IconButton aria-label={messages[of]()} onClick={() => showLanguageSupportDialog(of)}>
    <Flag language={language} sx={{ width: 28, height: 28 }} />
  </IconButton>
))

const showLanguageSupportDialog = (of: keyof typeof messages) => showNotice(messages[of])
