/*
 * Draws the top of the drawer: the splash picture, the app's version and the user's name. When the
 * session is not public, a strip that opens `PrivatePopup` comes first. Its tilted label is placed
 * absolutely within the button and reaches 26 pixels past the right edge, where the button's
 * `overflow: 'hidden'` cuts it into a corner ribbon. The version comes from the state and the rest
 * from the props, so the head is drawn at once and the number follows when the platform has
 * answered.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Typography from '@mui/material/Typography'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { PrivatePopup } from '../../shared/dialogs/PrivatePopup'
import { onSmallPhones, textSize } from '../../shared/theme'
import { HeaderDrawerState } from './HeaderDrawerState'

interface HeaderDrawerProps {
  /**
   * May be empty, when a session that is no guest's has no name; a name too long for the line ends
   * in an ellipsis.
   */
  userName: string
  isPublic: boolean
}

/** The drawer's head: who uses which version of the app, and a strip for accounts for private use. */
export const HeaderDrawer = screen<HeaderDrawerState, HeaderDrawerProps>(
  HeaderDrawerState,
  ({ state, props: { userName, isPublic } }) => (
    <Box component="header">
      {!isPublic && (
        <ButtonBase
          onClick={() => stack.pushDialog(<PrivatePopup />)}
          sx={{ overflow: 'hidden', width: 1, height: 'max(11vh, 52px)', bgcolor: 'error.dark' }}
        >
          <Typography
            component="span"
            sx={{ px: 4, fontSize: textSize(20), fontWeight: 'bold', lineHeight: 1.1 }}
          >
            {S.private}
          </Typography>
          <Typography
            component="span"
            sx={{
              position: 'absolute',
              top: 12,
              right: -26,
              width: 100,
              transform: 'rotate(45deg)',
              bgcolor: 'secondary.main',
              color: 'secondary.contrastText',
              fontSize: textSize(10.2),
              fontWeight: 900,
            }}
          >
            {S.notice}
          </Typography>
        </ButtonBase>
      )}
      <Box sx={{ px: 2, pt: 2.5, pb: 1, [onSmallPhones]: { pt: 1.5 }, color: 'secondary.main' }}>
        <Box
          component="img"
          alt=""
          src="/assets/images/splash.svg"
          sx={{ display: 'block', height: 120, mx: 'auto', [onSmallPhones]: { height: 64 } }}
        />
        <Typography sx={{ fontSize: textSize(10), textAlign: 'end' }}>
          {S.version} {state.appVersion}
        </Typography>
        <Typography noWrap sx={{ fontWeight: 'bold', fontStyle: 'italic' }}>
          {userName}
        </Typography>
      </Box>
    </Box>
  ),
)
