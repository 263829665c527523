import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../localization/S'
import type { Museum } from '../models/Museum'
import { ListCard, TapArea } from './ListCard'
import { MuseumDetails } from './MuseumDetails'
import { Picture } from './Picture'
import { textSize } from './theme'
import { thinScrollbar } from './thinScrollbar'

interface InfoMuseumCardProps {
  museum: Museum
  /** The file name of the museum's photo, which shines through behind the texts. */
  photoPath: string | null
  /** A tap on the card, beside its links. */
  onTap: () => void
}

/** A museum's details, in the place of its row in a list. */
export const InfoMuseumCard = observer(({ museum, photoPath, onTap }: InfoMuseumCardProps) => (
  <ListCard>
    <Picture name={photoPath} alt="" sx={{ position: 'absolute', width: 1, height: 1, opacity: 0.2 }} />
    <Box sx={{ position: 'relative', height: 1, overflowY: 'auto', ...thinScrollbar }}>
      <Box sx={{ position: 'relative', minHeight: 1 }}>
        <TapArea aria-label={S.close} onClick={onTap} />
        <Typography
          component="h2"
          sx={{ p: '9px', fontSize: textSize(20), lineHeight: 1.2, fontWeight: 'bold', textAlign: 'center' }}
        >
          {museum.name}
        </Typography>
        <Divider />
        <Box sx={{ p: '6px 10px' }}>
          <MuseumDetails museum={museum} />
        </Box>
      </Box>
    </Box>
  </ListCard>
))
