/*
 * Shows one of two contents below a tab bar. The index in `shown` decides everything: taps and
 * swipes set it, and it picks the marked tab, the label of the panel and the content. The other
 * content is not rendered at all, so it must keep what should last outside its components.
 */
import Box from '@mui/material/Box'
import type SvgIcon from '@mui/material/SvgIcon'
import Tab from '@mui/material/Tab'
import Tabs from '@mui/material/Tabs'
import { type ReactNode, useId, useState } from 'react'
import { useSwipe } from '../../shared/gestures/useSwipe'
import { onTurnedPhones } from '../../shared/theme'
import { SliverAppBarDelegate } from './SliverAppBarDelegate'

/**
 * The title is also the React key, so the two titles must differ.
 */
interface FavouriteTab {
  title: string
  Icon: typeof SvgIcon
  content: ReactNode
}

/** Two kinds of favourites, a tab each. A swipe changes the tab too. */
export function FavouriteTabs({ tabs }: { tabs: readonly [FavouriteTab, FavouriteTab] }) {
  const [shown, setShown] = useState(0)
  const id = useId()
  // The direction names a tab rather than a step, so a second swipe to the left stays at index 1.
  const swipe = useSwipe(direction => setShown(direction === 'left' ? 1 : 0))
  const tabBar = (
    <Tabs
      value={shown}
      onChange={(_event, index: number) => setShown(index)}
      variant="fullWidth"
      textColor="secondary"
      indicatorColor="secondary"
      sx={{ minHeight: 0, '& .MuiTab-root:not(.Mui-selected)': { color: 'inherit' } }}
    >
      {tabs.map(({ title, Icon }, index) => (
        <Tab
          key={title}
          id={`${id}-${index}`}
          label={title}
          icon={<Icon />}
          iconPosition="start"
          sx={{ flex: '1 1 auto', minHeight: 48, px: 1, py: 0, [onTurnedPhones]: { minHeight: 44 } }}
        />
      ))}
    </Tabs>
  )
  // `minHeight: 0` lets the panel shrink below its content, so that a list can scroll inside it.
  // `pan-y` leaves vertical panning to the browser and sideways movement to the swipe handler.
  return (
    <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
      <SliverAppBarDelegate tabBar={tabBar} />
      <Box
        {...swipe}
        role="tabpanel"
        aria-labelledby={`${id}-${shown}`}
        sx={{ flex: 1, minHeight: 0, pt: 0.5, '&, & div': { touchAction: 'pan-y' } }}
      >
        {tabs[shown].content}
      </Box>
    </Box>
  )
}
