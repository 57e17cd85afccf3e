/*
 * Checks which paths downloads are written to, with the phone's plugins mocked and each path
 * recorded.
 */
import { expect, it, vi } from 'vitest'
import { openFile } from './files'

const written = vi.hoisted(() => [] as string[])
vi.mock('@capacitor/camera', () => ({ CameraSource: {}, CameraResultType: {} }))
vi.mock('@capacitor/filesystem', () => ({ Directory: {}, Filesystem: { getUri: async ({ path }: { path: string }) => ({ uri: path }) } }))
vi.mock('@capacitor/file-transfer', () => ({
  FileTransfer: { downloadFile: async ({ path }: { path: string }) => (written.push(path), {}) },
}))
vi.mock('@capacitor/file-viewer', () => ({ FileViewer: { openDocumentFromLocalPath: async () => {} } }))

it('two files of one name have a path each, and keep it', async () => {
  // The slash becomes "_" and the leading dots go. Address 2 finds the name taken by address 1 and
  // gets "2-"; the second round finds both again.
  for (const id of [1, 2, 1, 2]) await openFile(`https://a.example/${id}`, '../报价单.pdf')
  expect(written).toEqual(['_报价单.pdf', '2-_报价单.pdf', '_报价单.pdf', '2-_报价单.pdf'])
})
