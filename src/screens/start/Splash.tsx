import CssBaseline from '@mui/material/CssBaseline'
import { ThemeProvider } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import { ThemePicker } from '../../config'
import { page } from '../../navigation/page'
import { StackView } from '../../navigation/StackView'
import { stack } from '../../navigation/stack'
import { ToastView } from '../../shared/ToastView'
import { themes } from '../../shared/theme'
import { Waiting } from '../../shared/Waiting'
import { OtherTabNotice } from './OtherTabNotice'

const waiting = <Waiting />
// Loaded behind the splash, like any page: its button alone is 9 KB of script.
const failedPage = page(async () => (await import('../../shared/FailedPage')).FailedPage)()

/** The whole app as it is drawn: its theme, the open pages, and what lies over any of them. */
export const Splash = observer(() => (
  <ThemeProvider theme={ThemePicker.isDark ? themes.dark : themes.light}>
    <CssBaseline enableColorScheme />
    <StackView stack={stack} waiting={waiting} failedPage={failedPage} />
    <ToastView />
    <OtherTabNotice />
  </ThemeProvider>
))
