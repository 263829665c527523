import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import type { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import { ExhibitIcon } from '../../../shared/icons'
import { EmptyList } from '../../../shared/lists/EmptyList'
import { SearchableList } from '../../../shared/lists/SearchableList'
import { Waiting } from '../../../shared/Waiting'
import { MapButton } from '../maps/MapButton'
import { ExhibitList, type ExhibitListProps } from './ExhibitList'

interface SearchableExhibitsProps extends ExhibitListProps {
  /** Answers the exhibits in the order in which the map numbers them. Without it there is no map button. */
  readForMap?: () => Promise<readonly ListedExhibit[]>
}

/** A list of exhibits below its search field and its map button; it fills the room that it is given. */
export const SearchableExhibits = observer(({ readForMap, ...props }: SearchableExhibitsProps) => {
  const { list } = props
  if (list.hasFailed) return <EmptyList Icon={ExhibitIcon} text={S.oupsSomethingWentWrong} />
  if (!list.exhibits) return <Waiting />
  if (list.exhibits.length === 0) return <EmptyList Icon={ExhibitIcon} text={S.noExhibits} />
  return (
    <SearchableList
      value={list.searchText}
      hint={S.exhibitName}
      onChange={text => list.onItemChanged(text)}
      end={readForMap && <MapButton read={readForMap} />}
      hasResults={list.searchResults.length > 0}
    >
      <ExhibitList {...props} />
    </SearchableList>
  )
})
