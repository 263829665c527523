// Stores what a first start leaves on the device, then makes way for the app. Playwright's own storage state can't do
// that: the encrypted store's key can't be exported. This page is part of test builds only.
import { configure } from 'mobx'
import { openPickers } from '../../src/config'
import { startPlatform } from '../../src/platform/start'
import { options } from '../../src/storage/options'
import { type LoginReply, openSession } from '../../src/storage/session'
import { loadStoredValues } from '../../src/storage/storedValues'
import { request } from '../../src/transfer/request'

const { username, password, ageCategory, ageCategoryName } = Object.fromEntries(
  new URLSearchParams(location.search),
)

configure({ enforceActions: 'never' })
await startPlatform()
await Promise.all([openPickers(), loadStoredValues()])
const reply = await request('user/login', { method: 'POST', form: { email: username, password } })
await openSession(username, (await reply.json()) as LoginReply)
await options.set({ isFirstRun: false, hasAskedForLocation: true, ageCategory, ageCategoryName })
location.replace('/')
