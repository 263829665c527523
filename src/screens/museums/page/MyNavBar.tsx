import { observer } from 'mobx-react-lite'
import { BottomTabs } from '../../../shared/bars/BottomTabs'
import { session } from '../../../storage/session'
import type { MyPageState } from './MyPageState'
import { tabs } from './tabs'

/** Switches between the tabs of the museum page. */
export const MyNavBar = observer(({ state }: { state: MyPageState }) => (
  <BottomTabs
    tabs={tabs.map(({ title, icon, isPublicOnly }) => ({
      title: title(),
      icon,
      disabled: isPublicOnly && !session.isPublic,
    }))}
    selected={state.tabIndex}
    onChange={index => state.changeTab(index)}
  />
))
