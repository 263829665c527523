/*
 * Fills the screen with a heading and a grid of language tiles, and passes the tapped code to the
 * state's choose, which switches the language and opens the next page. No tile is marked as
 * current.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { LanguageTile } from '../../shared/languages/LanguageTile'
import { inLandscape, textSize } from '../../shared/theme'
import { LanguageSelectionStateUI } from './LanguageSelectionStateUI'
import { languagesUI } from './LanguagesUI'

/**
 * On a screen 360px wide the grid gets 260px and each of its two columns (260 - 30) / 2 = 115px.
 * The ratio of 1.5 would make a tile about 77px high, so minHeight lifts it to 84px. The grid's
 * maxHeight leaves 90px for the heading and the gap, and longer lists scroll inside it.
 */
export const LanguageSelectionUI = screen(LanguageSelectionStateUI, ({ state }) => (
  <Box
    component="main"
    sx={{
      height: 1,
      display: 'flex',
      flexDirection: 'column',
      alignItems: 'center',
      justifyContent: 'center',
      gap: '15px',
      bgcolor: 'primary.main',
      color: 'primary.contrastText',
    }}
  >
    <Typography
      component="h1"
      sx={{ px: '5px', fontSize: textSize(23), fontWeight: 'bold', textAlign: 'center' }}
    >
      {S.pleaseSelectLang}
    </Typography>
    <Box
      sx={{
        width: 'calc(100% - 100px)',
        maxWidth: 760,
        maxHeight: 'calc(100% - 90px)',
        overflowY: 'auto',
        display: 'grid',
        gridTemplateColumns: 'repeat(2, minmax(0, 1fr))',
        columnGap: '30px',
        rowGap: '20px',
        [inLandscape]: { gridTemplateColumns: 'repeat(4, minmax(0, 1fr))' },
      }}
    >
      {languagesUI.map(code => (
        <LanguageTile
          key={code}
          language={code}
          largeFlag={{ size: 80, query: '(min-height: 951px)' }}
          onClick={() => state.choose(code)}
          sx={{
            width: 1,
            aspectRatio: '1.5',
            minHeight: 84,
            borderRadius: 1,
            bgcolor: 'rgba(245, 245, 245, 0.4)',
            color: 'common.black',
            fontWeight: 'bold',
          }}
        />
      ))}
    </Box>
  </Box>
))
