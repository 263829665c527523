/*
 * Shows the visitor a dialog that names their position and, once a lookup has found it, the
 * address of the place. The dialog goes onto the stack at once, without waiting for that lookup.
 * When the address arrives, the hook's state redraws the open dialog, and the address with its
 * maps button takes the place of the icon.
 */
import Navigation from '@mui/icons-material/Navigation'
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import type { Place } from '../../../geometry/position'
import { S } from '../../../localization/S'
import { stack } from '../../../navigation/stack'
import { DialogFrame } from '../../dialogs/DialogFrame'
import { textSize } from '../../theme'
import { MapsAppButton } from './MapsAppButton'
import { PlaceLine } from './PlaceLine'
import { useAddress } from './useAddress'

const PosDialog = observer(({ place }: { place?: Place }) => {
  // Null without a place, while the lookup runs and when it finds nothing, so these cases look the
  // same.
  const address = useAddress(place)
  return (
    <DialogFrame label={S.userPosition}>
      <Box sx={{ display: 'grid', justifyItems: 'center', gap: 1.5, pt: 1, pb: 3 }}>
        <Typography
          component="h2"
          sx={{ display: 'flex', alignItems: 'center', gap: 1, fontSize: textSize(20), fontWeight: 'bold' }}
        >
          {!address && <Navigation color="secondary" />}
          {S.userPosition}
        </Typography>
        {address && <PlaceLine text={address} />}
        {address && <MapsAppButton query={address} />}
      </Box>
    </DialogFrame>
  )
})

/** Tells the visitor that a marker is their position, and the address of the place if one is given and found. */
export function showPosDialog(place?: Place) {
  stack.pushDialog(<PosDialog place={place} />)
}
