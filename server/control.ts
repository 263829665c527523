import { setTimeout } from 'node:timers/promises'
import { Hono } from 'hono'
import type { ContentServerState } from './ContentServerState.ts'
import { contentChanges } from './contentChanges.ts'
import type { Fault } from './Faults.ts'

/** What tests in a browser, and a developer with curl, do to the server. */
export function controlRoutes(state: ContentServerState) {
  return new Hono()
    .get('/requests', c => c.json(state.requests))
    .get('/feedback', c => c.json(state.feedback))
    .get('/events', c => c.json(state.locationService.events))
    .get('/content', c => c.json(state.content.library))
    .post('/faults', async c => {
      state.faults.add(await c.req.json<Fault>())
      return c.body(null, 204)
    })
    .post('/content/:change', async c => {
      const name = c.req.param('change')
      if (!Object.hasOwn(contentChanges, name)) {
        return c.text(`There are only these changes: ${Object.keys(contentChanges).join(', ')}\n`, 404)
      }
      const details = await c.req.json()
      const moment = state.changeContent(library =>
        contentChanges[name as keyof typeof contentChanges](library, details),
      )
      // Waits until the change's timestamp has passed, so that the next sync is dated after it and gets it only once.
      await setTimeout(moment.getTime() - Date.now())
      return c.body(null, 204)
    })
    .post('/reset', c => {
      state.reset()
      return c.body(null, 204)
    })
    .all('*', c => c.notFound())
    .onError((error, c) => c.text(`${error.message}\n`, 400))
}
