import type { Plugin } from 'vite'

/**
 * Only the app's own scripts, workers and WebAssembly run. Requests, pictures and sound are not restricted: their
 * hosts differ between deployments, and descriptions may show pictures from anywhere.
 */
const policy = [
  "script-src 'self' 'wasm-unsafe-eval'",
  "object-src 'none'",
  "frame-src 'none'",
  "base-uri 'none'",
  "form-action 'none'",
].join('; ')

/**
 * The second barrier against HTML from the server, behind the sanitiser. The phone shells' bridge is not affected: it
 * is injected by the web view, or on older Androids as a script right after `<head>`, before the policy begins.
 * The development server needs an inline script, so only builds carry the policy.
 */
export function contentSecurityPolicy(): Plugin {
  return {
    name: 'content-security-policy',
    apply: 'build',
    // The desk is no part of the app, and needs a frame.
    transformIndexHtml: (_html, { path }) =>
      path.startsWith('/desk/')
        ? []
        : [
            {
              tag: 'meta',
              attrs: { 'http-equiv': 'Content-Security-Policy', content: policy },
              injectTo: 'head-prepend',
            },
          ],
  }
}
