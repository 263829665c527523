import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { CloseButton } from './CloseButton'
import { DialogFrame } from './DialogFrame'

interface NoticeProps {
  message: () => string
  /** What the visitor can do about it. */
  advice?: () => string
}

const Notice = observer(({ message, advice }: NoticeProps) => (
  <DialogFrame isBlue title={message()} actions={<CloseButton color="secondary">{S.ok}</CloseButton>}>
    {advice && <Typography>{advice()}</Typography>}
  </DialogFrame>
))

/** Tells the visitor one thing, in a dialog that only closes. */
export function showNotice(message: () => string, advice?: () => string) {
  return stack.pushDialog(<Notice message={message} advice={advice} />)
}
