/*
 * Draws a button that hands `query` to the maps app, labelled for the phone's system once the
 * device profile is read.
 */
import Button from '@mui/material/Button'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { S } from '../../../localization/S'
import { type DeviceProfile, platform } from '../../../platform/platform'
import { inBackground } from '../../../platform/reportFailure'
import { openMapsApp } from '../../../services/openLink'

/** Has the phone's own maps app search for a place. */
export const MapsAppButton = observer(({ query }: { query: string }) => {
  const [profile, setProfile] = useState<DeviceProfile>()
  useEffect(() => inBackground('Reading the kind of phone', platform.device.profile().then(setProfile)), [])
  // The label depends on the system, so there is no button until the profile arrives, nor if
  // reading it fails.
  if (!profile) return null
  return (
    <Button color="secondary" onClick={() => void openMapsApp(query)}>
      {profile.system === 'Android' ? S.googleMaps : S.appleMaps}
    </Button>
  )
})
