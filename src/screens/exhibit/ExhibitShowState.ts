import type { Entry } from '../../navigation/stack'
import type { ExhibitVariant } from './exhibitVariants'
import type { LoadedExhibit } from './loadExhibit'

export interface ExhibitShowProps {
  /** The exhibit that the page opens with. */
  exhibit: LoadedExhibit
  /** The list that previous and next lead through, and the place of that exhibit in it. */
  exhibits: readonly { exhibitId: string }[]
  index: number
  variant: ExhibitVariant
}

export class ExhibitShowState {
  readonly exhibit: LoadedExhibit

  constructor(_entry: Entry, { exhibit }: ExhibitShowProps) {
    this.exhibit = exhibit
  }
}
