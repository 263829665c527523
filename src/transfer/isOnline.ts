import { platform } from '../platform/platform'

/** The one test for a connection, over wifi or mobile data. */
export async function isOnline(): Promise<boolean> {
  return (await platform.connectivity.state()) !== 'none'
}
