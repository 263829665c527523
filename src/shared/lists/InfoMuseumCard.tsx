import Box from '@mui/material/Box'
import type { Museum } from '../../models/Museum'
import { InfoCard } from './InfoCard'
import { MuseumDetails } from './MuseumDetails'

interface InfoMuseumCardProps {
  museum: Museum
  photoPath: string | null
  onTap: () => void
}

/** A museum's details, in the place of its row in a list. */
export const InfoMuseumCard = ({ museum, photoPath, onTap }: InfoMuseumCardProps) => (
  <InfoCard name={museum.name} photoPath={photoPath} onTap={onTap}>
    <Box sx={{ p: '6px 10px' }}>
      <MuseumDetails museum={museum} />
    </Box>
  </InfoCard>
)
