import { expect, it } from 'vitest'
import { currentReviewer, defineForm, field } from '..'
import { dropProposals } from './reader'
import { openLayout } from '../testing'

it('shows a reader who and when as they are stored, and keeps what rules work out', async () => {
  const form = defineForm('uf_test', {
    reviewer: field.person('审核人'),
    day: field.date('日期'),
    total: field.money('合计'),
    uf_log: field.table('记录', { handler: field.person('处理人'), time: field.time('时间') }),
  }).workflow('w', '审核', {
    node: {
      defaults: { day: 'currentDate', 'uf_log.time': 'currentTime' },
      doAfterGetData: [
        currentReviewer('reviewer'),
        ({ fill, rows, setRows, userInfo }) => {
          fill({ total: '5' })
          setRows('uf_log', [...rows('uf_log'), { handler: userInfo.id }])
        },
      ],
    },
  })
  const main = { reviewer: 'other', reviewer_name: '李四' }
  const { page, formData } = await openLayout(form, 'node', { main, tables: { uf_log: [{ id: 'earlier', handler: 'me' }] } })
  dropProposals(page)
  expect(formData).toMatchObject({ ...main, day: '', total: '5', uf_log: [{ id: 'earlier', handler: 'me', time: '' }] })
})
