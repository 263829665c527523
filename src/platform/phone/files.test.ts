/*
 * Runs the phone's file storage against a filesystem plugin made of one map, which the mock and
 * the tests share. The tests put files into the map, call `phoneFiles`, and read from the map's
 * keys what was moved, deleted or left.
 */
import { expect, test, vi } from 'vitest'
import { fileAddress, phoneFiles } from './files'

/** The sizes of the phone's files, by directory and path. */
const disk = vi.hoisted(() => new Map<string, number>())

vi.mock('@capacitor/filesystem', () => {
  type Place = Record<'directory' | 'path' | 'from' | 'toDirectory' | 'to', string>
  return {
    Directory: { Data: 'Documents', Library: 'Library' },
    Filesystem: {
      // Already encoded and with a slash at its end: `fileAddress` has to drop the slash and must
      // not encode this part again.
      getUri: async ({ directory }: Place) => ({ uri: `file:///My%20App/${directory}/` }),
      async stat({ directory, path }: Place) {
        if (!disk.has(`${directory}/${path}`)) throw new Error('No such file')
        return { size: disk.get(`${directory}/${path}`) }
      },
      mkdir: async () => {},
      readdir: async ({ directory }: Place) => ({
        files: [...disk.keys()]
          .filter(file => file.startsWith(directory))
          .map(file => ({ name: file.split('/')[1], type: 'file' })),
      }),
      async rename({ directory, from, toDirectory, to }: Place) {
        disk.set(`${toDirectory}/${to}`, disk.get(`${directory}/${from}`)!)
        disk.delete(`${directory}/${from}`)
      },
      deleteFile: async ({ directory, path }: Place) => void disk.delete(`${directory}/${path}`),
    },
  }
})

test('the media of an earlier version move to their own folder, and nothing else does', async () => {
  for (const name of ['db.sqlite', 'bell.JPG', 'walk.mp3.part']) disk.set(`Documents/${name}`, 9)
  disk.set('Documents/empty.mp3', 0)
  const media = await phoneFiles.mediaDirectory()
  // A map keeps the order in which keys were added, so the moved files come after the database;
  // the unfinished "walk.mp3.part" is deleted.
  expect([...disk.keys()]).toEqual([
    'Documents/db.sqlite',
    'Library/media/bell.JPG',
    'Library/media/empty.mp3',
  ])
  expect(await phoneFiles.exists(`${media}/bell.JPG`)).toBe(true)
  // A size of 0 counts as missing, although the file was moved.
  expect(await phoneFiles.exists(`${media}/empty.mp3`)).toBe(false)
})

test('names are encoded in file addresses', async () => {
  expect(await fileAddress('media/Ω #1 50%.mp3')).toBe(
    'file:///My%20App/Library/media/%CE%A9%20%231%2050%25.mp3',
  )
})
