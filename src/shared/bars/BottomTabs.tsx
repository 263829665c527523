import BottomNavigation from '@mui/material/BottomNavigation'
import BottomNavigationAction from '@mui/material/BottomNavigationAction'
import type { ReactNode } from 'react'
import { onTurnedPhones, textSize } from '../theme'
import { keepToastsAbove } from './bottomBars'

interface BottomTabsProps {
  tabs: readonly { title: string; icon: ReactNode; disabled?: boolean }[]
  selected: number
  onChange: (index: number) => void
  /** Pixels between the tabs, for a button that stands there. */
  gap?: number
}

/** The bar at the bottom of a page that switches between its tabs. */
export function BottomTabs({ tabs, selected, onChange, gap }: BottomTabsProps) {
  return (
    <BottomNavigation
      ref={keepToastsAbove}
      component="nav"
      showLabels
      value={selected}
      onChange={(_event, index: number) => onChange(index)}
      sx={{
        flexShrink: 0,
        columnGap: gap && `${gap}px`,
        height: 'auto',
        pb: 'env(safe-area-inset-bottom)',
        bgcolor: 'primary.main',
        '& .MuiBottomNavigationAction-root': {
          // A long title gets more room than a short one.
          flex: '1 1 auto',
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
          // Four Greek titles fit a narrow phone up to this size.
          fontSize: `min(${textSize(12)}, 3.8vw)`,
        },
      }}
    >
      {tabs.map(({ title, icon, disabled }, index) => (
        <BottomNavigationAction
          key={title}
          label={title}
          icon={icon}
          disabled={disabled}
          aria-current={index === selected}
        />
      ))}
    </BottomNavigation>
  )
}
