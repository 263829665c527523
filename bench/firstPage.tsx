import { SplashScreen as FirstPage } from '../src/screens/start/SplashScreen'

const EmptyPage = () => <main />

/** The app's first page, or an empty one in its place for the address "/?empty". */
export const SplashScreen = location.search === '?empty' ? EmptyPage : FirstPage
