/*
 * Chooses between an error, a waiting circle, an empty notice and the searchable list, by the
 * state of the observed list.
 */
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { ExhibitIcon } from '../../shared/icons'
import { EmptyList } from '../../shared/lists/EmptyList'
import { SearchableList } from '../../shared/lists/SearchableList'
import { Waiting } from '../../shared/Waiting'
import { ExhibitList, type ExhibitListProps } from './ExhibitList'

/** A list of exhibits below its search field; it fills the room that it is given. */
export const SearchableExhibits = observer((props: ExhibitListProps) => {
  const { list } = props
  // Comes before the test for missing exhibits: a list that failed without any would otherwise
  // show the waiting circle.
  if (list.hasFailed) return <EmptyList Icon={ExhibitIcon} text={S.oupsSomethingWentWrong} />
  if (!list.exhibits) return <Waiting />
  // Counts the exhibits before the search, so a search without hits keeps its field.
  if (list.exhibits.length === 0) return <EmptyList Icon={ExhibitIcon} text={S.noExhibits} />
  return (
    <SearchableList
      value={list.searchText}
      hint={S.exhibitName}
      onChange={text => list.onItemChanged(text)}
      hasResults={list.searchResults.length > 0}
    >
      <ExhibitList {...props} />
    </SearchableList>
  )
})
