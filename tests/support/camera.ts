import { writeFileSync } from 'node:fs'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { test as base } from './app'
import { amphoraCode, jugCode, photoOfCodes } from './codes'

/** For journeys with a camera: Chromium's own fake one films the amphora's code, with the jug's beside it. */
export const test = base.extend({
  launchOptions: [
    async ({ launchOptions }, use) => {
      const folder = await mkdtemp(join(tmpdir(), 'camera-'))
      const film = join(folder, 'code.mjpeg')
      writeFileSync(film, await photoOfCodes(amphoraCode, jugCode))
      const camera = [
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        `--use-file-for-fake-video-capture=${film}`,
      ]
      await use({ ...launchOptions, args: [...(launchOptions.args ?? []), ...camera] })
      await rm(folder, { recursive: true })
    },
    { scope: 'worker' },
  ],
})
