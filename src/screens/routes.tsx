import {
  DWidget,
  LanguageSelectionUI,
  MyPage,
  RegisterScreen,
  ShowExhibitImage,
  ShowMuseumImage,
} from './pages'
import type { ExhibitShowImage } from './photos/viewedPhotos'

/**
 * The pages that are opened by a name: `stack.push(routes['/register']())`. What a page needs is its route's
 * argument, so the compiler knows a wrong one, as it knows a wrong name.
 */
export const routes = {
  '/dwidget': () => <DWidget />,
  '/register': () => <RegisterScreen />,
  '/LanguageSelectionUI': () => <LanguageSelectionUI />,
  '/bottomNav': () => <MyPage tabIndex={0} />,
  '/showExhibitImage': (photos: ExhibitShowImage) => <ShowExhibitImage {...photos} />,
  '/showMuseumImage': (photos: ExhibitShowImage) => <ShowMuseumImage {...photos} />,
}
