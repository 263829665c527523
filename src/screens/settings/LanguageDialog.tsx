/*
 * Shows the languages of the interface as a grid of tiles and switches to the one tapped, with no
 * question in between. A tap resets the museum list, shows a toast, switches the language and
 * closes the dialog's own entry on the stack. The current language is not held here but read from
 * LangPicker while rendering, and aria-current both tells of it and draws its border.
 */
import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import { LangPicker } from '../../config'
import { S } from '../../localization/S'
import { useEntry } from '../../navigation/screen'
import { museumList } from '../../services/MuseumList'
import { ToastMsg } from '../../services/ToastMsg'
import { LanguageTile } from '../../shared/languages/LanguageTile'
import { inLandscape } from '../../shared/theme'
import { type LanguageUI, languagesUI } from '../start/LanguagesUI'
import { ChoiceDialog } from './ChoiceDialog'

export const LanguageDialog = observer(() => {
  const entry = useEntry()

  // Tapping the language already in use takes the same path: reset, toast, switch and close.
  const choose = (code: LanguageUI) => {
    // The museums' names were read in the earlier language.
    museumList.resetCounter()
    // The text is read before the switch, so it is the one that S gives under the earlier
    // language.
    ToastMsg.show(S.langChange)
    LangPicker.switchLanguage(code)
    entry.close()
  }

  return (
    <ChoiceDialog title={S.chooseLanguage}>
      <Box
        sx={{
          display: 'grid',
          gridTemplateColumns: 'repeat(3, minmax(0, 1fr))',
          [inLandscape]: { gridTemplateColumns: 'repeat(6, minmax(0, 1fr))' },
        }}
      >
        {languagesUI.map(code => (
          <LanguageTile
            key={code}
            language={code}
            largeFlag={{ size: 60, query: '(min-height: 651px) and (orientation: portrait)' }}
            aria-current={code === LangPicker.currentLanguage}
            onClick={() => choose(code)}
            sx={{
              py: 1.25,
              border: '1px solid transparent',
              borderRadius: '16px',
              '&[aria-current="true"]': { borderColor: 'secondary.main' },
            }}
          />
        ))}
      </Box>
    </ChoiceDialog>
  )
})
