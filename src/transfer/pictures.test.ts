import { expect, test, vi } from 'vitest'
import { freshApp } from '../testing/freshApp'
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
