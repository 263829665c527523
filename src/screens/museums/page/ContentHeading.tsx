import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import type { MuseumContent } from '../../../services/content/museumDownload'
import { ageCategoryName } from '../../../shared/ageCategories'
import { Flag } from '../../../shared/languages/Flag'
import { languageName } from '../../../shared/languages/languageName'
import { onTurnedPhones } from '../../../shared/theme'

/** Heads a dialog that concerns the museum's content in one language and for one age category. */
export const ContentHeading = observer(({ language, ageCategory }: MuseumContent) => (
  <Box
    sx={{
      display: 'grid',
      justifyItems: 'center',
      gap: 1,
      pb: 1.5,
      borderBottom: 1,
      borderColor: 'grey.500',
      textAlign: 'center',
      [onTurnedPhones]: { display: 'flex', justifyContent: 'center', alignItems: 'center', pb: 1 },
    }}
  >
    <Flag language={String(language)} alt={languageName(String(language))} />
    {ageCategoryName(ageCategory) || S.adults}
  </Box>
))
