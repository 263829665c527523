import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { inLandscape, onNarrowPhones, textSize } from '../../../shared/theme'
import { thinScrollbar } from '../../../shared/thinScrollbar'

/** How high the header's buttons stand, with the gaps above and below them. */
const buttonRow = 56
const atLeast = (width: number) => `minmax(${width}px, 1fr)`

/** Three and a half lines of the title: the half shows that there is more, also where scrollbars are hidden. */
const maxHeight = textSize(3.5 * 24)

/**
 * The strip with the exhibit's name. It stops below the header's buttons, and on a turned phone beside them. A very long
 * name scrolls inside it.
 */
export const ExhibitTitle = ({ name, buttonsAtEnd }: { name: string; buttonsAtEnd: number }) => (
  <Box
    sx={{
      position: 'sticky',
      zIndex: 1,
      top: buttonRow,
      display: 'grid',
      gridTemplateColumns: `${atLeast(16)} auto ${atLeast(16)}`,
      alignItems: 'center',
      minHeight: 48,
      py: 0.5,
      bgcolor: 'primary.main',
      color: 'primary.contrastText',
      // The ground of the buttons, which shows once the photos have scrolled away.
      '&::before': {
        content: '""',
        position: 'absolute',
        insetInline: 0,
        bottom: '100%',
        height: buttonRow,
        bgcolor: 'inherit',
      },
      [inLandscape]: {
        top: 0,
        gridTemplateColumns: `${atLeast(16)} auto ${atLeast(6 + 50 * buttonsAtEnd)}`,
        minHeight: buttonRow,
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
        }}
      >
        {name}
      </Typography>
    </Box>
  </Box>
)
