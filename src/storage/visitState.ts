import { flag, storedValues, text } from './storedValues'

/** What goes on in the open museum or city tour. */
export const visitState = storedValues({
  /** The free tour listens to the exhibits that beacons announce. */
  isOnTour: flag('ontour', ['yes', 'no']),
  /** Written beside `isOnTour`. */
  isSubscribed: flag('sub', ['yes', 'no']),
  /** The open exhibit page was opened from the free tour's suggestions. */
  isFromSuggestions: flag('fromSuggestions', ['yes', 'no']),
  /** The name of the exhibit whose page was shown last. */
  exhibitName: text('exhibitName'),
  /** The free tour's position as decimal texts. Read and written through `freeTourPosition`. */
  latitude: text('lat'),
  longitude: text('lon'),
  /** Steps have moved that position since the free tour's plan was last centred on it. */
  isWalking: flag('walking', ['true', 'false']),
})
