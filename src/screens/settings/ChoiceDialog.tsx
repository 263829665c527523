import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { S } from '../../localization/S'
import { CloseButton } from '../../shared/dialogs/CloseButton'
import { DialogFrame } from '../../shared/dialogs/DialogFrame'
import { RuledTitle } from '../../shared/dialogs/RuledTitle'

/** The frame of a dialog whose choices take effect as they are tapped: its one button only closes it. */
export const ChoiceDialog = observer(({ title, children }: { title: string; children: ReactNode }) => (
  <DialogFrame
    isBlue
    title={<RuledTitle>{title}</RuledTitle>}
    actions={<CloseButton color="secondary">{S.close}</CloseButton>}
  >
    {children}
  </DialogFrame>
))
