import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import type { MuseumContent } from '../../services/content/museumDownload'
import { ageCategories } from '../../shared/ageCategories'
import { languageName } from '../../shared/texts/languageName'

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
    }}
  >
    <Avatar
      alt={languageName(String(language))}
      src={`/assets/images/${encodeURIComponent(String(language))}.svg`}
    >
      <img alt="" src="/assets/images/nolang.svg" />
    </Avatar>
    {(ageCategories.find(({ id }) => id === ageCategory)?.name ?? (() => S.adults))()}
  </Box>
))
