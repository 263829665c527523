import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { useEntry } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { DialogFrame } from './DialogFrame'

interface NoticeProps {
  message: () => string
  /** What the visitor can do about it. */
  advice?: () => string
}

const Notice = observer(({ message, advice }: NoticeProps) => {
  const entry = useEntry()
  return (
    <DialogFrame
      isBlue
      title={message()}
      actions={
        <Button color="secondary" onClick={() => entry.close()}>
          {S.ok}
        </Button>
      }
    >
      {advice && <Typography>{advice()}</Typography>}
    </DialogFrame>
  )
})

/** Tells the visitor one thing, in a dialog that only closes. */
export function showNotice(message: () => string, advice?: () => string) {
  return stack.pushDialog(<Notice message={message} advice={advice} />)
}
