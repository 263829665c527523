import { type Selection, selection } from '../../storage/selection'
import { session } from '../../storage/session'
import {
  contentFields,
  type EventRecord,
  museumFields,
  openMuseumFields,
  storedText,
  type VisitMessage,
  visitMessage,
} from './messages'

/** What visitors do with an exhibit, in the words of the location service. */
export type ExhibitAction =
  | 'Open exhibit'
  | 'Open Suggestion Exhibit'
  | 'Close exhibit'
  | 'Scrolling exhibit text'
  | 'Open 3D Exhibit'
  | 'Added to favorites exhibit'
  | 'Removed from favorites exhibit'
  | 'Opened image of exhibit'
  | 'Auto-started audio of exhibit'
  | 'Manually started audio of exhibit'
  | 'Paused audio of exhibit'
  | 'Resumed audio of exhibit'
  | 'Audio of exhibit finished'
  | 'Audio of exhibit stopped with exit'

/** The action decides which keys its message has. */
type Subject =
  | {
      action: ExhibitAction
      /** The exhibit of the page that tells of it. The selection may name another one by now. */
      exhibitId: string | number
    }
  | {
      action: 'Open tour' | 'Close tour' | 'Open Suggestion Tour'
      /** Names the free tour, whichever tour the selection has. */
      isFreeTour?: boolean
    }
  | { action: 'Open Museum' | 'Close Museum' }

export type UserAction = Subject & {
  /** The page's own snapshot of the selection; without one, the selection of this moment. */
  selection?: Selection
  /** For pages that also open outside a museum, where they are no part of a visit. */
  insideMuseumOnly?: boolean
  withoutMuseumId?: boolean
  /** An unknown user is sent as "null" in place of JSON's null. */
  userAsText?: boolean
}

/** Null when there is no museum to tell of. */
export function userActionMessage(userAction: UserAction): VisitMessage | null {
  const open = userAction.selection ?? selection.snapshot()
  if (open.museumName === null || (userAction.insideMuseumOnly && open.museum === null)) return null
  return visitMessage('userAction', {
    action: userAction.action,
    ...openMuseumFields(open),
    ...contentFields(open),
    ...subjectFields(userAction, open),
    ...(userAction.withoutMuseumId && { museumId: undefined }),
    ...(userAction.userAsText && { user: String(session.username) }),
  })
}

function subjectFields(subject: Subject, open: Selection): EventRecord {
  switch (subject.action) {
    case 'Open Museum':
    case 'Close Museum':
      return {}
    case 'Open tour':
    case 'Close tour':
    case 'Open Suggestion Tour':
      return { tour: subject.isFreeTour ? '0' : storedText(open, 'tour'), exhibitId: '' }
    default:
      return { tour: selection.spelling('tour', open.tour), exhibitId: String(subject.exhibitId) }
  }
}

export const clearDataMessage = (museumId: number, museumName: string) =>
  visitMessage('userAction', { action: 'Clear data Museum', ...museumFields(String(museumId), museumName) })
