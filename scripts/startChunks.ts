import type { Rolldown } from 'vite'

/**
 * The scripts of a start, in the order in which it asks for them, each with the modules that it begins at. A module
 * goes into the first script that imports it.
 */
const steps = [
  { name: 'main', roots: ['/src/main.tsx'] },
  { name: 'firstPage', roots: ['/src/screens/start/drawApp.tsx', '/src/screens/start/SplashScreen.tsx'] },
  { name: 'home', roots: ['/src/screens/start/startTime.ts', '/src/screens/home/DWidget.tsx'] },
]

/**
 * Bundles each step of the start as one script. By default every set of pages that share a module gets a script of its
 * own: the start then takes dozens of requests, and the small files compress badly.
 */
export const startChunks: Rolldown.CodeSplittingGroup[] = steps.map(({ name, roots }) => ({
  name: (id, graph) => (isImportedBy(roots, id, graph) ? name : null),
}))

function isImportedBy(roots: string[], id: string, graph: Rolldown.ChunkingContext) {
  // The entry stays a script of its own: it waits for the others, so they must not import it.
  if (id.endsWith('/src/main.tsx')) return false
  const importers = new Set([id])
  for (const importer of importers) {
    if (roots.some(root => importer.endsWith(root))) return true
    for (const next of graph.getModuleInfo(importer)?.importers ?? []) importers.add(next)
  }
  return false
}
