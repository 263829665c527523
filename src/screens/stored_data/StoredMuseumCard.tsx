/*
 * Draws one stored museum as a list item: the photo fills the card, and a translucent strip at its
 * foot carries the name, the size and the delete button. The card keeps no state; the parent's
 * list decides whether it is there. The size arrives in bytes and becomes text through sizeText,
 * so 1,000,000,000 bytes read "953.70 MB". The photo has an empty alternative text because the
 * name stands beside it, and the button's label includes the name to tell the cards' buttons
 * apart.
 */
import Delete from '@mui/icons-material/Delete'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import { alpha } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'
import { Picture } from '../../shared/media/Picture'
import { atMostTwoLines, textSize } from '../../shared/theme'
import { type StoredMuseumEntry, sizeText } from './ManageDataState'

interface StoredMuseumCardProps {
  museum: StoredMuseumEntry
  /**
   * Just reports the tap. The card disappears once the parent has removed the entry.
   */
  onDelete: () => void
}

/** A museum on the device as its photo, and on it what it takes and the button that deletes it. */
export const StoredMuseumCard = observer(
  ({ museum: { name, size, photo }, onDelete }: StoredMuseumCardProps) => (
    <Box
      component="li"
      sx={{
        position: 'relative',
        display: 'flex',
        borderRadius: '10px',
        overflow: 'hidden',
        width: 1,
        minHeight: 150,
        aspectRatio: '5 / 2',
        boxShadow: 3,
      }}
    >
      <Picture name={photo} alt="" sx={{ position: 'absolute', width: 1, height: 1 }} />
      <Box
        sx={theme => ({
          position: 'relative',
          alignSelf: 'flex-end',
          display: 'flex',
          alignItems: 'center',
          gap: 1,
          width: 1,
          py: 0.75,
          pl: 2,
          pr: 0.5,
          color: 'primary.contrastText',
          bgcolor: alpha(theme.palette.primary.main, 0.8),
        })}
      >
        <Box sx={{ flex: 1, minWidth: 0 }}>
          <Typography component="h2" sx={{ fontSize: textSize(17), fontWeight: 500, ...atMostTwoLines }}>
            {name}
          </Typography>
          <Typography sx={{ fontSize: textSize(14) }}>{sizeText(size)}</Typography>
        </Box>
        <IconButton color="inherit" aria-label={`${label('delete')}: ${name}`} onClick={onDelete}>
          <Delete />
        </IconButton>
      </Box>
    </Box>
  ),
)
