import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { S } from '../../localization/S'
import { Picture } from '../media/Picture'
import { textSize } from '../theme'
import { thinScrollbar } from '../thinScrollbar'
import { ListCard, TapArea } from './ListCard'

interface InfoCardProps {
  name: string | null
  /** The size of the name, in pixels. */
  nameSize?: number
  /** The file name of the photo that shines through behind the texts; absent for a card without any. */
  photoPath?: string | null
  /** A tap on the card, beside what it has to tap of its own. */
  onTap: () => void
  children: ReactNode
}

/** The details of an item, in the place of its row in a list. */
export const InfoCard = observer(({ name, nameSize = 20, photoPath, onTap, children }: InfoCardProps) => (
  <ListCard>
    {photoPath !== undefined && (
      <Picture name={photoPath} alt="" sx={{ position: 'absolute', width: 1, height: 1, opacity: 0.2 }} />
    )}
    <Box sx={{ position: 'relative', height: 1, overflowY: 'auto', ...thinScrollbar }}>
      <Box sx={{ position: 'relative', minHeight: 1 }}>
        <TapArea aria-label={S.close} data-turns onClick={onTap} />
        <Typography
          component="h2"
          sx={{
            p: '9px',
            fontSize: textSize(nameSize),
            lineHeight: 1.2,
            fontWeight: 'bold',
            textAlign: 'center',
          }}
        >
          {name}
        </Typography>
        <Divider />
        {children}
      </Box>
    </Box>
  </ListCard>
))
