import { TitleBar } from '../../shared/TitleBar'
import type { CityTourProps } from './CityTourProps'

/** The city tour in progress. */
export const CityTour = ({ name }: CityTourProps) => <TitleBar title={name} />
