/*
 * Renders the museum's description as HTML in the content's language, with the author at the
 * right-hand end below it.
 */
import Copyright from '@mui/icons-material/Copyright'
import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import { HtmlText } from '../../shared/texts/HtmlText'
import { isBlankHtml } from '../../shared/texts/isBlankHtml'
import { textSize } from '../../shared/theme'
import type { MuseumFacts } from './MuseumInfoState'

/** A museum's description, and below it who wrote it. */
export const MuseumText = observer(({ facts: { description, language, museum } }: { facts: MuseumFacts }) => {
  // Without a museum there is no author. The line also stays away when the description is blank,
  // or when the author is empty or the text 'null', which would otherwise appear as a name.
  const author = museum?.author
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
})
