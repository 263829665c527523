import Button, { type ButtonProps } from '@mui/material/Button'
import { useEntry } from '../../navigation/screen'

/** The button of a dialog that does nothing but close it. */
export function CloseButton(props: Pick<ButtonProps, 'color' | 'children'>) {
  const entry = useEntry()
  return <Button {...props} onClick={() => entry.close()} />
}
