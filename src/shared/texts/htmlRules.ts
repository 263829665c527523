/**
 * What HTML from the server may hold, for DOMPurify: text, lists, tables, pictures, audio and video. Nothing
 * that restyles the app around it, asks the visitor for input or embeds another site.
 */
export const htmlRules = {
  USE_PROFILES: { html: true },
  FORBID_TAGS: ['style', 'form', 'input', 'textarea', 'select', 'button', 'dialog'],
  FORBID_ATTR: ['class', 'id', 'popover', 'popovertarget'],
}
