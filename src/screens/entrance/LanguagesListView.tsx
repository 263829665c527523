/*
 * Lays out the language cards in a grid, three in a row or five in landscape. It keeps no choice
 * of its own: a tap is reported to the caller, and the frame moves when a new selection is passed
 * in.
 */
import Box from '@mui/material/Box'
import { LanguageTile } from '../../shared/languages/LanguageTile'
import { inLandscape } from '../../shared/theme'

interface LanguagesListViewProps {
  /** The languages' codes. */
  languages: readonly string[]
  /**
   * Null frames no card. The other cards have a transparent border of equal width, so nothing
   * shifts when the frame moves.
   */
  selected: string | null
  onSelect: (language: string) => void
}

/** Content languages to choose from, a card with a flag each. */
export const LanguagesListView = ({ languages, selected, onSelect }: LanguagesListViewProps) => (
  <Box
    sx={{
      display: 'grid',
      gridTemplateColumns: 'repeat(3, 1fr)',
      [inLandscape]: { gridTemplateColumns: 'repeat(5, 1fr)' },
      mt: 2,
      borderRadius: 4,
      bgcolor: 'grey.100',
    }}
  >
    {languages.map(language => (
      <LanguageTile
        key={language}
        language={language}
        largeFlag={{ size: 60, query: '(min-height: 651px)' }}
        aria-pressed={language === selected}
        onClick={() => onSelect(language)}
        sx={{
          aspectRatio: 1,
          borderRadius: 4,
          border: 3,
          borderColor: language === selected ? 'secondary.main' : 'transparent',
        }}
      />
    ))}
  </Box>
)
