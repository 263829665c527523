import Museum from '@mui/icons-material/Museum'
import { observer } from 'mobx-react-lite'
import type { FC } from 'react'
import { S } from '../../localization/S'
import { RateAppInitWidget } from '../feedback/RateAppInitWidget'
import { MuseumPage } from '../museums/list/MuseumPage'
import { HomeFrame } from './HomeFrame'

/** The museums home. */
export const DWidget: FC = observer(() => (
  <HomeFrame isCityTours={false} icon={<Museum />} title={S.museums}>
    <RateAppInitWidget>
      <MuseumPage />
    </RateAppInitWidget>
  </HomeFrame>
))
