import Copyright from '@mui/icons-material/Copyright'
import Box from '@mui/material/Box'
import { textSize } from '../theme'
import { HtmlText } from './HtmlText'
import { isBlankHtml } from './isBlankHtml'

interface AuthoredTextProps {
  /**
   * When null or blank, `HtmlText` puts its own notice in this place.
   */
  description: string | null
  /** The language of the content. */
  language: string | null
  author?: string | null
}

/** A description, and below it who wrote it. */
export function AuthoredText({ description, language, author }: AuthoredTextProps) {
  return (
    <>
      <HtmlText html={description} language={language} />
      {!isBlankHtml(description) && author && author !== 'null' && (
        <Box
          sx={{
            display: 'flex',
            justifyContent: 'flex-end',
            alignItems: 'center',
            gap: '3px',
            mt: 2,
            fontSize: textSize(13),
            fontStyle: 'italic',
            color: 'accent.main',
          }}
        >
          <Copyright aria-hidden sx={{ fontSize: 'inherit' }} />
          {author}
        </Box>
      )}
    </>
  )
}
