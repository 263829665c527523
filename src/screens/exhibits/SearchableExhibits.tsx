import SearchOff from '@mui/icons-material/SearchOff'
import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import { ExhibitIcon } from '../../shared/icons'
import { EmptyList } from '../../shared/lists/EmptyList'
import { SearchField } from '../../shared/lists/SearchField'
import { maxListWidth, onTurnedPhones } from '../../shared/theme'
import { Waiting } from '../../shared/Waiting'
import { ExhibitList, type ExhibitListProps } from './ExhibitList'

/** A list of exhibits below its search field; it fills the room that it is given. */
export const SearchableExhibits = observer((props: ExhibitListProps) => {
  const { list } = props
  if (list.hasFailed) return <EmptyList Icon={ExhibitIcon} text={S.oupsSomethingWentWrong} />
  if (!list.exhibits) return <Waiting />
  if (list.exhibits.length === 0) return <EmptyList Icon={ExhibitIcon} text={S.noExhibits} />
  return (
    <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
      <Box
        sx={{
          display: 'flex',
          width: 1,
          maxWidth: maxListWidth,
          mx: 'auto',
          p: '10px 10px 6px',
          color: 'text.label',
          [onTurnedPhones]: { py: 0.5 },
        }}
      >
        <SearchField
          value={list.searchText}
          hint={S.exhibitName}
          onChange={text => list.onItemChanged(text)}
        />
      </Box>
      <Box sx={{ flex: 1, minHeight: 0 }}>
        {list.searchResults.length > 0 ? (
          <ExhibitList {...props} />
        ) : (
          <EmptyList Icon={SearchOff} text={label('nothingFound')} />
        )}
      </Box>
    </Box>
  )
})
