import Button from '@mui/material/Button'
import Step from '@mui/material/Step'
import StepLabel from '@mui/material/StepLabel'
import Stepper from '@mui/material/Stepper'
import { ThemeProvider } from '@mui/material/styles'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { DialogFrame } from '../../shared/dialogs/DialogFrame'
import { themes } from '../../shared/theme'
import { selection } from '../../storage/selection'
import { type LanguageStepProps, LanguageStepState } from './LanguageStepState'
import { LanguagesListView } from './LanguagesListView'

/** Light in both themes, as the flags need it. */
const LanguageStep = screen(LanguageStepState, ({ state, props: { title, languages } }) => (
  <ThemeProvider theme={themes.light}>
    <DialogFrame
      title={title}
      actions={
        <>
          <Button loading={state.preparation.isRunning} onClick={() => state.continue()}>
            {S.continues}
          </Button>
          <Button color="inherit" disabled={state.preparation.isRunning} onClick={() => state.cancel()}>
            {S.cancel}
          </Button>
        </>
      }
    >
      <Stepper>
        <Step completed sx={{ px: 0 }}>
          <StepLabel>{S.supportedLang}</StepLabel>
        </Step>
      </Stepper>
      <LanguagesListView
        languages={languages}
        selected={state.selected}
        onSelect={language => void state.select(language)}
      />
    </DialogFrame>
  </ThemeProvider>
))

/**
 * Lets the visitor choose in which of its languages content is opened, before it opens. Answers whether the choice
 * was made; the stored language has changed also when it was not.
 */
export async function showLanguageStep(step: LanguageStepProps): Promise<boolean> {
  await selection.set({ isLanguagePicked: false })
  return (await stack.pushDialog<boolean>(<LanguageStep {...step} />).closed) ?? false
}
