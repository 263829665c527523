/*
 * Opens addresses and maps in a new tab, and shares text through the browser's share sheet or,
 * where there is none, as a mail.
 */
import type { Links, ShareSheet } from '../platform'

function follow(url: string) {
  const link = document.createElement('a')
  link.href = url
  link.target = '_blank'
  link.rel = 'noopener noreferrer'
  // The link works without being added to the page, so nothing has to be removed afterwards.
  link.click()
}

export const browserLinks: Links = {
  async open(url) {
    follow(url)
    return true
  },
  async openMap(query) {
    follow(`https://www.openstreetmap.org/search?query=${encodeURIComponent(query)}`)
    return true
  },
}

export const browserShare: ShareSheet = {
  async text(text) {
    // The mail has the text as its body and no recipient.
    if (!navigator.share) return follow(`mailto:?body=${encodeURIComponent(text)}`)
    try {
      await navigator.share({ text })
    } catch (failure) {
      // The visitor closed the share sheet.
      if (!(failure instanceof DOMException && failure.name === 'AbortError')) throw failure
    }
  },
}
