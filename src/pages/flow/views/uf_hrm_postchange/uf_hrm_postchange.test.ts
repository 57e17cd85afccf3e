import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import { officeStaff } from '../shared/staffing'
import form from '.'
import { consent, elsewhere } from './fields'

const application = '8a8acee280885fc801808fca5dc51357'
const superior = '8a8ad0de69fb3c63016a25a751fe700f'
const giving = '8a8ad0205c15b6b8015c43b749a623c0'
const receiving = '8a8ad0205c15b6b8015c43b80e6b393a'
const personnel = '8a8ad0205c15b6b8015c43b8f07f54be'
const headLeader = '8a8ad0205c15b6b8015c43b9264e5b3a'
const closing = '8a8ad0205c15b6b8015c43b9ab746aa1'
const fails = () => Promise.reject(new Error('refused'))
const among = (keys: string[], pattern: RegExp) => keys.filter(key => pattern.test(key)).join(' ')

it.each([
  [closing, { higheridea: consent }, /^higher(date|reason)/, 'higherdate'],
  [closing, {}, /^higher(date|reason)/, 'higherreason'],
  ['8a8ad0de66b3f20a0166f7f224373b2a', {}, /^higher(date|reason)/, 'higherdate'],
  ['8a8ad0de66b3f20a0166f7f224373b2a', { higheridea: consent }, /^higher(date|reason)/, 'higherreason'],
  [closing, { indeptidea: 'no' }, /^indept/, 'indeptidea indeptend indeptreason'],
  [personnel, { indeptidea: 'no' }, /^indept/, 'indeptidea indeptreason'],
  [receiving, { outleadidea: consent }, /^(indept|outlead)/, 'indeptidea?'],
  [receiving, { indeptidea: consent }, /^indept/, 'indeptidea? indeptdate! indeptend!'],
  [superior, { higheridea: 'no' }, /^higher(idea|reason|date)/, 'higheridea? higherreason!'],
  [closing, { outleadidea: consent, hleadidea: 'no' }, /lead/, 'outleaddate'],
  [closing, { outleadidea: 'no', hleadidea: consent }, /lead/, 'hleaddate'],
  [closing, {}, /^(qdz|rwlc|jn)/, 'qdzmxkhs'],
  [closing, { rysxa: officeStaff, jnsfbg: '8a8acee27d74c44c017db1c570b213e3' }, /^(qdz|rwlc|jn)/, 'jnsfbg jnzt jnd rwlcsfjj'],
  ['8a8acee278da037d0178da2e6bc30eff', {}, /^kh/, 'khzsjbg'],
  ['8a8acee278da037d0178da2e6bc30eff', { khzsjbg: '8a8acee278d35eea0178d9761e916961' }, /^kh/, 'khzsjbg khgybg'],
])('shows at %s with %o of %s: %s', async (layout, main, pattern, keys) => {
  const { shown } = await openLayout(form, layout, { main })
  expect(among(shown(), pattern)).toBe(keys)
})

it('shows the salary to the head leader alone, and no opinion where the employee may stand', async () => {
  const opened = await Promise.all(form.layoutids.map(async id => ({ id, keys: (await openLayout(form, id)).shown() })))
  expect(opened.filter(({ keys }) => among(keys, /salary/)).map(({ id }) => id)).toEqual([headLeader])
  const own = opened.filter(({ id }) => /^8a8acee280885fc8|8a8acee278d35eea0178d96c|8a8ad0a039765e14/.test(id))
  expect(own.map(({ keys }) => among(keys, /idea|.reason/))).toEqual(Array(7).fill(''))
})

it.each([
  [superior, 'higheridea', /^higher(date|reason)/, 'higherdate!', 'higherreason!'],
  [giving, 'outdeptidea', /^outdept(date|reason)/, 'outdeptdate!', 'outdeptreason!'],
  [receiving, 'indeptidea', /^indept(date|end|reason)/, 'indeptdate! indeptend!', 'indeptreason!'],
  [headLeader, 'headidea', /^hlead(date|end|reason)/, 'hleaddate! hleadend!', 'hleadreason!'],
])('asks at %s for dates or a reason once %s is chosen', async (layout, opinion, pattern, dates, reason) => {
  const { shown, edit } = await openLayout(form, layout, { main: { [opinion]: '' } })
  expect(among(shown(), pattern)).toBe('')
  await edit({ [opinion]: consent })
  expect(among(shown(), pattern)).toBe(dates)
  await edit({ [opinion]: 'no' })
  expect(among(shown(), pattern)).toBe(reason)
})

