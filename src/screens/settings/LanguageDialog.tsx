import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { LangPicker } from '../../config'
import { S } from '../../localization/S'
import { useEntry } from '../../navigation/screen'
import { museumList } from '../../services/MuseumList'
import { ToastMsg } from '../../services/ToastMsg'
import { textSize } from '../../shared/theme'
import { type LanguageUI, languageNames, languagesUI } from '../start/LanguagesUI'
import { ChoiceDialog } from './ChoiceDialog'

export const LanguageDialog = observer(() => {
  const entry = useEntry()

  const choose = (code: LanguageUI) => {
    // The museums' names were read in the earlier language.
    museumList.resetCounter()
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
          '@media (orientation: landscape)': { gridTemplateColumns: 'repeat(6, minmax(0, 1fr))' },
        }}
      >
        {languagesUI.map(code => (
          <ButtonBase
            key={code}
            lang={code === 'gr' ? 'el' : code}
            aria-label={`${languageNames[code]} ${code.toUpperCase()}`}
            aria-current={code === LangPicker.currentLanguage}
            onClick={() => choose(code)}
            sx={{
              flexDirection: 'column',
              gap: 0.5,
              py: 1.25,
              border: '1px solid transparent',
              borderRadius: '16px',
              '&[aria-current="true"]': { borderColor: 'secondary.main' },
            }}
          >
            <Avatar
              alt=""
              src={`/assets/images/${code}.svg`}
              sx={{
                bgcolor: 'common.white',
                '@media (min-height: 651px) and (orientation: portrait)': { width: 60, height: 60 },
              }}
            />
            <Typography sx={{ fontSize: textSize(12), letterSpacing: 1 }}>{code.toUpperCase()}</Typography>
          </ButtonBase>
        ))}
      </Box>
    </ChoiceDialog>
  )
})
