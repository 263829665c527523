/*
 * Gives each route a function that makes its page, ready to be pushed on the stack. The type
 * parameter of `page` is what the caller must hand over: '/listTourExhibits' takes `{ tour }`, as
 * `openTour` passes it, and a route without one needs nothing. The props come in through `import
 * type`, which vanishes when compiled, so naming them here loads no page. An ordinary import of a
 * page's module would bring its code into the start and could close a circle of imports. Each path
 * stands as a literal inside `import()`, which lets the bundler find the module and split it off.
 */
import type { TourDescription } from '../models/tours/TourDescription'
import { page } from '../navigation/page'
import type { NearMeProps } from './city_tours/near_me/NearMeState'
import type { CityTourProps } from './city_tours/page/CityTourProps'
import type { CityTourLoaderProps } from './entrance/CityTourLoaderState'
import type { CodeSourceProps } from './exhibits/codes/exhibitCode'
import type { ExhibitsWithUserPos } from './exhibits/maps/ExhibitShowOnMapState'
import type { MultipleExhibitsWithUserPos } from './exhibits/maps/MultipleExhibitShowOnMapState'
import type { ExhibitShowProps } from './exhibits/page/ExhibitShowState'
import type { ExhibitShowImage, PhotosOfExhibit } from './exhibits/photos/viewedPhotos'
import type { InAppGuideProps } from './guides/InAppGuideState'
import type { HomeOptions } from './home/HomeFrameState'
import type { MuseumOnMapProps } from './museums/map/MuseumOnMapState'
import type { BeforeTourGuideProps } from './walk/BeforeTourGuideState'
import type { CountdownTimerProps } from './walk/CountdownTimerState'
import type { FreeTourStartPageProps } from './walk/map/FreeTourStartPageState'

/**
 * Shared by the five routes that show an exhibit: '/exhibit', '/exhibitMultipleShow',
 * '/exhibitShow', '/scannedExhibitShow' and '/exhibitShowOnline'. They take the same props and
 * draw the same component, and differ here only in their names, so a change to that component or
 * its props touches all of them. The module is evaluated once, however many of these routes are
 * opened, since a repeated `import()` gives the same module again. Like the other loaders it
 * answers with the component itself and not with the module.
 */
const loadExhibitShow = async () => (await import('./exhibits/page/ExhibitShow')).ExhibitShow

/**
 * Every page of the app, by its route: `stack.push(pages['/register']())`. The compiler knows a wrong name and a
 * wrong argument. A page's code is loaded when it is first opened, which also lets two pages lead to each other.
 */
export const pages = {
  // the start
  '/': page(async () => (await import('./start/SplashScreen')).SplashScreen),
  '/reloadMuseums': page(async () => (await import('./start/ReloadMuseums')).ReloadMuseums),
  '/LanguageSelectionUI': page(async () => (await import('./start/LanguageSelectionUI')).LanguageSelectionUI),

  // accounts
  '/login': page(async () => (await import('./accounts/LoginScreen')).LoginScreen),
  '/register': page(async () => (await import('./accounts/RegisterScreen')).RegisterScreen),
  '/countdownPopup': page(async () => (await import('./accounts/CountdownPopup')).CountdownPopup),

  // guides
  '/guide': page<InAppGuideProps>(async () => (await import('./guides/InAppGuide')).InAppGuide),
  '/about': page(async () => (await import('./guides/AboutPage')).AboutPage),
  '/terms': page(async () => (await import('./guides/TermsScreen')).TermsScreen),
  '/privacy': page(async () => (await import('./guides/PrivacyScreen')).PrivacyScreen),

  // the museums home and its drawer
  '/dwidget': page(async () => (await import('./home/DWidget')).DWidget),
  '/museumOnMap': page<MuseumOnMapProps>(async () => (await import('./museums/map/MuseumOnMap')).MuseumOnMap),
  '/manageData': page<HomeOptions>(async () => (await import('./stored_data/ManageData')).ManageData),
  '/settings': page<HomeOptions>(async () => (await import('./settings/SettingsFragment')).SettingsFragment),
  '/favorites': page<HomeOptions>(
    async () => (await import('./favourites/FavoritesFragment')).FavoritesFragment,
  ),

  // a museum
  '/museumLoader': page(async () => (await import('./entrance/MuseumLoader')).MuseumLoader),
  '/bottomNav': page(async () => (await import('./museums/page/MyPage')).MyPage),

  // a museum's tours
  '/listTourExhibits': page<{ tour: TourDescription }>(
    async () => (await import('./museums/tours/TourExhibitsPage')).TourExhibitsPage,
  ),

  // city tours
  '/dwidget2': page(async () => (await import('./home/DWidget2')).DWidget2),
  '/nearMe': page<NearMeProps>(async () => (await import('./city_tours/near_me/NearMe')).NearMe),
  '/cityTourLoader': page<CityTourLoaderProps>(
    async () => (await import('./entrance/CityTourLoader')).CityTourLoader,
  ),
  '/cityTour': page<CityTourProps>(async () => (await import('./city_tours/page/CityTour')).CityTour),

  // the walk
  '/beforeTourGuide': page<BeforeTourGuideProps>(
    async () => (await import('./walk/BeforeTourGuide')).BeforeTourGuide,
  ),
  '/timer': page<CountdownTimerProps>(async () => (await import('./walk/CountdownTimer')).CountdownTimer),
  '/beaconExhibits': page(async () => (await import('./walk/BeaconExhibitPage')).BeaconExhibitPage),
  '/exhibit': page<ExhibitShowProps>(loadExhibitShow),
  '/exhibitMultipleShow': page<ExhibitShowProps>(loadExhibitShow),
  '/freeTourStartPage': page<FreeTourStartPageProps>(
    async () => (await import('./walk/map/FreeTourStartPage')).FreeTourStartPage,
  ),

  // exhibits
  '/exhibitShow': page<ExhibitShowProps>(loadExhibitShow),

  // an exhibit by its code
  // A dialog. It is loaded like a page, since the home offers it and its text field would slow the app's start.
  '/codeInput': page<CodeSourceProps>(
    async () => (await import('./exhibits/codes/CodeInputDialog')).CodeInputDialog,
  ),
  '/scanner': page(async () => (await import('./exhibits/codes/Scanner')).Scanner),
  '/scannedExhibitShow': page<ExhibitShowProps>(loadExhibitShow),
  '/exhibitShowOnline': page<ExhibitShowProps>(loadExhibitShow),
  '/nfc': page<CodeSourceProps>(async () => (await import('./exhibits/codes/Nfc')).Nfc),

  // maps of exhibits
  '/showExhibitOnMap': page<ExhibitsWithUserPos>(
    async () => (await import('./exhibits/maps/ExhibitShowOnMap')).ExhibitShowOnMap,
  ),
  '/showExhibitsOnMap': page<MultipleExhibitsWithUserPos>(
    async () => (await import('./exhibits/maps/MultipleExhibitShowOnMap')).MultipleExhibitShowOnMap,
  ),

  // photos
  '/showExhibitImage': page<PhotosOfExhibit>(
    async () => (await import('./exhibits/photos/ShowExhibitImage')).ShowExhibitImage,
  ),
  '/showMuseumImage': page<ExhibitShowImage>(
    async () => (await import('./exhibits/photos/ShowMuseumImage')).ShowMuseumImage,
  ),
  '/fullResImage': page<{ path: string; alt: string }>(
    async () => (await import('./exhibits/photos/FullResImage')).FullResImage,
  ),
}
