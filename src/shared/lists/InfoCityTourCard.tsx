import Box from '@mui/material/Box'
import { HtmlText } from '../texts/HtmlText'
import { InfoCard } from './InfoCard'
import { aboveTapArea } from './ListCard'

interface InfoCityTourCardProps {
  name: string | null
  description: string | null
  /** The description's, where it is known. */
  language?: string
  photoPath: string | null
  /** Whether the list is one in a dialog, where there is less room. */
  inDialog?: boolean
  onTap: () => void
}

/** A city tour's description, in the place of its row in a list. */
export const InfoCityTourCard = ({
  name,
  description,
  language,
  photoPath,
  inDialog,
  onTap,
}: InfoCityTourCardProps) => (
  <InfoCard name={name} nameSize={inDialog ? 17 : 20} photoPath={photoPath} onTap={onTap}>
    <Box onClick={onTap} sx={{ ...aboveTapArea, p: inDialog ? 1 : 2 }}>
      <HtmlText html={description} language={language} />
    </Box>
  </InfoCard>
)
