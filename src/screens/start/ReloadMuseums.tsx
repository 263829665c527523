import SmsFailed from '@mui/icons-material/SmsFailed'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import ButtonBase from '@mui/material/ButtonBase'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import type { FC } from 'react'
import { S } from '../../localization/S'
import { useEntry } from '../../navigation/screen'
import { textSize } from '../../shared/theme'
import { session } from '../../storage/session'
import { logOut } from '../accounts/logOut'
import { pages } from '../pages'

/**
 * Where a start ends that could not prepare the app's data: a tap tries again. Where an account's own museums are what is
 * missing, the way back to the login leads on to the public ones.
 */
export const ReloadMuseums: FC = observer(() => {
  const entry = useEntry()
  return (
    <Box
      component="main"
      sx={{
        height: 1,
        display: 'grid',
        placeItems: 'center',
        overflowY: 'auto',
        bgcolor: 'primary.main',
        color: 'primary.contrastText',
      }}
    >
      <ButtonBase
        onClick={() => entry.replace(pages['/']())}
        sx={{ flexDirection: 'column', gap: '10px', borderRadius: 2 }}
      >
        <SmsFailed color="secondary" sx={{ fontSize: 200 }} />
        <Typography
          component="span"
          sx={{
            m: 1,
            fontSize: textSize(20),
            textAlign: 'center',
            whiteSpace: 'pre-line',
            textWrap: 'balance',
          }}
        >
          {S.reloadMuseums}!
        </Typography>
      </ButtonBase>
      {!session.isPublic && (
        <Button color="secondary" onClick={logOut} sx={{ mb: 4 }}>
          {S.logout}
        </Button>
      )}
    </Box>
  )
})
