/*
 * Shows a tour's contributors in a dialog on the page stack. The function returns what pushDialog
 * gives it, so a caller can wait for the dialog to close.
 */
import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import { stack } from '../../../navigation/stack'
import { CloseButton } from '../../../shared/dialogs/CloseButton'
import { DialogFrame } from '../../../shared/dialogs/DialogFrame'
import { RuledTitle } from '../../../shared/dialogs/RuledTitle'
import { HtmlText } from '../../../shared/texts/HtmlText'

/**
 * A null text is passed on as it is; title and button do not depend on it.
 */
const ContributorsDialog = observer(({ html }: { html: string | null }) => (
  <DialogFrame
    title={
      <Box component="span" sx={{ color: 'accent.main' }}>
        <RuledTitle>{S.contributors}</RuledTitle>
      </Box>
    }
    actions={<CloseButton>{S.ok}</CloseButton>}
  >
    <HtmlText html={html} />
  </DialogFrame>
))

/** Names those who have made a city tour. */
export const showContributorsDialog = (html: string | null) =>
  stack.pushDialog(<ContributorsDialog html={html} />)
