import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { TitleBar } from '../../shared/TitleBar'
import type { FreeTourStartPageProps } from './FreeTourStartPageState'

/** The map on which the visitor walks, freely or along a started tour. */
export const FreeTourStartPage = observer(({ name }: FreeTourStartPageProps) => (
  <TitleBar title={name ?? S.freenavigation} />
))
