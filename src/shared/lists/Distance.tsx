import Directions from '@mui/icons-material/Directions'
import { styled } from '@mui/material/styles'
import { textSize } from '../theme'

const Frame = styled('span')({
  display: 'flex',
  alignItems: 'center',
  gap: 4,
  fontSize: textSize(15),
  fontStyle: 'italic',
})

/** A distance text as list rows show it; "-" when none can be given. */
export function Distance({ text }: { text: string }) {
  return (
    <Frame>
      <Directions aria-hidden fontSize="small" />
      {text.trim() || '-'}
    </Frame>
  )
}
