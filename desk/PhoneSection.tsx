/*
 * Holds the controls of the phone itself. The connection and the switches keep no state of their
 * own: a change goes to the phone through `desk.steer`, and the status read back afterwards moves
 * the control. They therefore also follow changes made elsewhere, such as in the console.
 */
import RestartAlt from '@mui/icons-material/RestartAlt'
import ScreenRotation from '@mui/icons-material/ScreenRotation'
import { Button, FormControlLabel, Stack, Switch, ToggleButton, ToggleButtonGroup } from '@mui/material'
import { observer } from 'mobx-react-lite'
import type { DeskProps } from './DeskState'
import { Section } from './Section'

export const PhoneSection = observer(({ desk }: DeskProps) => {
  const { status } = desk
  // This is state of the desk, not of the phone: `PhoneFrame` swaps its sides and `Desk` widens
  // the page.
  const turn = () => {
    desk.isTurned = !desk.isTurned
  }
  // Neither button needs a status, so the app can be restarted while it doesn't answer.
  const actions = (
    <>
      <Button size="small" startIcon={<ScreenRotation />} onClick={turn}>
        Turn
      </Button>
      <Button size="small" startIcon={<RestartAlt />} onClick={() => desk.restartApp()}>
        Restart the app
      </Button>
    </>
  )
  // A click on the chosen connection gives null, which `state &&` ignores, so the choice can't be
  // cleared.
  return (
    <Section title="Phone" actions={actions}>
      <ToggleButtonGroup
        aria-label="Connection"
        exclusive
        fullWidth
        size="small"
        color="primary"
        disabled={!status}
        value={status?.connectivity}
        onChange={(_, state) => state && desk.steer(phone => phone.connect(state))}
      >
        <ToggleButton value="wifi">Wi-Fi</ToggleButton>
        <ToggleButton value="mobile">Mobile data</ToggleButton>
        <ToggleButton value="none">Offline</ToggleButton>
      </ToggleButtonGroup>
      <Stack direction="row" spacing={3}>
        <LabelledSwitch
          label="Bluetooth"
          isOn={status?.isBluetoothOn}
          onChange={isOn => desk.steer(phone => phone.switchBluetooth(isOn))}
        />
        <LabelledSwitch
          label="Location"
          isOn={status?.isLocationOn}
          onChange={isOn => desk.steer(phone => phone.switchLocation(isOn))}
        />
      </Stack>
    </Section>
  )
})

/**
 * An undefined `isOn` means that there is no status, and disables the switch. `?? false` keeps it
 * a controlled input meanwhile.
 */
const LabelledSwitch = (props: { label: string; isOn?: boolean; onChange(isOn: boolean): void }) => (
  <FormControlLabel
    label={props.label}
    disabled={props.isOn === undefined}
    slotProps={{ typography: { variant: 'body2' } }}
    control={
      <Switch size="small" checked={props.isOn ?? false} onChange={(_, isOn) => props.onChange(isOn)} />
    }
    sx={{ gap: 0.5 }}
  />
)
