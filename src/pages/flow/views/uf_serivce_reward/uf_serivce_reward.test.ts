import { expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout, silence } from '@/flow/testing'
import form, { rewards } from '.'
import { openSample } from '../standIn.server'

const main = { project: 'school', project_name: '东湖学校', rewardtype: rewards.service, productamount: '100', amount: '8' }
const orderTotal = (project: string) => [{ totalamount: project === 'school' ? 250 : 0 }]
const failures = [() => Promise.reject(new Error('refused')), () => Promise.reject(silence)]

it("takes the total of the project's orders, at opening and for another project", async () => {
  const { formData, edit } = await openLayout(form, 'reward', { main, lookups: { orderTotal } })
  expect(formData.productamount).toBe('250')
  await edit({ project: 'park' })
  expect(formData.productamount).toBe('0')
})

it('keeps the stored total when none comes, but does not save it for another project', async () => {
  for (const orderTotal of failures) {
    const unchanged = await openLayout(form, 'reward', { main, lookups: { orderTotal } })
    expect([unchanged.formData.productamount, await unchanged.submit()]).toEqual(['100', true])
    const changed = await openLayout(form, 'reward', { main, lookups: { orderTotal } })
    await changed.edit({ project: 'park' })
    expect([await changed.submit(), changed.saved]).toEqual([false, []])
  }
})

it.each([
  [rewards.service, '该关联工程项目已申请过项目技术服务奖,请勿重复提交!'],
  [rewards.sampling, '该关联工程项目已申请过样板现场打样服务奖,请勿重复提交!'],
  ['other', '该关联工程项目已申请过,请勿重复提交!'],
])('refuses a second reward %s and asks for another project', async (rewardtype, message) => {
  const sameRewards = (project: string, type: string) => (project === 'school' && type === rewardtype ? [{ id: 'earlier' }] : [])
  const { formData, submit, said, saved } = await openLayout(form, 'reward', {
    main: { ...main, rewardtype },
    lookups: { orderTotal, sameRewards },
  })
  expect([await submit(), await submit(), said, saved]).toEqual([false, false, [message, '请选择关联工程项目'], []])
  expect(formData).toMatchObject({ project: '', project_name: '', productamount: '' })
})

it('stops when it cannot tell whether the reward was given', async () => {
  for (const sameRewards of failures) {
    const { formData, submit, saved } = await openLayout(form, 'reward', { main, lookups: { orderTotal, sameRewards } })
    expect([await submit(), saved, formData.project]).toEqual([false, [], 'school'])
  }
})

it('passes on a request that came without a project', async () => {
  const { submit } = await openLayout(form, 'reward', {
    main: { rewardtype: rewards.service, amount: '8' },
    lookups: { sameRewards: () => [{ id: 'other' }] },
  })
  expect(await submit()).toBe(true)
})

it.each([
  ['as they stand', 'select 1', '30', false],
  ['deleted', "update requestbase set isdelete = 1 where id in ('school-reward', 'reward-flats-order-0')", '20', true],
  ['orders at another node', "update uf_order set currentnode = 'draft'", '0', false],
  [
    'a reward of the other type',
    `update uf_serivce_reward set rewardtype = '${rewards.sampling}' where requestid = 'school-reward'`,
    '30',
    true,
  ],
])("counts the project's other requests: %s", async (_, change, total, passes) => {
  const backend = makeBackend(form)
  onTestFinished(() => backend.close())
  const { db } = backend
  const { requestid } = backend.sample(form.table, 'reward')
  db.run(
    `update uf_serivce_reward set project = 'reward-flats', rewardtype = '${rewards.service}' where requestid in ('${requestid}', 'school-reward')`,
  )
  db.run(`delete from uf_serivce_reward where requestid not in ('${requestid}', 'school-reward')`)
  db.run("update uf_order set productamount = iif(requestid like '%-0', 10, 20)")
  db.run(change)
  const { page } = await openSample(backend, { table: form.table, layoutid: 'reward' }, (_, call) => call())
  expect([page.sheet.formData.productamount, await page.submission.submit('同意')]).toEqual([total, passes])
})
