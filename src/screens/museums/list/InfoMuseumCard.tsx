import Box from '@mui/material/Box'
import type { Museum } from '../../../models/museums/Museum'
import { InfoCard } from '../../../shared/lists/InfoCard'
import { MuseumDetails } from '../../../shared/lists/MuseumDetails'

interface InfoMuseumCardProps {
  museum: Museum
  photoPath: string | null
  onTap: () => void
}

/** A museum's details, in the place of its row in a list. */
export const InfoMuseumCard = ({ museum, photoPath, onTap }: InfoMuseumCardProps) => (
  <InfoCard name={museum.name} photoPath={photoPath} onTap={onTap}>
    <Box sx={{ p: '6px 10px' }}>
      <MuseumDetails museum={museum} toastColour="secondary" />
    </Box>
  </InfoCard>
)
