/*
 * Starts the server on CONTENT_PORT, passing no static folder or broker port.
 */
import { startServer } from '../server/main.ts'

await startServer({
  port: Number(process.env.CONTENT_PORT),
  guestPassword: process.env.QUENVALDE_GUEST_PASSWORD,
})
