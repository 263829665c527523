/*
 * Lays out the settings as sections of rows and ties each row to what it opens or switches. Rows
 * for a dialog push it on the stack, the option switches read `options` and hand the wanted
 * position to a question, and the rows for location and Bluetooth go through the SettingsMenuState
 * passed in. The kind of session decides which account rows appear. No switch position is kept
 * here: a switch moves when the value behind it changes.
 */
import Bluetooth from '@mui/icons-material/Bluetooth'
import BugReport from '@mui/icons-material/BugReport'
import Category from '@mui/icons-material/Category'
import DeleteForever from '@mui/icons-material/DeleteForever'
import DirectionsRun from '@mui/icons-material/DirectionsRun'
import GpsFixed from '@mui/icons-material/GpsFixed'
import Info from '@mui/icons-material/Info'
import Language from '@mui/icons-material/Language'
import Lightbulb from '@mui/icons-material/Lightbulb'
import LocationOn from '@mui/icons-material/LocationOn'
import MusicNote from '@mui/icons-material/MusicNote'
import Palette from '@mui/icons-material/Palette'
import PlayArrow from '@mui/icons-material/PlayArrow'
import Security from '@mui/icons-material/Security'
import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { options } from '../../storage/options'
import { session } from '../../storage/session'
import { showLogoutDialog } from '../accounts/showLogoutDialog'
import { BugReportDialog } from '../feedback/BugReportDialog'
import { pages } from '../pages'
import { ChangePasswordDialog } from './ChangePasswordDialog'
import { LanguageDialog } from './LanguageDialog'
import { OwnAgeCategoryDialog } from './OwnAgeCategoryDialog'
import type { SettingsMenuState } from './SettingsMenuState'
import { Section, SwitchRow, TapRow } from './SettingsRows'
import { showDeleteAccountDialog } from './showDeleteAccountDialog'
import { type SwitchedOption, showOptionDialog } from './showOptionDialog'
import { ThemeDialog } from './ThemeDialog'

/**
 * Returns a handler, so the push waits for the tap. The element passed in is created while the
 * menu renders, but its component does not run until it is on the stack.
 */
const opens = (dialog: ReactNode) => () => stack.pushDialog(dialog)

/**
 * Makes the two props that SwitchRow needs from one option name. Call it while the observer
 * renders, as the rows below do: options[option] is read at once, and a value read elsewhere would
 * not be followed.
 */
const switchOf = (option: SwitchedOption) => ({
  isOn: options[option],
  // The option is left as it is until the visitor confirms, so an unconfirmed tap leaves the
  // switch where it was.
  onSwitch: (isOn: boolean) => showOptionDialog(option, isOn),
})

/**
 * A guest gets neither the account section nor the suggestions. An account for private use gets
 * the section with the logout alone, and a public account that is no guest gets all of it.
 */
export const SettingsMenu = observer(({ state }: { state: SettingsMenuState }) => {
  // All guests share one account, and an account for private use is its organisation's.
  const isOwnAccount = !session.isGuest && session.isPublic
  // The location row is on only while the permission and the service both are: with the permission
  // given and GPS off it shows off. Once the permission is given it has no onSwitch and turns
  // grey, so the GPS row above it is then the one to use.
  return (
    <Box
      sx={{
        display: 'grid',
        gridTemplateColumns: 'minmax(0, 1fr)',
        gap: 2.5,
        maxWidth: 640,
        mx: 'auto',
        px: 1.5,
        pt: 2.5,
        pb: 'calc(20px + env(safe-area-inset-bottom))',
      }}
    >
      <Section title={S.common}>
        <TapRow icon={<Language />} text={S.languageUI} onTap={opens(<LanguageDialog />)} />
        <TapRow icon={<Category />} text={S.agecategory} onTap={opens(<OwnAgeCategoryDialog />)} />
        <TapRow icon={<Palette />} text={S.modeUI} onTap={opens(<ThemeDialog />)} />
        <SwitchRow icon={<MusicNote />} text={S.autoplaysound} {...switchOf('autoSound')} />
        <SwitchRow icon={<PlayArrow />} text={S.autocarousel} {...switchOf('autoPlay')} />
        {isOwnAccount && <SwitchRow icon={<Lightbulb />} text={S.suggested} {...switchOf('autoSuggest')} />}
      </Section>

      {!session.isGuest && (
        <Section title={S.account}>
          <TapRow icon={<DirectionsRun />} text={S.logout} onTap={showLogoutDialog} />
          {isOwnAccount && (
            <>
              <TapRow icon={<Security />} text={S.changePass} onTap={opens(<ChangePasswordDialog />)} />
              <TapRow icon={<DeleteForever />} text={S.sign_out} onTap={showDeleteAccountDialog} />
            </>
          )}
        </Section>
      )}

      <Section title={S.permissions}>
        <SwitchRow
          icon={<GpsFixed />}
          text="GPS"
          isOn={state.gpsOn}
          onSwitch={isOn => (isOn ? state.enableGpsDialog() : state.disableGpsDialog())}
        />
        <SwitchRow
          icon={<LocationOn />}
          text={S.location}
          isOn={state.isLocationAllowed && state.gpsOn}
          onSwitch={state.isLocationAllowed ? undefined : () => state.enableLocationPermissionsDialog()}
        />
        <SwitchRow
          icon={<Bluetooth />}
          text="Bluetooth"
          isOn={state.bluetoothOn}
          onSwitch={isOn => state.switchBluetoothDialog(isOn)}
        />
      </Section>

      <Section title={S.others}>
        <TapRow icon={<BugReport />} text={S.reportAbug} onTap={opens(<BugReportDialog />)} />
        <TapRow icon={<Info />} text={S.about} onTap={() => stack.push(pages['/about']())} />
      </Section>
    </Box>
  )
})
