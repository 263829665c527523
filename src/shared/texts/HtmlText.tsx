import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import DOMPurify from 'dompurify'
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { S } from '../../localization/S'
import { pauseAudio, startedRecordings } from '../../services/audio'
import { openLink } from '../../services/openLink'
import { languageTag } from '../languages/languageName'
import { textSize } from '../theme'
import { htmlRules } from './htmlRules'
import { isBlankHtml } from './isBlankHtml'
import { watchPlayers } from './watchPlayers'

interface HtmlTextProps {
  /** As the server gave it. */
  html: string | null
  /** The code of the content's language. */
  language?: string | null
}

/** Players wait for the visitor: one that started by itself would ignore the sound setting and drown the recording. */
function sanitised(html: string) {
  const body = DOMPurify.sanitize(html, { ...htmlRules, RETURN_DOM: true }) as HTMLElement | null
  for (const player of body?.querySelectorAll<HTMLMediaElement>('audio, video') ?? []) {
    player.autoplay = false
    player.controls = true
  }
  // A list's numbers stand in its margin. Where that came from a style sheet, they would lie off the screen.
  for (const { style } of body?.querySelectorAll<HTMLElement>('[style]') ?? []) {
    const room = [style.marginLeft, style.marginRight, style.paddingLeft, style.paddingRight]
    const hasRoom = room.some(width => Number.parseFloat(width) > 0)
    if (Number.parseFloat(style.textIndent) < 0 && !hasRoom) style.textIndent = '0'
  }
  // Lets the arrow keys scroll a wide table.
  for (const table of body?.querySelectorAll('table') ?? []) table.tabIndex = 0
  return body?.innerHTML ?? ''
}

/** A description from the server. Its links open outside the app. */
export const HtmlText = observer(({ html, language }: HtmlTextProps) => {
  const clean = useMemo(() => ({ __html: sanitised(html ?? '') }), [html])
  if (isBlankHtml(html)) {
    return <Typography sx={{ fontStyle: 'italic', textAlign: 'center' }}>{S.noDescription}</Typography>
  }
  return (
    <Box
      ref={watchPlayers}
      onPlayCapture={({ target }) => {
        pauseAudio()
        startedRecordings.tell(target)
      }}
      lang={language ? languageTag(language) : undefined}
      dir={language === 'he' ? 'rtl' : 'ltr'}
      onClick={event => {
        const link = (event.target as Element).closest('a')
        if (!link) return
        event.preventDefault()
        event.stopPropagation()
        openLink(link.getAttribute('href') ?? '')
      }}
      // A drag on a table that scrolls sideways must not reach the page, which would take it for a swipe.
      onPointerDown={event => {
        const table = (event.target as Element).closest('table')
        if (table && table.scrollWidth > table.clientWidth) event.stopPropagation()
      }}
      // A picture that can't be had leaves no broken frame.
      onErrorCapture={({ target }) => {
        if (target instanceof HTMLImageElement) target.hidden = true
      }}
      // biome-ignore lint/security/noDangerouslySetInnerHtml: it is sanitised
      dangerouslySetInnerHTML={clean}
      sx={{
        fontSize: textSize(16),
        lineHeight: 1.5,
        overflow: 'hidden',
        // Keeps everything inside this box, also what an inline `!important` has fixed to the screen.
        contain: 'paint',
        overflowWrap: 'anywhere',
        // Text pasted from a word processor has inline styles: black letters, unreadable in the dark theme, and
        // positions that were meant for another page.
        '& [style]': {
          position: 'static !important',
          color: 'inherit !important',
          backgroundColor: 'transparent !important',
          lineHeight: 'inherit !important',
        },
        // Pasted sizes and unbroken lines were meant for a wider page, and would be cut off.
        '& *': { maxWidth: 1 },
        '& [style]:not(video, audio, :empty)': {
          // Unlike 100%, this leaves room for the element's margins.
          maxWidth: '-webkit-fill-available',
          minWidth: '0 !important',
          height: 'auto !important',
        },
        '& nobr, & [nowrap], & [style*="nowrap" i]': { whiteSpace: 'normal !important' },
        '& pre, & pre[style], & :is([style*="space:pre"], [style*="space: pre"]):not([style*="pre-line"])': {
          whiteSpace: 'pre-wrap !important',
        },
        '& a': { color: 'inherit', textDecorationColor: theme => theme.palette.secondary.main },
        '& img, & video': { maxWidth: 1, height: 'auto' },
        '& img[style*="width"]': { height: 'auto !important' },
        // One from the editor's own computer, whose address the sanitiser has taken away.
        '& img:not([src], [srcset], picture > img)': { display: 'none' },
        '& audio': { width: 1, minWidth: 200 },
        // Columns keep their words whole, and a table that is then too wide scrolls.
        '& table': {
          display: 'block',
          overflowX: 'auto',
          overscrollBehaviorX: 'contain',
          overflowWrap: 'normal',
        },
        '& > :first-of-type': { mt: 0 },
        '& > :last-of-type': { mb: 0 },
      }}
    />
  )
})
