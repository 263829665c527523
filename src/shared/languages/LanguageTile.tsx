import ButtonBase, { type ButtonBaseProps } from '@mui/material/ButtonBase'
import { styled } from '@mui/material/styles'
import { textSize } from '../theme'
import { Flag } from './Flag'
import { languageName, languageTag } from './languageName'

const Tile = styled(ButtonBase)({
  flexDirection: 'column',
  gap: 5,
  fontSize: textSize(12),
  lineHeight: 1.5,
  letterSpacing: 1,
})

interface LanguageTileProps extends ButtonBaseProps {
  language: string
  /** A flag is 40 pixels wide, and this wide on screens that match the media query. */
  largeFlag: { size: number; query: string }
}

/** A language to choose: its flag above its code. */
export const LanguageTile = ({ language, largeFlag: { size, query }, ...props }: LanguageTileProps) => (
  <Tile
    lang={languageTag(language)}
    aria-label={`${languageName(language)}, ${language.toUpperCase()}`}
    {...props}
  >
    <Flag
      language={language}
      sx={{ bgcolor: 'common.white', [`@media ${query}`]: { width: size, height: size } }}
    />
    {language.toUpperCase()}
  </Tile>
)
