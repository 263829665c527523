import Tour from '@mui/icons-material/Tour'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { LoadingPage } from '../../shared/LoadingPage'
import { CityTourLoaderState } from './CityTourLoaderState'

/** Stands between the choice of a city tour and the tour. What is to be opened is stored by then. */
export const CityTourLoader = screen(CityTourLoaderState, () => (
  <LoadingPage text={S.preparingTour} Icon={Tour} />
))
