/*
 * Draws one button for each entry of tabs and links them to MyPageState by position alone. A tap
 * passes the button's index to changeTab, and tabIndex coming back as the value marks the selected
 * one. The order of tabs must therefore agree with the indexes that the state uses in changeTab
 * and isOffered.
 */
import BottomNavigation from '@mui/material/BottomNavigation'
import BottomNavigationAction from '@mui/material/BottomNavigationAction'
import { observer } from 'mobx-react-lite'
import { keepToastsAbove } from '../../shared/bottomBars'
import { onTurnedPhones, textSize } from '../../shared/theme'
import type { MyPageState } from './MyPageState'
import { tabs } from './tabs'

/** Switches between the tabs of the museum page. */
export const MyNavBar = observer(({ state }: { state: MyPageState }) => {
  // The actions carry no value of their own, so MUI uses their position: the third reports 2.
  // Titles serve as keys and so must differ from each other.
  return (
    <BottomNavigation
      ref={keepToastsAbove}
      component="nav"
      showLabels
      value={state.tabIndex}
      onChange={(_event, index: number) => state.changeTab(index)}
      sx={{
        flexShrink: 0,
        height: 'auto',
        pb: 'env(safe-area-inset-bottom)',
        bgcolor: 'primary.main',
        '& .MuiBottomNavigationAction-root': {
          minWidth: 0,
          minHeight: 56,
          px: 0.5,
          [onTurnedPhones]: { flexDirection: 'row', gap: 1, maxWidth: 200, minHeight: 44 },
          color: 'primary.contrastText',
          '&.Mui-selected': { color: 'secondary.main' },
          '&.Mui-disabled': { color: 'grey.500' },
        },
        '& .MuiBottomNavigationAction-label, & .MuiBottomNavigationAction-label.Mui-selected': {
          maxWidth: 1,
          overflow: 'hidden',
          textOverflow: 'ellipsis',
          whiteSpace: 'nowrap',
          fontSize: textSize(12),
        },
      }}
    >
      {tabs.map(({ title, icon }, index) => (
        <BottomNavigationAction
          key={title()}
          label={title()}
          icon={icon}
          disabled={!state.isOffered(index)}
        />
      ))}
    </BottomNavigation>
  )
})
