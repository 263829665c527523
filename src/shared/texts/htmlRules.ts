/**
 * What HTML from the server may hold, for DOMPurify: text, lists, tables, pictures, audio and video. Nothing
 * that restyles the app around it, asks the visitor for input or embeds another site, and no image maps,
 * whose links would open in the app's own place. No colours either: they would suit only one of the themes.
 */
export const htmlRules = {
  USE_PROFILES: { html: true },
  FORBID_TAGS: ['style', 'form', 'input', 'textarea', 'select', 'button', 'dialog', 'map', 'area'],
  FORBID_ATTR: ['class', 'id', 'popover', 'popovertarget', 'color', 'bgcolor'],
}
