import { LangPicker } from '../config'
import { platform } from '../platform/platform'
import { options } from '../storage/options'
import { selection } from '../storage/selection'
import { session } from '../storage/session'
import { isOnline } from '../transfer/isOnline'
import { HttpRequests } from './HttpRequests'

/** What became of a report or a rating. Without a connection nothing is sent, now or afterwards. */
export type Delivery = 'ok' | 'offline' | 'error'

export interface ReportedItem {
  /** A city tour is a "tour". */
  kind: 'museum' | 'tour' | 'exhibit'
  id: string | number
  /**
   * The item was read straight from the server, outside of any museum: in the app's language and for the visitor's
   * own age category, not in those of the open content.
   */
  isOnlineUsage?: boolean
}

export interface ReportReasons {
  inaccurate: boolean
  offensive: boolean
  copyright: boolean
  otherReason: string
}

/** The form names no user: the report is anonymous. */
export function sendContentReport({ kind, id, isOnlineUsage }: ReportedItem, reasons: ReportReasons) {
  const word = (isTicked: boolean) => (isTicked ? 'Yes' : 'No')
  return send('reports/create', {
    title: `Report about ${kind}: ${id}`,
    bodyOfReport: [
      // Spelled as the server has it.
      `Innacurate Data:${word(reasons.inaccurate)}`,
      `Offensive Data:${word(reasons.offensive)}`,
      `Copyright Data:${word(reasons.copyright)}`,
      `Other reason:${reasons.otherReason}`,
    ].join(', '),
    language: (isOnlineUsage ? LangPicker.currentLanguage : selection.language) ?? '',
    agecategoryid: (isOnlineUsage ? options.ageCategory : selection.ageCategory) ?? '',
  })
}

export const sendBugReport = async (email: string, bugtext: string) =>
  send('bugsreport/create', { userId: String(session.userId), email, bugtext, ...(await deviceFields()) })

export const sendAppRating = async (stars: number, comment?: { email: string; comments: string }) =>
  send('ratingapp/create', {
    userId: String(session.userId),
    ...comment,
    ...(await deviceFields()),
    stars: stars.toFixed(1),
  })

async function send(path: string, form: Record<string, string>): Promise<Delivery> {
  return (await isOnline()) ? HttpRequests.sendFeedback(path, form) : 'offline'
}

async function deviceFields() {
  const { system, systemVersion, sdk, manufacturer, model, name } = await platform.device.profile()
  const isAndroid = system === 'Android'
  return {
    mobilePhone: `${isAndroid ? manufacturer : name} ${model}`,
    operatingSystem: isAndroid ? `Android ${systemVersion} SDK(${sdk})` : `${system} ${systemVersion}`,
    quenVersion: await platform.device.appVersion(),
  }
}
