import SearchOff from '@mui/icons-material/SearchOff'
import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import type { ComponentProps, ReactNode } from 'react'
import { label } from '../../localization/label'
import { maxListWidth, onTurnedPhones } from '../theme'
import { EmptyList } from './EmptyList'
import { SearchField } from './SearchField'

interface SearchableListProps extends ComponentProps<typeof SearchField> {
  /** A button beside the field. */
  end?: ReactNode
  hasResults: boolean
  /** The list of what the search has found. */
  children: ReactNode
}

/** A search field above its list, or above the word that nothing was found. It fills the room that it is given. */
export const SearchableList = observer(({ end, hasResults, children, ...field }: SearchableListProps) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    <Box
      sx={{
        display: 'flex',
        gap: 1.5,
        width: 1,
        maxWidth: maxListWidth,
        mx: 'auto',
        p: '10px 10px 6px',
        color: 'text.label',
        [onTurnedPhones]: { py: 0.5 },
      }}
    >
      <SearchField {...field} />
      {end}
    </Box>
    <Box sx={{ flex: 1, minHeight: 0 }}>
      {hasResults ? children : <EmptyList Icon={SearchOff} text={label('nothingFound')} />}
    </Box>
  </Box>
))
