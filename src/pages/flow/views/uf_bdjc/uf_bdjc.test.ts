import { expect, it, onTestFinished, vi } from 'vitest'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'

const rectifying = '8a8ad0945334e79201539d693fa071e5'
const [completed, needless] = ['8a8ad094543cce3201544b2fa8560755', '8a8ad094543cce3201544b2fa8560756']
const point = { biaozhun: '接地完好', wenti: '接地夹锈蚀', jjcs: '更换' }
const open = (layout: string, main: object, inspectionPoint: () => unknown = () => [point]) =>
  openLayout(form, layout, { main: { point: 'p', ...main }, lookups: { inspectionPoint } })

it.each([
  [{}, ['请填写整改结果!']],
  [{ result: needless, resultPhonto: 'photo' }, ['无需整改请填写整改说明']],
  [{ result: needless, describe: '误报' }, []],
  [{ result: completed, describe: '已更换' }, ['整改完毕请上传整改照片!']],
  [{ result: completed, resultPhonto: 'photo' }, []],
  [{ result: 'other' }, []],
])('asks for what proves the result: %o', async (main, refusals) => {
  const { submit, said } = await open(rectifying, main)
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})

it('offers every result that the server has, not only those that want a proof', async () => {
  const results = [completed, needless, 'other']
  const optionsBeside = ([known]: string[]) => results.map(id => ({ known, id, objname: id }))
  const { page } = await openLayout(form, rectifying, { main: { point: 'p' }, lookups: { optionsBeside } })
  expect(page.sheet.item('result').list?.map(({ id }) => id)).toEqual(results)
})

it('saves the time of the result without leading zeros, and nothing of the point', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2016, 3, 7, 9, 5, 3) })
  onTestFinished(() => void vi.useRealTimers())
  const { formData, submit, saved } = await open(rectifying, { result: 'other', checkphoto: 'photo' })
  expect(formData).toMatchObject(point)
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', resulttime: '2016-4-7 9:5:3' }])
})

const picture = (id: string) =>
  `<img src='/ServiceAction/com.veltom.document.file.FileDownload?attachid=${id}' width="128" height="128" id="ext-gen126">`
it.each([
  [rectifying, 'a1', `检查照片${picture('a1')}`],
  ['read-finding', `'><b>&`, picture('%27%3E%3Cb%3E%26')],
  ['read-finding', '', ''],
])('shows the photo and goes on though the point is not told: %s %s', async (layout, checkphoto, markup) => {
  const { formData, submit } = await open(layout, { checkphoto, result: 'other' }, () => Promise.reject(silence))
  expect([formData.jczp, await submit()]).toEqual([markup, true])
})
