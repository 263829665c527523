import DirectionsRun from '@mui/icons-material/DirectionsRun'
import { visit } from '../../indoor/visit'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import { ask } from '../../shared/dialogs/QuestionDialog'
import { leaveAsGuest } from './leaveAsGuest'

interface LoginPrompt {
  /** What the guest would get by logging in. */
  title: () => string
  /** What the page does before the visit ends, such as its visit events. The selection and the session still hold. */
  firstSteps?: readonly (() => unknown)[]
}

/**
 * Offers a guest in a museum or city tour the way to the login, which ends the visit and the session. Ends when the
 * dialog has gone, by either button.
 */
export async function showGoToLoginPageDialog({ title, firstSteps = [] }: LoginPrompt): Promise<void> {
  await ask({
    title,
    yes: () => (
      <>
        <DirectionsRun color="secondary" sx={{ mr: 0.5 }} />
        {S.goToLogin}
      </>
    ),
    no: () => S.close,
    onYes: () =>
      leaveAsGuest([
        ...firstSteps,
        SQLiteProvider.db.deleteSuggestions,
        visit.closeLink,
        visit.stopPositioning,
      ]),
  })
}
