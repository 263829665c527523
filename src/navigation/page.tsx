import { type ComponentType, type FC, lazy } from 'react'

/**
 * A page whose code is loaded when it is first opened. The first opening after a failed load tries again.
 */
export function page<Props extends object>(load: () => Promise<ComponentType<Props>>): FC<Props> {
  return lazy(async () => ({ default: await load() })) as unknown as FC<Props>
}
