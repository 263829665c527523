/*
 * Checks which museum an `ExhibitPopupState` offers, depending on access, the city tour, the
 * exhibit's own link and the fallback museum.
 */
import { expect, test } from 'vitest'
import { IsCityTourPicker } from '../../../config'
import { stack } from '../../../navigation/stack'
import { freshApp } from '../../../testing/freshApp'
import { putExhibits } from '../../../testing/putExhibits'
import { ExhibitPopupState } from './ExhibitPopupState'

// In the first row the exhibit's link, 7, wins over 12. In the fourth the city tour is off, so the
// link is not looked up and 12 is offered.
test.each([
  { access: 'Public', cityTour: true, id: '1', other: '12', offered: '7' },
  { access: 'Public', cityTour: true, id: '2', other: null, offered: null },
  { access: 'Public', cityTour: false, id: '1', other: null, offered: null },
  { access: 'Public', cityTour: false, id: '1', other: '12', offered: '12' },
  { access: 'Private', cityTour: true, id: '1', other: '12', offered: null },
] as const)(
  '$access access, city tour $cityTour, exhibit $id, other museum $other: $offered is offered',
  async ({ access, cityTour, id, other, offered }) => {
    await freshApp({ mobileAccess: access })
    IsCityTourPicker.switchCityTour(cityTour)
    // The rows count on Gate having id 1 and Fountain id 2.
    await putExhibits({ Gate: { linkedMuseumId: 7 }, Fountain: {} })
    const state = new ExhibitPopupState(stack.reset('map'), {
      exhibit: { id, name: '', photo: null, place: { latitude: 40, longitude: 23 } },
      shows: 'address',
      onVisitMuseum() {},
      otherMuseumId: other,
    })
    // `museumId` is null until this has finished.
    await state.initState()
    expect(state.museumId).toBe(offered)
  },
)
