import type { TourDescription } from '../models/tours/TourDescription'
import { page } from '../navigation/page'
import type { CityTourProps } from './city_tour/CityTourProps'
import type { CodeSourceProps } from './codes/exhibitCode'
import type { CityTourLoaderProps } from './entrance/CityTourLoaderState'
import type { ExhibitShowProps } from './exhibit/ExhibitShowState'
import type { ExhibitsWithUserPos } from './exhibit_maps/ExhibitShowOnMapState'
import type { MultipleExhibitsWithUserPos } from './exhibit_maps/MultipleExhibitShowOnMapState'
import type { FreeTourStartPageProps } from './free_tour/FreeTourStartPageState'
import type { HomeOptions } from './home/HomeFrameState'
import type { MuseumOnMapProps } from './museums_map/MuseumOnMapState'
import type { NearMeProps } from './near_me/NearMeState'
import type { ExhibitShowImage, PhotosOfExhibit } from './photos/viewedPhotos'
import type { BeforeTourGuideProps } from './walk/BeforeTourGuideState'
import type { CountdownTimerProps } from './walk/CountdownTimerState'

const loadExhibitShow = async () => (await import('./exhibit/ExhibitShow')).ExhibitShow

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
  '/guide': page<{ fromDrawer: 'yes' | 'no' }>(async () => (await import('./guides/InAppGuide')).InAppGuide),
  '/about': page(async () => (await import('./guides/AboutPage')).AboutPage),
  '/terms': page(async () => (await import('./guides/TermsScreen')).TermsScreen),
  '/privacy': page(async () => (await import('./guides/PrivacyScreen')).PrivacyScreen),

  // the museums home and its drawer
  '/dwidget': page(async () => (await import('./home/DWidget')).DWidget),
  '/museumOnMap': page<MuseumOnMapProps>(async () => (await import('./museums_map/MuseumOnMap')).MuseumOnMap),
  '/manageData': page<HomeOptions>(async () => (await import('./stored_data/ManageData')).ManageData),
  '/settings': page<HomeOptions>(async () => (await import('./settings/SettingsFragment')).SettingsFragment),
  '/favorites': page<HomeOptions>(
    async () => (await import('./favourites/FavoritesFragment')).FavoritesFragment,
  ),

  // a museum
  '/museumLoader': page(async () => (await import('./entrance/MuseumLoader')).MuseumLoader),
  '/bottomNav': page<{ tabIndex: number }>(async () => (await import('./museum/MyPage')).MyPage),

  // a museum's tours
  '/listTourExhibits': page<{ tour: TourDescription }>(
    async () => (await import('./tours/TourExhibitsPage')).TourExhibitsPage,
  ),

  // city tours
  '/dwidget2': page(async () => (await import('./home/DWidget2')).DWidget2),
  '/nearMe': page<NearMeProps>(async () => (await import('./near_me/NearMe')).NearMe),
  '/cityTourLoader': page<CityTourLoaderProps>(
    async () => (await import('./entrance/CityTourLoader')).CityTourLoader,
  ),
  '/cityTour': page<CityTourProps>(async () => (await import('./city_tour/CityTour')).CityTour),

  // the walk
  '/beforeTourGuide': page<BeforeTourGuideProps>(
    async () => (await import('./walk/BeforeTourGuide')).BeforeTourGuide,
  ),
  '/timer': page<CountdownTimerProps>(async () => (await import('./walk/CountdownTimer')).CountdownTimer),
  '/beaconExhibits': page(async () => (await import('./walk/BeaconExhibitPage')).BeaconExhibitPage),
  '/exhibit': page<ExhibitShowProps>(loadExhibitShow),
  '/exhibitMultipleShow': page<ExhibitShowProps>(loadExhibitShow),
  '/freeTourStartPage': page<FreeTourStartPageProps>(
    async () => (await import('./free_tour/FreeTourStartPage')).FreeTourStartPage,
  ),

  // exhibits
  '/exhibitShow': page<ExhibitShowProps>(loadExhibitShow),

  // an exhibit by its code
  // A dialog. It is loaded like a page, since the home offers it and its text field would slow the app's start.
  '/codeInput': page<CodeSourceProps>(async () => (await import('./codes/CodeInputDialog')).CodeInputDialog),
  '/scanner': page(async () => (await import('./codes/Scanner')).Scanner),
  '/scannedExhibitShow': page<ExhibitShowProps>(loadExhibitShow),
  '/exhibitShowOnline': page<ExhibitShowProps>(loadExhibitShow),
  '/nfc': page<CodeSourceProps>(async () => (await import('./codes/Nfc')).Nfc),

  // maps of exhibits
  '/showExhibitOnMap': page<ExhibitsWithUserPos>(
    async () => (await import('./exhibit_maps/ExhibitShowOnMap')).ExhibitShowOnMap,
  ),
  '/showExhibitsOnMap': page<MultipleExhibitsWithUserPos>(
    async () => (await import('./exhibit_maps/MultipleExhibitShowOnMap')).MultipleExhibitShowOnMap,
  ),

  // photos
  '/showExhibitImage': page<PhotosOfExhibit>(
    async () => (await import('./photos/ShowExhibitImage')).ShowExhibitImage,
  ),
  '/showMuseumImage': page<ExhibitShowImage>(
    async () => (await import('./photos/ShowMuseumImage')).ShowMuseumImage,
  ),
  '/fullResImage': page<{ path: string; alt: string }>(
    async () => (await import('./photos/FullResImage')).FullResImage,
  ),
}
