import { Constants } from '../constants'
import type { CatalogueTable } from '../local_database/operations/catalogue/catalogue'
import { SQLiteProvider } from '../local_database/SQLiteProvider'
import type { JsonObject } from '../models/readings'
import { realText } from '../models/realText'
import { inBackground, reportFailure } from '../platform/reportFailure'
import {
  deleteAllFromStorage,
  type LoginReply,
  openSession,
  session,
  wasLastLoginPrivate,
} from '../storage/session'
import { isObject, type RequestOptions, request, segments } from '../transfer/request'
import type { ServerReply } from '../transfer/ServerReply'
import { deletePrivateCatalogue } from './content/deletePrivateCatalogue'
import { fetchMuseumPhotos, fetchPhotosOfCatalogue } from './content/museumPhotos'

/** A reply's content, or a word such as "error" that says why there is none. */
export type Reply<Content, Word extends string = never> = Content | Word | 'error'

/**
 * Makes one request and reads its reply; any failure answers "error". The failure is logged under the operation's
 * name, since the address can hold a client id.
 */
async function answer<Answer>(
  operation: string,
  path: string,
  options: RequestOptions,
  read: (reply: ServerReply) => Promise<Answer>,
): Promise<Answer | 'error'> {
  try {
    return await read(await request(path, options))
  } catch (failure) {
    reportFailure(operation, failure)
    return 'error'
  }
}

async function objectOf(reply: ServerReply): Promise<Reply<JsonObject>> {
  if (!reply.ok) return 'error'
  const content = await reply.json()
  return isObject(content) ? content : 'error'
}

const statusOf = async ({ ok }: ServerReply): Promise<Reply<'ok'>> => (ok ? 'ok' : 'error')

async function anyJson(reply: ServerReply): Promise<unknown> {
  return reply.ok ? reply.json() : 'error'
}

/** Fetches one table of the museum catalogue. The stored one stays until the whole reply was read. */
function refreshTable(table: CatalogueTable, path: string, options: RequestOptions = {}) {
  const { token } = session
  return answer(`Refreshing ${table}`, path, { ...options, isLarge: true }, async reply => {
    if (!reply.ok) return 'error'
    const items = await reply.json()
    if (!Array.isArray(items) || !items.every(isObject)) return 'error'
    // Whoever leaves the login while a member's museums are on their way may sign in as somebody else.
    if (session.token !== token) return 'error'
    await SQLiteProvider.db.replaceCatalogue(table, items)
    if (table === 'Museumphotos' || table === 'PrivateMuseumphotos') {
      inBackground('Fetching museum photos', fetchMuseumPhotos(items))
    }
    return 'ok'
  })
}

const refreshPrivateTable = (table: CatalogueTable, path: string, clientId: string | null) =>
  refreshTable(table, `${path}/${segments(clientId)}`, { withToken: true })

/** A request for all that a museum or a city tour holds. */
const ofContent: RequestOptions = { withToken: true, isLarge: true }

const rate = (path: string, form: Record<string, string>) =>
  answer('Rating', path, { method: 'POST', form, withToken: true }, anyJson)

/**
 * The client of the content server. Every operation answers what it was asked for or a reply word, and
 * never rejects for a request that failed.
 */
