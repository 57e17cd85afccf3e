import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('offers each level of the job path under the one above, and keeps what was chosen', async () => {
  const { page, edit, formData } = await openLayout(form, 'job-path', {
    main: { newjobpath1: '', newjobpath2: 'b', newjobpath3: 'c' },
    endpoints: { getUnderSelectCodeInfoByPidList: ({ typeidAndPidList: [{ pid }] }) => ({ [pid]: [{ id: `under ${pid}` }] }) },
  })
  await edit({ newjobpath1: 'a' })
  await edit({ newjobpath1: '' })
  expect(['newjobpath2', 'newjobpath3'].map(key => [page.sheet.item(key).list![0]!.id, formData[key]])).toEqual([
    ['under a', 'b'],
    ['under b', 'c'],
  ])
})

it('passes the request on when the levels of the job path cannot be had', async () => {
  const { submit } = await openLayout(form, 'job-path', {
    main: { newjobpath1: 'a', newjobpath1_name: '专业通道', newjobpath2: 'b' },
    endpoints: { getUnderSelectCodeInfoByPidList: () => Promise.reject(new Error('refused')) },
  })
  expect(await submit()).toBe(true)
})
