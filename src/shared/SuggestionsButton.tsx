import Lightbulb from '@mui/icons-material/Lightbulb'
import Box from '@mui/material/Box'
import Fab from '@mui/material/Fab'
import { observer } from 'mobx-react-lite'
import { session } from '../storage/session'
import { textSize } from './theme'

interface SuggestionsButtonProps {
  /** What screen readers say before the number. */
  name: string
  count: number
  /** In pixels. */
  size?: number
  onPress: () => void
}

/** The lightbulb with the number of suggestions. It shows dots while there are none, and a grey 0 to a guest. */
export const SuggestionsButton = observer(({ name, count, size = 44, onPress }: SuggestionsButtonProps) => (
  <Fab
    color="secondary"
    aria-label={`${name}: ${count}`}
    aria-haspopup="dialog"
    onClick={onPress}
    sx={{ flexShrink: 0, zIndex: 0, width: size, height: size, mr: 0.5, boxShadow: 2, color: 'primary.main' }}
  >
    <Lightbulb />
    <Box
      component="span"
      sx={{
        position: 'absolute',
        top: -4,
        right: -8,
        minWidth: 22,
        px: '5px',
        borderRadius: '16px',
        fontSize: textSize(13),
        fontWeight: 'bold',
        lineHeight: '22px',
        color: 'common.white',
        bgcolor: session.isGuest ? 'grey.700' : 'error.dark',
      }}
    >
      {session.isGuest || count > 0 ? count : '...'}
    </Box>
  </Fab>
))
