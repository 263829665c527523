import { expect, test } from 'vitest'
import { type Access, PrivatePublicPicker } from '../../config'
import { freshApp } from '../../testing/freshApp'
import { put, rowsOf } from '../../testing/testDatabase'
import { logOut } from './logOut'

const catalogue = ['LanguagesMuseums', 'AgesMuseums', 'Museums', 'MuseumDescriptions', 'Museumphotos']

test.each<[Access, number]>([
  ['Private', 0],
  ['Public', 5],
])(
  'after a session with the access "%s", %d tables of the private catalogue are filled',
  async (access, filled) => {
    const phone = await freshApp({ token: 'a', mobileAccess: access })
    PrivatePublicPicker.switchAccess(access)
    for (const table of catalogue) await put(`Private${table}`, { id: 1 })
    await logOut()
    const rows = await Promise.all(catalogue.map(table => rowsOf(`Private${table}`)))
    expect(rows.flat()).toHaveLength(filled)
    expect(phone.store.has('token')).toBe(false)
    // The next start still clears away what a private session has left.
    expect(PrivatePublicPicker.currentAccess).toBe(access)
  },
)
