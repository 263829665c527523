/*
 * Frames a text page with a title bar that stays in place and an area below it that scrolls. The
 * product's sign and the children share that area, so the sign scrolls away with the text. The
 * area takes the remaining height, and its minimum height of 0 lets it shrink below its content;
 * without that, a long text would stretch it instead of scrolling inside it. The picture's alt
 * text is empty because the link around it already carries a label for screen readers.
 */
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { product } from '../../deployment'
import { TitleBar } from '../../shared/bars/TitleBar'
import { onSmallPhones, onTurnedPhones } from '../../shared/theme'
import { thinScrollbar } from '../../shared/thinScrollbar'
import { OutsideLink } from './OutsideLink'

/**
 * The children need no scrolling of their own, but they bring their own side margins: only the
 * bottom of the area is padded here.
 */
interface InformationPageProps {
  title: string
  children: ReactNode
}

/** A page to read: dark blue in both themes, with the product's sign above its text. */
export const InformationPage = ({ title, children }: InformationPageProps) => (
  <Box
    component="main"
    sx={{
      display: 'flex',
      flexDirection: 'column',
      height: 1,
      bgcolor: 'primary.main',
      color: 'primary.contrastText',
    }}
  >
    <TitleBar title={title} />
    <Box
      // Lets the arrow keys scroll the text.
      tabIndex={0}
      sx={{
        flex: 1,
        minHeight: 0,
        overflowY: 'auto',
        pb: '50px',
        ...thinScrollbar,
      }}
    >
      <Box sx={{ display: 'flex', justifyContent: 'center', pt: 1, pb: 2 }}>
        <OutsideLink to={product.site} label="Quenvalde">
          <Box
            component="img"
            src="/assets/images/splash.svg"
            alt=""
            sx={{
              display: 'block',
              height: 180,
              [onSmallPhones]: { height: 110 },
              [onTurnedPhones]: { height: 64 },
            }}
          />
        </OutsideLink>
      </Box>
      {children}
    </Box>
  </Box>
)
