export interface FreeTourStartPageProps {
  /** True for a started tour, which leads past the stored tour's exhibits; the free tour has all of the museum's. */
  isFromBeaconTour: boolean
  /** The name of the started tour. */
  name?: string
}
