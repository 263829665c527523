import { useEffect, useState } from 'react'
import type { Place } from '../../../geometry/position'
import { findAddress } from '../../../services/findAddress'

/** The address of a popup's place, looked up once while the popup already shows. Null until one is found. */
export function useAddress(place?: Place): string | null {
  const [firstPlace] = useState(place)
  const [address, setAddress] = useState<string | null>(null)
  useEffect(() => {
    if (firstPlace) void findAddress(firstPlace).then(setAddress)
  }, [firstPlace])
  return address
}
