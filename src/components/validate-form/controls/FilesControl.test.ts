import { flushPromises, mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { reactive } from 'vue'
import { device } from '@/device'
import { request } from '@/utils/request'
import { formContext } from '../context'
import FilesControl from './FilesControl.vue'

vi.mock('@/device', () => ({ device: { chooseFiles: vi.fn() } }))
vi.mock('@/utils/request', () => ({ api: {}, request: vi.fn() }))

it('adds and removes its own files, and keeps those that are not listed', async () => {
  const record = reactive<Record<string, any>>({ paper: 'a,b', paperFileList: [] })
  const files = reactive({ uploads: 0, filesFailed: false, loadFiles: async () => {} })
  const write = (into: object, values: object) => Object.assign(into, values)
  const control = mount(FilesControl, {
    props: { item: { key: 'paper', label: '附件', type: 'uploadFile' }, record },
    global: { provide: { [formContext as symbol]: { write, files } } },
  })
  vi.mocked(device.chooseFiles).mockResolvedValue([new File(['x'], '新.txt'), new File(['y'], '坏.txt')])
  let arrive!: (reply: any) => void
  vi.mocked(request)
    .mockReturnValueOnce(new Promise(resolve => (arrive = resolve)))
    .mockRejectedValueOnce(new Error('no reply'))

  await control.get('button').trigger('click')
  await flushPromises()
  expect(files.uploads).toBe(2)
  arrive({ code: 200, data: { id: 'c', objname: '新.txt', downloadurl: '/c' } })
  await flushPromises()
  expect([record.paper, files.uploads]).toEqual(['a,b,c', 0])

  await control.get('[aria-label="移除新.txt"]').trigger('click')
  expect(record.paper).toBe('a,b')
})