const leaving = '对不起,建议转出日期只能选择1号,请修改后再提交,谢谢'
it.each([
  [superior, { higheridea: consent, higherdate: '2024-07-01' }, ''],
  [superior, { higheridea: consent, higherdate: '2024-01-15' }, leaving],
  [superior, { higheridea: 'no', higherdate: '2024-07-15', higherreason: '人手不足' }, ''],
  [giving, { outdeptidea: consent, outdeptdate: '2024-07-10' }, `${leaving}!`],
  ['8a8acee272a3736a0172a6496e9a2745', { higheridea: consent }, `${leaving}!`],
  [receiving, { indeptidea: consent, indeptdate: '2024-07-15', indeptend: '2024-09-30' }, leaving],
  [personnel, { humandate: '2024-07-01' }, ''],
  [personnel, { humanidea: 'no' }, '对不起,建议转岗日期只能选择1号,请修改后再提交,谢谢!'],
])('moves people on the first of a month: %s %o', async (layout, main, refusal) => {
  const { submit, said } = await openLayout(form, layout, { main: { changeman: 'li', ...main } })
  expect([await submit(), said]).toEqual(refusal ? [false, [refusal]] : [true, []])
})

const [company, centre, department] = [
  '402880c0197ea0b301197ea688870003',
  '8a8ad0a038d53d3a0138d53eb75b0005',
  '2c91a0302b19639f012b196ec20e0010',
]
it.each([
  [[company, centre, department, department], '2', true],
  [[company, centre, department], '1', false],
  [[company, centre, centre], '1', true],
  [[company, company, ''], '1', true],
  [[company, company], '0', false],
  [[], '', true],
  [[], '0', false],
])('takes of the path %j unit %j as the department: %s', async (types, newdept, passes) => {
  const unitsOfPost = () => types.map((typeid, n) => ({ id: String(n), typeid, path: [...types.keys()].join('/') }))
  const { submit, said } = await openLayout(form, application, { main: { changeman: 'li', newdept }, lookups: { unitsOfPost } })
  expect([await submit(), said]).toEqual([passes, passes ? [] : ['所选择的部门与岗位对应的部门不一致,请修改后再提交']])
})

it.each(['123/45/12/7', '123,45,12,7,', '|123|45|12|7|', '123_45_12_7', '-123-45-12-7', '99923/45/12/7'])(
  'takes no unit for the department whose id only stands within that of another: %s',
  async path => {
    const types: Record<string, string> = { 1: department, 23: department, 12: centre, 123: company }
    const units = ['1', '7', '12', '23', '45', '123'].map(id => ({ id, path, typeid: types[id] ?? '' }))
    const main = { changeman: 'li', newdept: '12' }
    const { submit } = await openLayout(form, application, { main, lookups: { unitsOfPost: () => units } })
    expect(await submit()).toBe(true)
  },
)

it('asks for the card when the post changes, and for province and city with one place', async () => {
  const regularisations = (region: string) => (region === 'east' ? [{ requestid: 'r' }] : [])
  const { edit, shown } = await openLayout(form, application, { lookups: { regularisations } })
  const asked = () => among(shown(), /^(province|city|glaqjyk)/)
  await edit({ newregion: 'east', newplace: elsewhere })
  expect(asked()).toBe('province! city! glaqjyk?')
  await edit({ newpost: 'seller', newplace: 'shanghai' })
  expect(asked()).toBe('glaqjyk!')
})

it('copies what the employee has only into a request that is not stored yet', async () => {
  const { page, formData } = await openLayout(form, application, {
    main: { newrank: 'P3' },
    lookups: { attributes: () => [{ newrank: 'P2' }] },
  })
  expect(formData.newrank).toBe('P3')
  await Object.assign(page, { requestid: '' }).load()
  expect(formData.newrank).toBe('P2')
})

it.each([
  [() => [{ num: 3 }], '3', ['转岗人员名下有相关项目，请关注是否需进行转移']],
  [() => [{ num: 0 }], '0', []],
  [fails, '7', []],
])('warns of projects and blocks nothing: %#', async (openProjects, count, warnings) => {
  const script = { main: { changeman: 'li', projectname: '7' }, lookups: { openProjects } }
  const { formData, said, submit } = await openLayout(form, '8a8ad0205c15b6b8015c4399826a2a53', script)
  expect([formData.projectname, await submit(), said]).toEqual([count, true, warnings])
})
