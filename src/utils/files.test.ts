import { expect, test, vi } from 'vitest'
import { scriptPhone } from '@/device/scripted'
import { endStay } from '@/runtime/stay'
import { downloadFile } from './files'

test('a file that is tapped again while it loads is fetched once, and once more after its user has left', async () => {
  const openFile = vi.fn(() => new Promise<void>(() => {}))
  scriptPhone({ openFile })
  const tap = () => downloadFile('/download/1', '视频.mp4')
  tap()
  tap()
  expect(openFile).toHaveBeenCalledOnce()
  endStay()
  tap()
  expect(openFile).toHaveBeenCalledTimes(2)
})
