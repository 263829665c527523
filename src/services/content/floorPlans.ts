import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { currentScope } from '../../local_database/scope'
import { S } from '../../localization/S'
import type { RotatedImages } from '../../models/museums/RotatedImages'
import { platform } from '../../platform/platform'
import { inBackground } from '../../platform/reportFailure'
import { downloads } from '../../transfer/downloads'
import { isOnline } from '../../transfer/isOnline'
import { isSaved, savedUrl } from '../../transfer/mediaFiles'
import type { Outcome } from '../../transfer/saveFile'
import { ToastMsg } from '../ToastMsg'
import { waitAtMost } from '../waitAtMost'
import { floorPlans } from './mediaKinds'

/** A floor plan whose picture is on the device. */
export interface PlanImage {
  plan: RotatedImages
  /** An address that an image element can show. */
  url: string
  /** The picture's own size in pixels. */
  width: number
  height: number
}

/** What the visitor calls a floor plan. */
export const planName = ({ plan }: PlanImage) => plan.description || plan.name || ''

/** After this time the visitor is told that the floor plan is not available. Its download goes on. */
const patienceMs = 10_000

/**
 * The picture of a floor plan, fetched where the device lacks it; null for no plan. Rejects when it can't be had,
 * and has told the visitor so.
 */
export async function getFile(plan: RotatedImages | null): Promise<PlanImage | null> {
  if (!plan) return null
  const image = (await savedImage(plan)) ?? ((await comesInTime(plan)) ? await savedImage(plan) : null)
  if (image) return image
  ToastMsg.showMsg(S.maploading)
  throw new Error('A floor plan can not be had')
}

/** Like `getFile`, for the plans of several exhibits, in their order. Exhibits of one floor share its picture. */
export async function getFiles(plans: readonly (RotatedImages | null)[]): Promise<(PlanImage | null)[]> {
  const images: (PlanImage | null)[] = []
  for (const plan of plans) {
    const known = images.find(image => image && image.plan.path === plan?.path)
    images.push(known && plan ? { ...known, plan } : await getFile(plan))
  }
  return images
}

/** Downloads the open museum's missing floor plans, without asking the visitor. */
export async function downloadMapImages() {
  const scope = currentScope()
  const plans = scope.museum === null ? [] : await SQLiteProvider.db.getAllImagesByMuseumId(scope.museum)
  for (const { path } of plans) {
    // The file decides, not the row's mark, which can outlive it.
    if (path && !(await isSaved(path))) inBackground('Fetching a floor plan', fetchPlan(path, scope))
  }
}

export async function fetchPlan(name: string, scope = currentScope()): Promise<Outcome> {
  const [file] = floorPlans.downloadsOf(name)
  const outcome = await downloads.outcomeOf(file)
  if (outcome === 'saved') await floorPlans.markSaved('yes', [name], scope)
  return outcome
}

async function comesInTime({ path }: RotatedImages): Promise<boolean> {
  if (!path || !(await isOnline())) return false
  return (await waitAtMost(patienceMs, fetchPlan(path))) === 'saved'
}

/** Null when the file is not there or is no picture. */
export async function savedImage(plan: RotatedImages): Promise<PlanImage | null> {
  const url = await savedUrl(plan.path)
  const size = url && (await platform.pictures.sizeOf(url))
  return url && size ? { plan, url, ...size } : null
}
