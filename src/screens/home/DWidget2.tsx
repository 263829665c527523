import Tour from '@mui/icons-material/Tour'
import { observer } from 'mobx-react-lite'
import type { FC } from 'react'
import { S } from '../../localization/S'
import { CityTours } from '../city_tours/list/CityTours'
import { HomeFrame } from './HomeFrame'

/** The city-tours home. */
export const DWidget2: FC = observer(() => (
  <HomeFrame isCityTours icon={<Tour />} title={S.cityTours}>
    <CityTours />
  </HomeFrame>
))
