/*
 * Draws a text field over the map, with a hint below it while the map is zoomed out too far. The
 * text lives in the state, which overwrites it when the map finds another town and reads it when
 * Enter is pressed. The box lets touches through to the map, and the field alone takes them back.
 */
import Search from '@mui/icons-material/Search'
import Box from '@mui/material/Box'
import InputBase from '@mui/material/InputBase'
import { alpha, styled } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import { maxListWidth, onTurnedPhones, textSize } from '../../../shared/theme'
import type { NearMeState } from './NearMeState'

/**
 * Takes no touches, since it inherits that from the box around it.
 */
const ZoomHint = styled('p')(({ theme }) => ({
  margin: '6px auto 0',
  width: 'fit-content',
  padding: '4px 12px',
  borderRadius: 8,
  fontSize: textSize(14),
  textAlign: 'center',
  backgroundColor: alpha(theme.palette.secondary.main, 0.85),
}))

/** Floats over the map: names the town in its middle, and leads to a typed address. */
export const AddressSearch = observer(({ state }: { state: NearMeState }) => (
  <Box
    sx={{
      position: 'absolute',
      inset: '10px 12px auto',
      maxWidth: maxListWidth,
      mx: 'auto',
      color: 'secondary.contrastText',
      pointerEvents: 'none',
      // In the middle of so low a map it would cover the nearest exhibit's pin.
      [onTurnedPhones]: { maxWidth: '38%', ml: 0 },
    }}
  >
    <InputBase
      fullWidth
      value={state.searchText}
      onChange={event => state.typeAddress(event.target.value)}
      onFocus={event => event.target.select()}
      onKeyDown={event => {
        // Other keys are left to `onChange`, which keeps the state's text up to date for the
        // search.
        if (event.key !== 'Enter') return
        // Takes the focus from the field, which also puts away an on-screen keyboard.
        event.currentTarget.blur()
        void state.updateAddressFromTextField()
      }}
      startAdornment={<Search sx={{ mr: 1 }} />}
      inputProps={{ 'aria-label': S.search, enterKeyHint: 'search', autoComplete: 'off', spellCheck: false }}
      sx={{
        height: 44,
        px: 1.5,
        borderRadius: '25px',
        boxShadow: 3,
        fontSize: textSize(16),
        color: 'inherit',
        bgcolor: 'secondary.main',
        pointerEvents: 'auto',
      }}
    />
    {state.isZoomedOut && <ZoomHint>{S.zoomIntoAnotherArea}</ZoomHint>}
  </Box>
))
