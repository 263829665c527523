import Button from '@mui/material/Button'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { S } from '../../localization/S'
import { useEntry } from '../../navigation/screen'
import { DialogFrame } from '../../shared/dialogs/DialogFrame'
import { RuledTitle } from '../../shared/dialogs/RuledTitle'

/** The frame of a dialog whose choices take effect as they are tapped: its one button only closes it. */
export const ChoiceDialog = observer(({ title, children }: { title: string; children: ReactNode }) => {
  const entry = useEntry()
  return (
    <DialogFrame
      isBlue
      title={<RuledTitle>{title}</RuledTitle>}
      actions={
        <Button color="secondary" onClick={() => entry.close()}>
          {S.close}
        </Button>
      }
    >
      {children}
    </DialogFrame>
  )
})
