import { observer } from 'mobx-react-lite'
import { BottomTabs } from '../../../shared/bars/BottomTabs'
import type { MyPageState } from './MyPageState'
import { tabs } from './tabs'

/** Switches between the tabs of the museum page. */
export const MyNavBar = observer(({ state }: { state: MyPageState }) => (
  <BottomTabs
    tabs={tabs.map(({ title, icon }, index) => ({ title: title(), icon, disabled: !state.isOffered(index) }))}
    selected={state.tabIndex}
    onChange={index => state.changeTab(index)}
  />
))
