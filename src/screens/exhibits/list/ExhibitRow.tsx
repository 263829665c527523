import { styled } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import type { Place } from '../../../geometry/position'
import type { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import { showReportDialog } from '../../../shared/dialogs/ReportAlertDialog'
import { setFavouriteExhibit } from '../../../shared/exhibits/exhibitActions'
import { SeenMark } from '../../../shared/exhibits/SeenMark'
import { Distance } from '../../../shared/lists/Distance'
import { FavouriteHeart } from '../../../shared/lists/FavouriteHeart'
import { aboveTapArea, cardMargin, TapArea } from '../../../shared/lists/ListCard'
import { SlidableWidget } from '../../../shared/lists/SlidableWidget'
import { Picture } from '../../../shared/media/Picture'
import { textSize } from '../../../shared/theme'
import { session } from '../../../storage/session'
import type { ExhibitListState } from './ExhibitListState'

const photoSize = 88
const gap = 4

/** The height of a row whose name isn't very long. */
export const exhibitRowHeight = photoSize + 2 * gap

const Card = styled('div')(({ theme }) => ({
  margin: `${gap}px ${cardMargin.x}px`,
  overflow: 'hidden',
  borderRadius: 10,
  boxShadow: theme.shadows[2],
}))

const Tile = styled('div')({
  position: 'relative',
  display: 'flex',
  alignItems: 'center',
  minHeight: photoSize,
  paddingInline: `${photoSize + 12}px 2px`,
  '& > img': { position: 'absolute', insetInlineStart: 0, width: photoSize, height: '100%' },
})

const Texts = styled('div')(({ theme }) => ({
  flex: 1,
  minWidth: 0,
  padding: '8px 0',
  paddingInlineEnd: 4,
  '& h2': {
    margin: '0 0 4px',
    fontSize: textSize(16),
    fontWeight: 500,
    lineHeight: 1.25,
  },
  '& span': { fontSize: textSize(13), color: theme.palette.text.secondary },
}))

const Marks = styled('div')({ ...aboveTapArea, display: 'flex', '& button': { padding: 7 } })

/** What differs between the lists of exhibits. */
export interface ExhibitRowOptions {
  /** Each name begins with the number of its row. */
  numbered?: boolean
  /** What stands between that number and the name. */
  afterNumber?: string
  /** Where the distances count from, if not from where the visitor was when the list opened. */
  visitor?: Place | null
  /** A button of the list's own, after the other marks. */
  mark?: (exhibit: ListedExhibit) => ReactNode
  /** What a press on a heart does, where that is more than changing the favourite. */
  onFavourite?: (exhibit: ListedExhibit, isFavourite: boolean) => unknown
}

interface ExhibitRowProps extends ExhibitRowOptions {
  list: ExhibitListState
  exhibit: ListedExhibit
  index: number
}

const changeFavourite = ({ exhibitId }: ListedExhibit, isFavourite: boolean) =>
  setFavouriteExhibit(exhibitId, isFavourite)

/** An exhibit in any list: its photo, name, distance and marks. It slides aside to be shared, reported or shown on a map. */
export const ExhibitRow = observer((props: ExhibitRowProps) => {
  const {
    list,
    exhibit,
    index,
    numbered,
    afterNumber = '.',
    visitor,
    mark,
    onFavourite = changeFavourite,
  } = props
  const { exhibitId, photo } = exhibit
  const title = `${numbered ? `${index + 1}${afterNumber}` : ''}${exhibit.name ?? ''}`
  return (
    <Card>
      <SlidableWidget
        onShare={() => void list.share(exhibit)}
        onLocation={() => void list.showOnMap(exhibit)}
        onReport={() => showReportDialog({ kind: 'exhibit', id: exhibitId })}
      >
        <Tile>
          <Picture name={photo} size="thumbnail" alt="" decoding="async" />
          <TapArea aria-label={title} onClick={() => void list.entryIntoExhibitShow(index)} />
          <Texts>
            <h2>{title}</h2>
            <Distance text={list.distanceText(exhibit, visitor)} />
          </Texts>
          <Marks>
            {list.marks.isSeen(exhibitId) && <SeenMark color="accent" />}
            {session.isPublic && list.variant.offersFavourite() && (
              <FavouriteHeart
                isFavourite={list.marks.isFavourite(exhibitId)}
                onChange={isFavourite => void onFavourite(exhibit, isFavourite)}
              />
            )}
            {mark?.(exhibit)}
          </Marks>
        </Tile>
      </SlidableWidget>
    </Card>
  )
})
