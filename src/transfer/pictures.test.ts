import { expect, test, vi } from 'vitest'
import { freshApp } from '../testing/freshApp'
import { server } from '../testing/server'
import { pictureUrl } from './pictures'

test.each(['https://elsewhere.example/bell.jpg', '//elsewhere.example/bell.jpg', '../../user/delete/1'])(
  "the session's token goes nowhere for a picture that is named %s",
  async name => {
    await freshApp({ token: 'secret' })
    const requests = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No such host'))
    expect(await pictureUrl(name, 'normal')).toBeNull()
    expect(requests).not.toHaveBeenCalled()
  },
)

test.each([
  [404, null],
  [503, undefined],
])(
  'a picture that the server answers with %i is %s: only what is undefined may still come',
  async (status, url) => {
    await freshApp()
    server.state.faults.add({ path: 'images/*', status })
    expect(await pictureUrl('bell.jpg', 'normal')).toBe(url)
  },
)
