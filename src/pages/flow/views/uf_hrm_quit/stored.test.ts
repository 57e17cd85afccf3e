// @vitest-environment node
import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import form from '.'

const backend = makeBackend(form)
afterAll(() => backend.close())
const demo = backend.as('demo')
const layoutid = '8a8ad09440626af601406aecd2d41678'
const { requestid } = backend.sample('uf_hrm_quit', layoutid)

it('delivers a column under its field name, capitals and all', async () => {
  const { data } = await demo.call('getBusinessInfo', { requestid, layoutid })
  expect(data.uf_hrm_quit[0].zcOption).toContain('交还')
})

it('finds the referrer in the staff referrals, else in the newest referred candidate record', async () => {
  const { db } = backend
  const { id, objname } = demo.user
  const referrers = async (staffNumber: string) => {
    const { data } = await demo.call('getTableRecordsBySql', { requestid, queryName: 'referral', params: [staffNumber, id] })
    return data.map(({ ntjr }: { ntjr: string }) => ntjr)
  }
  db.run('update humres set exttextfield17 = ? where id = ?', '', id)
  expect(await referrers('')).toEqual([])

  db.run('update humres set exttextfield17 = ? where id = ?', 'card', id)
  db.insert('uf_tjrjtfs', [{ gh: 'referred', ntjr: '王五' }])
  db.insert('uf_talentinfo', [
    { idcard: 'card', rechannel: '8a8acee26bfdf7f1016bfeb7292a01af', referee: '', reqdate: '2020-01-01' },
    { idcard: 'card', rechannel: '8a8acee26bfdf7f1016bfeb7292a01b0', referee: id, reqdate: '2021-01-01' },
    { idcard: 'card', rechannel: 'job-site', referee: '', reqdate: '2022-01-01' },
  ])
  expect([await referrers('referred'), await referrers('other')]).toEqual([['王五'], [objname]])
})
