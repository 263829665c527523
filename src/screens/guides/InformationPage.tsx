import ArrowBack from '@mui/icons-material/ArrowBack'
import AppBar from '@mui/material/AppBar'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import Toolbar from '@mui/material/Toolbar'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { product } from '../../deployment'
import { label } from '../../localization/label'
import { useEntry } from '../../navigation/screen'
import { textSize } from '../../shared/theme'
import { thinScrollbar } from '../../shared/thinScrollbar'
import { OutsideLink } from './OutsideLink'

interface InformationPageProps {
  title: string
  children: ReactNode
}

/** A page to read: dark blue in both themes, with the product's sign above its text. */
export const InformationPage = observer(({ title, children }: InformationPageProps) => {
  const entry = useEntry()
  return (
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
      <AppBar position="static" elevation={0} enableColorOnDark sx={{ pt: 'env(safe-area-inset-top)' }}>
        <Toolbar>
          <IconButton edge="start" color="inherit" aria-label={label('back')} onClick={() => entry.close()}>
            <ArrowBack />
          </IconButton>
          <Typography
            component="h1"
            sx={{ flex: 1, fontSize: textSize(20), lineHeight: 1.2, textAlign: 'center' }}
          >
            {title}
          </Typography>
          {/* As wide as the arrow, so that the title stands in the middle. */}
          <Box sx={{ width: 32 }} />
        </Toolbar>
      </AppBar>
      <Box
        // Reachable by keyboard: the arrow keys scroll the text.
        tabIndex={0}
        sx={{
          flex: 1,
          minHeight: 0,
          overflowY: 'auto',
          outline: 'none',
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
              sx={{ display: 'block', height: 180 }}
            />
          </OutsideLink>
        </Box>
        {children}
      </Box>
    </Box>
  )
})
