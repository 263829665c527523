import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { inLandscape, onNarrowPhones, textSize } from '../../../shared/theme'
import { thinScrollbar } from '../../../shared/thinScrollbar'

/** The width that so many of the header's buttons take, with their gaps. */
const roomFor = (buttons: number) => `minmax(${6 + 50 * buttons}px, 1fr)`

/** Three and a half lines of the title: the half shows that there is more, also where scrollbars are hidden. */
const maxHeight = textSize(3.5 * 24)

/**
 * The strip with the exhibit's name. It stops at the top of the page, under the header's buttons, and leaves room for
 * them. A very long name scrolls inside it.
 */
export const ExhibitTitle = ({ name, buttonsAtEnd }: { name: string; buttonsAtEnd: number }) => (
  <Box
    sx={{
      position: 'sticky',
      zIndex: 1,
      top: 0,
      display: 'grid',
      gridTemplateColumns: `${roomFor(1)} auto ${roomFor(buttonsAtEnd)}`,
      alignItems: 'center',
      minHeight: 56,
      py: 0.5,
      bgcolor: 'primary.main',
      color: 'primary.contrastText',
      // The back button stands on the photos there.
      [inLandscape]: {
        gridTemplateColumns: `minmax(16px, 1fr) auto ${roomFor(buttonsAtEnd)}`,
      },
    }}
  >
    <Box
      // Lets the arrow keys scroll it.
      tabIndex={0}
      sx={{ gridColumn: 2, maxHeight, overflowY: 'auto', ...thinScrollbar }}
    >
      <Typography
        component="h1"
        sx={{
          fontSize: textSize(20),
          [onNarrowPhones]: { fontSize: textSize(17) },
          fontWeight: 500,
          lineHeight: 1.2,
          textAlign: 'center',
          overflowWrap: 'anywhere',
        }}
      >
        {name}
      </Typography>
    </Box>
  </Box>
)
