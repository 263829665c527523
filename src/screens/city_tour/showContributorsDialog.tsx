/*
 * Pushes a dialog onto the navigation stack that shows an HTML text under the contributors title,
 * with one button to close it. The text may be null and is handed on as it is.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { useEntry } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { DialogFrame } from '../../shared/dialogs/DialogFrame'
import { RuledTitle } from '../../shared/dialogs/RuledTitle'
import { HtmlText } from '../../shared/texts/HtmlText'

const ContributorsDialog = observer(({ html }: { html: string | null }) => {
  // The button closes the dialog through its stack entry, so the caller needs no handler for it.
  const entry = useEntry()
  return (
    <DialogFrame
      title={
        <Box component="span" sx={{ color: 'accent.main' }}>
          <RuledTitle>{S.contributors}</RuledTitle>
        </Box>
      }
      actions={<Button onClick={() => entry.close()}>{S.ok}</Button>}
    >
      <HtmlText html={html} />
    </DialogFrame>
  )
})

/** Names those who have made a city tour. */
export const showContributorsDialog = (html: string | null) =>
  stack.pushDialog(<ContributorsDialog html={html} />)
