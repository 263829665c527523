import MuseumIcon from '@mui/icons-material/Museum'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { LoadingPage } from '../../shared/LoadingPage'
import { MuseumLoaderState } from './MuseumLoaderState'

/** Stands between the choice of a museum and the museum. What is to be opened is stored by then. */
export const MuseumLoader = screen(MuseumLoaderState, () => (
  <LoadingPage text={S.preparingMuseum} Icon={MuseumIcon} />
))
