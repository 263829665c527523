import Person from '@mui/icons-material/Person'
import { alpha, styled } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { options } from '../../storage/options'
import { Picture } from '../media/Picture'
import { atMostTwoLines, textSize } from '../theme'
import { aboveTapArea, cardMargin, ListCard, TapArea } from './ListCard'

const barHeight = 48

/** How far down the photo the corner buttons reach. */
const cornerDepth = 54
/** The heights in a caption with an author and a name of two lines, at the normal text size. */
const fullCaption = { lines: 71, spacing: 17 }

/** How high a row with such a card is at this width. The photo grows where large text would reach the corner buttons. */
export function photoCardHeight(width: number) {
  const leastPhotoHeight = cornerDepth + fullCaption.spacing + fullCaption.lines * options.textSize
  const photoHeight = Math.max((width - 2 * cardMargin.x) * 0.47, leastPhotoHeight)
  return Math.round(photoHeight) + barHeight + 2 * cardMargin.y
}

const PhotoArea = styled('div')({ position: 'relative', flex: 1, minHeight: 0 })

const photoSize = { position: 'absolute', width: 1, height: 1 }

const Corner = styled('div')(({ theme }) => ({
  position: 'absolute',
  top: 6,
  zIndex: 1,
  borderRadius: '50%',
  backgroundColor: alpha(theme.palette.primary.main, 0.6),
}))

const Badge = styled('div')(({ theme }) => ({
  position: 'absolute',
  insetInlineStart: 0,
  top: 0,
  padding: '5px 12px 5px 8px',
  borderEndEndRadius: 10,
  color: theme.palette.primary.contrastText,
  backgroundColor: theme.palette.primary.main,
}))

const Caption = styled('div')(({ theme }) => ({
  position: 'absolute',
  insetInline: 0,
  bottom: 0,
  padding: '24px 12px 8px',
  textAlign: 'center',
  color: theme.palette.common.white,
  // Dark enough under the texts for any photo.
  background: `linear-gradient(transparent, ${alpha(theme.palette.primary.main, 0.8)} 24px)`,
}))

const Author = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 5,
  paddingBottom: 4,
  marginBottom: 4,
  borderBottom: `1px solid ${theme.palette.grey[500]}`,
  fontSize: textSize(15),
  fontStyle: 'italic',
  color: theme.palette.secondary.main,
  '& span': { overflow: 'hidden', whiteSpace: 'nowrap', textOverflow: 'ellipsis' },
}))

const Name = styled('h2')({
  margin: 0,
  fontSize: textSize(20),
  fontWeight: 500,
  ...atMostTwoLines,
})

const Bar = styled('div')(({ theme }) => ({
  display: 'grid',
  // What stands in the middle does so in every row, however wide its neighbours are.
  gridTemplateColumns: '1fr auto 1fr',
  alignItems: 'center',
  gap: 8,
  height: barHeight,
  flexShrink: 0,
  padding: '0 6px 0 10px',
  color: theme.palette.primary.contrastText,
  backgroundColor: theme.palette.primary.main,
  '& > :last-child': { gridColumn: 3, justifySelf: 'end', whiteSpace: 'nowrap' },
  // A narrow phone has no room for larger figures beside the buttons.
  '@media (max-width: 379px)': { '--text-scale': '1', gap: 4 },
  '& button': aboveTapArea,
}))

interface PhotoCardProps {
  name: string
  author: string | null
  /** The photo's file name; null for none, and absent while it is looked up. */
  photo?: string | null
  /** Figures that stand in the place of `startCorner`. */
  badge?: ReactNode
  /** Round buttons over the photo's upper corners: at its start, and at its end. */
  startCorner?: ReactNode
  corner?: ReactNode
  /** What stands below it: at the start, in the middle and at the end. */
  bar: ReactNode
  onTap: () => void
}

/** An item of a list as its photo, with its name on it. Buttons can stand above and below the name. */
export function PhotoCard({ name, author, photo, badge, startCorner, corner, bar, onTap }: PhotoCardProps) {
  return (
    <ListCard>
      {/* First, so that the keyboard and screen readers meet the item before its other buttons. */}
      <TapArea aria-label={name} onClick={onTap} style={{ zIndex: 1 }} />
      <PhotoArea>
        {photo !== undefined && <Picture name={photo} alt="" decoding="async" sx={photoSize} />}
        {badge && <Badge>{badge}</Badge>}
        <Caption>
          {author && author !== 'null' && (
            <Author>
              <Person aria-hidden fontSize="small" />
              <span>{author}</span>
            </Author>
          )}
          <Name>{name}</Name>
        </Caption>
      </PhotoArea>
      <Bar>{bar}</Bar>
      {startCorner && <Corner style={{ insetInlineStart: 6 }}>{startCorner}</Corner>}
      {corner && <Corner style={{ insetInlineEnd: 6 }}>{corner}</Corner>}
    </ListCard>
  )
}
