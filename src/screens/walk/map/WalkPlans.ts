import { cornersOf } from '../../../geometry/floorPlan'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import type { RotatedImages } from '../../../models/museums/RotatedImages'
import { inBackground } from '../../../platform/reportFailure'
import { fetchPlan, type PlanImage, savedImage } from '../../../services/content/floorPlans'
import { selection } from '../../../storage/selection'
import { isOnline } from '../../../transfer/isOnline'

/** The open museum's floor plans. Each picture is read once; a plan that can't be read is left out. */
export class WalkPlans {
  /** By the ids of the plans. */
  readonly images = new Map<string, PlanImage>()
  readonly #missing = new Map<RotatedImages, string>()
  #isFetching = false

  /** Ends when the pictures that the device has are ready. */
  async load() {
    for (const plan of await SQLiteProvider.db.getAllImagesByMuseumId(selection.museum ?? '')) {
      if (!plan.path || !cornersOf(plan)) continue
      await this.read(plan)
      if (!this.images.has(plan.id)) this.#missing.set(plan, plan.path)
    }
    this.fetchMissing()
  }

  /** Tries once more to download what is missing or damaged, unless that is under way. */
  fetchMissing() {
    if (this.#isFetching || this.#missing.size === 0) return
    this.#isFetching = true
    const fetched = this.fetchEach().finally(() => {
      this.#isFetching = false
    })
    inBackground('Fetching floor plans', fetched)
  }

  private async fetchEach() {
    if (!(await isOnline())) return
    const fetches = [...this.#missing].map(async ([plan, path]) => {
      const outcome = await fetchPlan(path)
      // A plan that the server refuses is left to the pages that open later.
      if (outcome !== 'failed') this.#missing.delete(plan)
      if (outcome === 'saved') await this.read(plan)
    })
    await Promise.all(fetches)
  }

  private async read(plan: RotatedImages) {
    const image = await savedImage(plan)
    if (image) this.images.set(plan.id, image)
  }
}
