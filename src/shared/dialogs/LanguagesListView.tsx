/*
 * Lays out one square button per language code, three to a row and five in landscape. It holds no
 * state of its own: `selected` decides which card is framed, and a tap only passes the code to
 * `onSelect`. The code also serves as React key, flag file name and, in capitals, as caption, so
 * the list must not contain duplicates.
 */
import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Typography from '@mui/material/Typography'
import { inBackground } from '../../platform/reportFailure'
import { languageName } from '../texts/languageName'
import { textSize } from '../theme'

interface LanguagesListViewProps {
  /** The languages' codes. */
  languages: readonly string[]
  /**
   * Null frames no card. The comparison is exact, so 'DE' would not frame the card of 'de',
   * although its caption reads DE.
   */
  selected: string | null
  /**
   * The click handler does not await this promise but hands it to `inBackground`; the frame moves
   * once the parent passes a new `selected`.
   */
  onSelect: (language: string) => Promise<void>
}

/** Content languages to choose from, a card with a flag each. */
export const LanguagesListView = ({ languages, selected, onSelect }: LanguagesListViewProps) => (
  <Box
    sx={{
      display: 'grid',
      gridTemplateColumns: 'repeat(3, 1fr)',
      '@media (orientation: landscape)': { gridTemplateColumns: 'repeat(5, 1fr)' },
      mt: 2,
      borderRadius: 4,
      bgcolor: 'grey.100',
    }}
  >
    {languages.map(language => (
      <ButtonBase
        key={language}
        aria-label={`${languageName(language)}, ${language.toUpperCase()}`}
        aria-pressed={language === selected}
        onClick={() => inBackground('Choosing a language', onSelect(language))}
        sx={{
          display: 'flex',
          flexDirection: 'column',
          gap: '5px',
          aspectRatio: 1,
          borderRadius: 4,
          border: 3,
          borderColor: language === selected ? 'secondary.main' : 'transparent',
        }}
      >
        <Avatar
          alt=""
          src={`/assets/images/${encodeURIComponent(language)}.svg`}
          sx={{
            width: 40,
            height: 40,
            bgcolor: 'common.white',
            '@media (min-height: 651px)': { width: 60, height: 60 },
          }}
        >
          <img alt="" src="/assets/images/nolang.svg" />
        </Avatar>
        <Typography sx={{ fontSize: textSize(12), letterSpacing: 1 }}>{language.toUpperCase()}</Typography>
      </ButtonBase>
    ))}
  </Box>
)
