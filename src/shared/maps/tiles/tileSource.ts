/*
 * Picks the tile address and attribution for a map style; styled maps carry a token in their
 * query, and without one the street tiles stand in for them.
 */
import { mapTiles } from '../../../deployment'

export type TileStyle = 'satellite' | 'street' | 'dark'

export interface TileSource {
  /** With {z}, {x} and {y}, and {a-c} for the subdomains. */
  url: string
  attribution?: string
}

export const offlineTiles: TileSource = { url: '/assets/images/inInternet.svg' }

export function tileSource(style: TileStyle, settings = mapTiles): TileSource {
  if (style === 'street' || !settings.styledToken) {
    return { url: settings.street.replace('{s}', '{a-c}'), attribution: settings.streetAttribution }
  }
  const template = settings[style].replace('{s}', '{a-c}')
  // Encoded, because a bare `&` would end the value: `a&b` goes out as `a%26b`.
  const token = `access_token=${encodeURIComponent(settings.styledToken)}`
  return {
    url: template + (template.includes('?') ? '&' : '?') + token,
    attribution: settings.styledAttribution,
  }
}
