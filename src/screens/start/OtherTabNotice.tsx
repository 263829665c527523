import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { databaseTab } from '../../local_database/databaseTab'
import { label } from '../../localization/label'

/** Covers the app while another tab of the browser has its data; the start goes on once that tab is closed. */
export const OtherTabNotice = observer(() => {
  if (databaseTab.state === 'open') return null
  return (
    <Box
      role="alert"
      sx={{
        position: 'fixed',
        inset: 0,
        zIndex: 'tooltip',
        display: 'grid',
        placeContent: 'center',
        justifyItems: 'center',
        gap: 3,
        p: 4,
        textAlign: 'center',
        bgcolor: 'primary.main',
        color: 'primary.contrastText',
      }}
    >
      <Box component="img" alt="" src="/assets/images/splash.svg" sx={{ height: 120 }} />
      <Typography variant="h6" component="p" sx={{ maxWidth: 420, textWrap: 'balance' }}>
        {label('otherTab')}
      </Typography>
    </Box>
  )
})
