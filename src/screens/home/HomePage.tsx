import { label } from '../../localization/label'
import { screen } from '../../navigation/screen'
import { SideDrawer } from '../../shared/dialogs/SideDrawer'
import { DrawerMenu } from './DrawerMenu'
import { HomePageState } from './HomePageState'

/** The drawer of both homes. What it opens above itself leads back to it. */
export const HomePage = screen(HomePageState, ({ props }) => (
  <SideDrawer label={label('menu')}>{() => <DrawerMenu {...props} />}</SideDrawer>
))
