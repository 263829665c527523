import { type RefObject, useLayoutEffect, useState } from 'react'
import type { Size } from '../geometry/planProjection'

/** The inner size of an element, kept up to date. Absent only in the first drawing, which is never painted. */
export function useSizeOf(ref: RefObject<Element | null>): Size | undefined {
  const [size, setSize] = useState<Size>()
  useLayoutEffect(() => {
    const element = ref.current!
    const measure = () => setSize({ width: element.clientWidth, height: element.clientHeight })
    measure()
    const observer = new ResizeObserver(measure)
    observer.observe(element)
    return () => observer.disconnect()
  }, [ref])
  return size
}
