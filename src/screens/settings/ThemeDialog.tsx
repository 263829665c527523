/*
 * Offers the light and the dark theme as a radio group whose selected value comes from
 * ThemePicker.isDark, so nothing is stored here. A change shows a toast and switches the theme,
 * and the dialog stays open until its button closes it.
 */
import DarkMode from '@mui/icons-material/DarkMode'
import LightMode from '@mui/icons-material/LightMode'
import Box from '@mui/material/Box'
import FormControlLabel from '@mui/material/FormControlLabel'
import Radio from '@mui/material/Radio'
import RadioGroup from '@mui/material/RadioGroup'
import { observer } from 'mobx-react-lite'
import { ThemePicker } from '../../config'
import { S } from '../../localization/S'
import { ToastMsg } from '../../services/ToastMsg'
import { ChoiceDialog } from './ChoiceDialog'

/**
 * The values must match the two strings given to the group below, or no radio shows as selected.
 * The names are functions, so S is read at each render. A third choice would not work with
 * switchTheme, which is not told the value.
 */
const choices = [
  { value: 'Light', Icon: LightMode, name: () => S.light },
  { value: 'Dark', Icon: DarkMode, name: () => S.dark },
]

/** A radio group tells only of the choice that was not selected, so each change is a switch. */
function switchTheme() {
  ToastMsg.show(S.themeChange)
  ThemePicker.switchTheme()
}

export const ThemeDialog = observer(() => (
  <ChoiceDialog title={S.chooseTheme}>
    <RadioGroup
      row
      aria-label={S.chooseTheme}
      value={ThemePicker.isDark ? 'Dark' : 'Light'}
      onChange={switchTheme}
    >
      {choices.map(({ value, Icon, name }) => (
        <FormControlLabel
          key={value}
          value={value}
          labelPlacement="top"
          label={
            <Box component="span" sx={{ display: 'grid', justifyItems: 'center', gap: 1 }}>
              <Icon color="secondary" sx={{ fontSize: 50 }} />
              {name()}
            </Box>
          }
          control={<Radio color="secondary" sx={{ color: 'inherit' }} />}
          sx={{ flex: 1, m: 0 }}
        />
      ))}
    </RadioGroup>
  </ChoiceDialog>
))
