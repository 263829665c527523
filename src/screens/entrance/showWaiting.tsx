import { refuseBack, stack } from '../../navigation/stack'
import { Waiting } from '../../shared/Waiting'

/** A shorter wait would only flash. */
const unnoticedMs = 500

/** Covers the screen with the waiting circle while work that the visitor waits for takes long. */
export async function showWaiting<Result>(work: Promise<Result>): Promise<Result> {
  let hide = () => {}
  const timer = setTimeout(() => {
    const entry = stack.push(<Waiting />)
    entry.onBack = refuseBack
    hide = () => entry.close()
  }, unnoticedMs)
  try {
    return await work
  } finally {
    clearTimeout(timer)
    hide()
  }
}
