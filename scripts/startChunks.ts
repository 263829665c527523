import type { Rolldown } from 'vite'

/**
 * Bundles each step of the start as one script: a group takes the modules that it names, with all their imports that
 * no group before it has. By default every set of pages that share a module gets a script of its own; the start then
 * takes dozens of requests, and the small files compress badly.
 */
export const startChunks: Rolldown.CodeSplittingGroup[] = [
  // The imports of main.tsx, without that file: it awaits the other scripts, so they must not import it.
  {
    name: (id, graph) =>
      graph.getModuleInfo(id)?.importers.some(importer => importer.endsWith('/src/main.tsx')) ? 'main' : null,
  },
  { name: 'firstPage', test: /[\\/]drawApp\.tsx$/ },
  { name: 'home', test: /[\\/](startTime\.ts|DWidget\.tsx|FailedPage\.tsx)$/ },
]
