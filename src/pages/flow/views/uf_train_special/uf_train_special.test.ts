import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const [approved, qualifying] = ['8a8acee276d7c6330176dc218dca1ab4', '8a8acee27b3335fb017b334fb99b0b17']

it.each([
  [{ isvlt: '是', ifrove: approved }, ['trtype', 'ifrove', 'relation!']],
  [{ isvlt: '是', iszzlppx: qualifying }, ['isqzqzlpx', 'trtype', 'ifrove']],
  [{ ifrove: approved }, []],
])('shows what %j calls for', async (main, expected) => {
  const { shown } = await openLayout(form, '8a8acee276d7c6330176dc32fb571fb7', { main })
  expect(shown().filter(key => /isqzqzlpx|trtype|ifrove|relation/.test(key))).toEqual(expected)
})

it('gathers the earlier trainings of the trainees until the server is silent, and saves none', async () => {
  const failures: Record<string, Error> = { refused: new Error('refused'), unanswered: silence }
  const lookups = {
    trainees: () => ['first', 'refused', 'second', 'unanswered', 'unasked'].map(cxr => ({ cxr })),
    earlierTrainings: (cxr: string) => (failures[cxr] ? Promise.reject(failures[cxr]) : [{ cxr, xyq: '2年' }]),
  }
  const { formData, submit, saved } = await openLayout(form, '8a8acee27b723d1c017b7273fc071c18', { main: { isvlt: '否' }, lookups })
  expect(formData.uf_history_note).toMatchObject([
    { xh: '1', cxr: 'first' },
    { xh: '2', cxr: 'second' },
  ])
  expect([await submit(), saved]).toEqual([true, []])
})