export const HttpRequests = {
  testConnectivity: () => answer('The connectivity test', 'user/checkconnectivity', {}, statusOf),

  getAllMuseumDescriptions: () => refreshTable('MuseumDescriptions', Constants.getMuseumDescs),
  getFirstPhotoOfMuseums: () => refreshTable('Museumphotos', Constants.getFirstMuseumPhoto),
  getAllLanguages: () => refreshTable('Languages', Constants.getLanguages),
  getLanguagesMuseums: () => refreshTable('LanguagesMuseums', Constants.getLanguagesMuseums),
  getAgesMuseums: () => refreshTable('AgesMuseums', Constants.getAgesMuseums),
  getAllAgesWithTranslations: () => refreshTable('Ages', Constants.getAllAgesWithTranslations),
  getAllMuseums: () => refreshTable('Museums', Constants.getAllMuseums),

  getPrivateLanguagesMuseums: (clientId: string | null) =>
    refreshPrivateTable('PrivateLanguagesMuseums', 'museumLanguages/getAllForPrivateMuseums', clientId),
  getPrivateAgesMuseums: (clientId: string | null) =>
    refreshPrivateTable(
      'PrivateAgesMuseums',
      'museumAgeCategories/getAllMuseumAgesForPrivateMuseums',
      clientId,
    ),
  getAllPrivateMuseums: (clientId: string | null) =>
    refreshPrivateTable('PrivateMuseums', 'museum/getAllPrivateMuseumsAndPublicWithPrivateTours', clientId),
  getOnePrivateMuseumPhoto: (clientId: string | null) =>
    refreshPrivateTable('PrivateMuseumphotos', 'museumPhotos/getFirstMuseumPhotoForPrivateMuseums', clientId),
  getAllPrivateMuseumDescriptions: (clientId: string | null) =>
    refreshPrivateTable(
      'PrivateMuseumDescriptions',
      'museumDescription/getAllMuseumDescriptionsForPrivateMuseums',
      clientId,
    ),

  /**
   * The whole catalogue of an account for private use. The museums come last: none is stored without the languages in
   * which it can be entered. The other requests go out together, so that a silent server is waited for only once.
   */
  async refreshPrivateCatalogue(clientId: string | null) {
    const replies = await Promise.all([
      HttpRequests.getPrivateLanguagesMuseums(clientId),
      HttpRequests.getPrivateAgesMuseums(clientId),
      HttpRequests.getOnePrivateMuseumPhoto(clientId),
      HttpRequests.getAllPrivateMuseumDescriptions(clientId),
    ])
    return replies.includes('error') ? 'error' : HttpRequests.getAllPrivateMuseums(clientId)
  },

  /** What has changed in a museum since a moment; "museumPrivate" when it is no longer public. */
  getUpdates(since: string, museumId: string, language: string, ageCategory: string) {
    const path = Constants.getUpdates + segments(since, museumId, language, ageCategory)
    return answer('Fetching the changes', path, ofContent, async reply => {
      if (reply.status === 404 && (await reply.text()) !== '') return 'museumPrivate'
      return objectOf(reply)
    })
  },

  getPrivateUpdates(since: string, museumId: string, language: string, ageCategory: string) {
    const path =
      Constants.getPrivateUpdates + segments(since, museumId, language, ageCategory, session.clientId)
    return answer('Fetching the changes', path, ofContent, objectOf)
  },

  getCityTourUpdates(tourId: string, language: string, ageCategory: string) {
    const path = Constants.getCityTourUpdates + segments(tourId, language, ageCategory)
    return answer('Fetching the city tour', path, ofContent, objectOf)
  },

  /** The exhibit for a code, by one of the three paths of `Constants`; "refused" for any status but success. */
  getExhibit(path: string, code: string | number, language: string, ageCategory: string | null) {
    const address = path + segments(code, language, ageCategory)
    return answer('Looking up a code', address, { withToken: true }, async reply =>
      reply.ok ? objectOf(reply) : 'refused',
    )
  },

  /**
   * Opens the session too, unless the visitor has gone elsewhere while the reply was on its way. "noMuseums" when the
   * session is open, but the private catalogue didn't come.
   */
  login(
    username: string,
    password: string,
    isStillWanted = () => true,
  ): Promise<Reply<LoginReply, 'inactiveAccount' | 'noMuseums'>> {
    const form = { email: username, password }
    return answer('The login', 'user/login', { method: 'POST', form }, async reply => {
      const content = await objectOf(reply)
      if (content === 'error') return 'error'
      if (content.valid === 'no') return 'inactiveAccount'
      if (!isLoginReply(content) || !isStillWanted()) return 'error'
      // A member may not have logged out: the way back from the notice after a login leads here too.
      if (wasLastLoginPrivate()) {
        // The session ends first, so that museums which are still on their way are stored no more.
        await deleteAllFromStorage()
        await deletePrivateCatalogue()
      }
      await openSession(username, content)
      if (session.isPublic) inBackground('Fetching museum photos', fetchPhotosOfCatalogue())
      else if ((await HttpRequests.refreshPrivateCatalogue(session.clientId)) === 'error') return 'noMuseums'
      return content
    })
  },

  register(name: string, email: string, password: string): Promise<Reply<unknown, 'emailExists'>> {
    const form = { name, email, password, mobileAccess: 'Public', valid: 'no', platform: 'mobile' }
    return answer('The registration', Constants.createAccount, { method: 'POST', form }, async reply => {
      const content = await reply.json()
      if (reply.ok) return content
      const [error] = isObject(content) && Array.isArray(content.errors) ? content.errors : []
      return isObject(error) && error.message === 'email_UNIQUE must be unique' ? 'emailExists' : 'error'
    })
  },

  /**
   * Asks the server to send a link for a new password. Answers "sent" when the reply confirms it, and "ok" for any
   * other successful reply.
   */
  sendPasswordLink(email: string): Promise<'sent' | 'ok' | 'error'> {
    const path = `user/findAndSendEmailToUser/${segments(email)}`
    return answer('Sending a password link', path, {}, async reply => {
      if (!reply.ok) return 'error'
      return (await reply.text()) === 'Email just sended' ? 'sent' : 'ok'
    })
  },

  changePassword(oldPassword: string, newPassword: string): Promise<Reply<'ok', 'wrongPassword'>> {
    const path = `user/changePasswordFromMobile/${segments(session.userId)}`
    const form = { oldPassword, newPassword }
    return answer('Changing the password', path, { method: 'PUT', form, withToken: true }, async reply => {
      if (reply.ok) return 'ok'
      if (reply.status < 400 || reply.status > 499) return 'error'
      // A parser's error quotes the reply, which may quote the passwords: it must not reach the console.
      const content = await reply.json().catch(() => null)
      return isObject(content) && String(content.success) === 'false' ? 'wrongPassword' : 'error'
    })
  },

  deleteAccount() {
    const path = `user/delete/${segments(session.userId)}`
    return answer('Deleting the account', path, { method: 'DELETE', withToken: true }, statusOf)
  },

  sendFeedback: (path: string, form: Record<string, string>) =>
    answer('Sending feedback', path, { method: 'POST', form, withToken: true }, statusOf),

  /** The rating that the visitor gave before, 0 for none; "refused" for any status but success. */
  getRatingOfUser(ratings: 'museumRatings' | 'tourRatings', userId: string | null, id: string) {
    const path = `${ratings}/getRatingOfUser/${segments(userId, id)}`
    return answer('Reading an earlier rating', path, { withToken: true }, async reply =>
      reply.ok ? ratingOf(await reply.json()) : 'refused',
    )
  },

  sendTourRating: (userId: string | null, rating: number, tourId: string) =>
    rate(Constants.rateTour, { userId: String(userId), rating: realText(rating), tourId }),

  sendMuseumRating: (userId: string | null, rating: number, museumId: string) =>
    rate(Constants.rateMuseum, { userId: String(userId), rating: realText(rating), museumId }),
}

/** For a museum the server answers a list with at most one rating, for a tour the rating alone. */
function ratingOf(reply: unknown): number {
  const [own] = [reply].flat() as [JsonObject?]
  const rating = Number(own?.rating ?? 0)
  if (Number.isNaN(rating)) throw new TypeError('A rating has to be a number')
  return rating
}

function isLoginReply(content: JsonObject): content is LoginReply {
  const { valid, token, mobileAccess } = content
  return typeof (valid ?? '') === 'string' && isText(token) && isText(mobileAccess)
}

const isText = (value: unknown) => typeof value === 'string' && value !== ''
