import Nfc from '@mui/icons-material/Nfc'
import QrCode from '@mui/icons-material/QrCode'
import { Autocomplete, Button, ListItemText, Stack, TextField } from '@mui/material'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { scanPrefix } from '../src/deployment'
import { inBackground } from '../src/platform/reportFailure'
import type { DeskProps } from './DeskState'
import { qrPicture } from './qrPicture'
import { Section } from './Section'

/** Codes of the sample content, and what each is. */
const sampleCodes = new Map([
  [`${scanPrefix}100301`, 'Sea Roads: a printed code, to scan or touch'],
  ['100401', 'Sea Roads: a number, to type in the app'],
  ['OCTOPUS', 'Sea Roads: a custom code, to scan or type'],
  ['HEDGEHOG', 'Sea Roads: the text of a tag'],
  ['SPIEGEL', 'Another museum: a custom code'],
  [`${scanPrefix}102201`, 'A stop of a city tour: a printed code'],
])
/**
 * A `Map` keeps the order of insertion, so the first printed code is the one that the field starts
 * with.
 */
const codes = [...sampleCodes.keys()]

export const CodesSection = observer(({ desk }: DeskProps) => {
  const { status } = desk
  const [code, setCode] = useState(codes[0])
  // The picture is ready before the phone is steered, because `steer` reads the status as soon as
  // the order returns. If the picture fails, the phone isn't steered and the failure goes to
  // `inBackground`.
  const show = async () => {
    const picture = await qrPicture(code)
    desk.steer(phone => phone.showToCamera(picture))
  }
  const actions = (
    <Stack direction="row" spacing={1}>
      <Button
        size="small"
        startIcon={<QrCode />}
        variant={status?.heldPicture ? 'contained' : 'text'}
        disabled={!status || code === ''}
        onClick={() => inBackground('Showing a code', show())}
      >
        Show to the scanner
      </Button>
      <Button
        size="small"
        startIcon={<Nfc />}
        disabled={!status?.isReadingTags}
        onClick={() => desk.steer(phone => phone.touchTag(code))}
      >
        Touch as a tag
      </Button>
    </Stack>
  )
  // `filterOptions` passes every sample on: the usual filter would hide those that don't match the
  // text already in the field. A typed code that isn't a sample has no helper text.
  return (
    <Section title="Codes" actions={actions}>
      <Autocomplete
        freeSolo
        forcePopupIcon
        disableClearable
        size="small"
        options={codes}
        filterOptions={options => options}
        inputValue={code}
        onInputChange={(_, text) => setCode(text)}
        renderOption={({ key, ...props }, option) => (
          <li key={key} {...props}>
            <ListItemText primary={option} secondary={sampleCodes.get(option)} />
          </li>
        )}
        renderInput={field => <TextField {...field} label="Code" helperText={sampleCodes.get(code)} />}
      />
    </Section>
  )
})
