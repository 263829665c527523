import BottomNavigation from '@mui/material/BottomNavigation'
import BottomNavigationAction from '@mui/material/BottomNavigationAction'
import { observer } from 'mobx-react-lite'
import { keepToastsAbove } from '../../shared/bottomBars'
import { textSize } from '../../shared/theme'
import type { MyPageState } from './MyPageState'
import { tabs } from './tabs'

/** Switches between the tabs of the museum page; not there while there is nothing to switch to. */
export const MyNavBar = observer(({ state }: { state: MyPageState }) => {
  if (tabs.length === 1) return null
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
          minHeight: 56,
          color: 'primary.contrastText',
          '&.Mui-selected': { color: 'secondary.main' },
          '&.Mui-disabled': { color: 'grey.500' },
        },
        '& .MuiBottomNavigationAction-label, & .MuiBottomNavigationAction-label.Mui-selected': {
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
