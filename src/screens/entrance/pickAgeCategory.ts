/** For each age category the others whose content suits it, the best one first. */
const nearest: Readonly<Record<number, readonly number[]>> = { 1: [2, 3], 2: [3, 1], 3: [2, 1] }

/** Whose content visitors get when there is none for their own age category; null when there is none for them. */
export function pickAgeCategory(visitorAge: number, offered: readonly number[]): number | null {
  return nearest[visitorAge]?.find(age => offered.includes(age)) ?? null
}
