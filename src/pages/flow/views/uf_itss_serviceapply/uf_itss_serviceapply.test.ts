import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { offeredBy, openLayout, silence, valuesOf } from '@/flow/testing'
import { catalogue } from '../shared/serviceCatalogue'
import form from '.'
import { developmentType, dissatisfied, level, serviceType, status } from './options'

const { yes, no } = yesNoLists.standard
const { development, numbered, numberedAndApproved, approved } = serviceType
const { first, second } = developmentType
const entry = { servicearea: 'systems', servicebelong: 'sap', servicemodule: 'sales' }

/** Opens the layout whose id ends so. */
const open = (ending: string, main: object = {}, script: Parameters<typeof openLayout>[2] = {}) =>
  openLayout(
    form,
    form.layoutids.find(id => id.endsWith(ending))!,
    { main: { ...entry, ...main }, ...script },
  )
/** What stands between the fields that every node has. */
const own = (shown: string[]) => shown.slice(shown.indexOf('approvallevel') + 1, shown.indexOf('servicestatu')).join(' ')

const plan = 'iswb! xqnyd yjstartdate! yjenddate!'
const processes = 'coreprocess? iscoreprocess iscompany'
it.each([
  ['70e6', { servicetype: numberedAndApproved }, 'isapproval!'],
  ['70e6', { servicetype: approved }, ''],
  ['3b07', { satisfydegree: dissatisfied[2] }, 'satisfydegree? reason?'],
  ['3b07', { satisfydegree: 'satisfied', servicetype: numberedAndApproved }, 'isapproval! satisfydegree?'],
  ['7385', { servicetype: numberedAndApproved, developtype: first }, 'lcbh! isapproval'],
  ['7385', { servicetype: development, developtype: second }, 'developtype suppliercode'],
  [
    '7385',
    { servicetype: development, developtype: first },
    'developtype suppliercode iswb xqnyd yjstartdate yjenddate ywcsfile! userfile arrivetestdate',
  ],
  ['7c2e', {}, 'ismodule? priority! problemeva!'],
  ['7c2e', { ismodule: no }, 'ismodule? priority? problemeva?'],
  ['07d5', { servicetype: approved }, 'isapproval! ywlb!'],
  ['07d5', { servicetype: development }, 'developtype!'],
  ['07d5', { servicetype: development, developtype: second }, 'developtype! developtypedel2!'],
  ['00f6', { servicetype: approved, ismodule: no }, 'ismodule? priority? problemeva?'],
  ['00f6', { servicetype: numberedAndApproved }, 'ismodule? priority! problemeva! isapproval! ywlb!'],
  ['012f', { servicetype: development, developtype: second }, 'developtype! developtypedel'],
  ['0a26', { developtype: first, iswb: no }, `developtype developtypedel ${plan} zddevelop!`],
  ['0a26', { developtype: second, servicetype: numbered }, 'lcbh! developtype developtypedel2'],
  ['24bf', { developtype: first, servicetype: numberedAndApproved }, `lcbh! isapproval! developtype ${plan}`],
  ['2442', { developtype: first }, `developtype ${plan} ywcsfile userfile`],
  ['2442', { developtype: second }, 'developtype'],
  ['09d7', { isyth: yes, iscode: no }, `developtype isyth? ythfile! iscode? filepublic? ${processes}`],
  ['09d7', { iscode: yes }, `developtype isyth? ythfile? iscode? filepublic! ${processes}`],
  ['3076', { servicetype: numbered, developtype: first }, ''],
])('shows and requires at …%s with %o', async (layout, main, keys) => {
  expect(own((await open(layout, main)).shown())).toBe(keys)
})

it('requires the details of a development only while it is one, and leaves them in sight', async () => {
  const lookups = { approvalLevel: () => [{ id: 'level' }] }
  const { edit, shown } = await open('07d5', { servicetype: development, developtype: first }, { lookups })
  expect(shown()).toEqual(expect.arrayContaining(['servicetypedetail!', 'developtypedel!']))
  await edit({ servicetype: numbered })
  expect([own(shown()), shown().includes('servicetypedetail?')]).toEqual(['developtypedel?', true])
})

it.each([
  ['703f', level.afterApproval, [], status.working],
  ['703f', level.afterAcceptance, [], status.approving],
  ['70e6', '', [], status.working],
  ['7385', '', ['resolvetime', 'arrivetestdate'], status.resolved],
  ['07d5', level.afterAcceptance, ['accepttime'], status.working],
  ['012f', level.afterApproval, ['accepttime'], status.accepted],
  ['0a26', '', ['accepttime', 'arrivezxdate'], status.approving],
  ['24bf', '', ['arrivezxdate'], status.working],
  ['01cc', '', ['arriveywzxdate'], status.working],
  ['2442', '', ['resolvetime'], status.working],
  ['09d7', '', ['resolvetime'], status.resolved],
])('saves times and status at …%s, level "%s"', async (layout, approvallevel, times, servicestatu) => {
  const { submit, saved } = await open(layout, { approvallevel, accepttime: 'earlier' })
  await submit()
  const stamps = times.map(key => [key, expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/)])
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', servicestatu, ...Object.fromEntries(stamps) }])
})

const person = (...chosen: string[]) => (chosen.join('') ? [{ id: chosen.join('/'), objname: '李四' }] : [])
const assigned = { dealman: 'stored', acceptman: 'stored' }
it.each([
  ['fills an empty handler', '07d5', {}, {}, person, 'systems/sap/sales'],
  ['leaves a stored one', '07d5', assigned, {}, person, 'stored'],
  ['follows the area', '00f6', assigned, { servicearea: 'network' }, person, 'network/sap/sales'],
  ['follows the module', '07d5', assigned, { servicemodule: 'stock' }, person, 'systems/sap/stock'],
  ['adds nobody to a stored one', '07d5', { dealman: 'stored' }, {}, person, 'stored', ''],
  ['waits for a whole entry', '07d5', assigned, { servicemodule: '' }, person, ''],
  ['chooses none of several', '07d5', assigned, { servicemodule: 'stock' }, () => [...person('a'), ...person('b')], ''],
  ['does not count at other nodes', '012f', assigned, { servicemodule: 'stock' }, person, 'stored'],
])('the deployment %s', async (_, layout, main, change, handler, dealman, acceptman = dealman) => {
  const { edit, formData, shown } = await open(layout, main, { lookups: { handler } })
  await edit(change)
  expect([formData.dealman, formData.acceptman]).toEqual([dealman, acceptman])
  // Where nobody is found for another choice, the approver names him.
  expect(shown().includes('dealman!')).toBe(!dealman)
})

it.each([
  ['handler', { servicemodule: 'stock' }, 'dealman'],
  ['approvalLevel', { servicetype: numbered }, 'approvallevel'],
])('no %s of an earlier choice stays while the server does not answer, and nothing is submitted', async (lookup, change, key) => {
  let failure: Error | undefined
  const answer = (...chosen: string[]) => (failure ? Promise.reject(failure) : person(...chosen))
  const main = { ...assigned, approvallevel: 'stored', servicetype: approved, isapproval: yes, ywlb: 'sales' }
  const { edit, formData, submit } = await open('07d5', main, { lookups: { [lookup]: answer } })
  for (failure of [new Error('refused'), silence]) {
    await edit(change)
    expect([formData[key], await submit()]).toEqual(['', false])
  }
  failure = undefined
  await submit()
  expect(formData[key]).not.toBe('')
})

it('takes the handler of the latest choice, whichever answer comes last', async () => {
  let answer!: (rows: object[]) => void
  const late = new Promise(resolve => (answer = resolve))
  const handler = (...chosen: string[]) => (chosen.join() === 'network,sap,sales' ? late : person(...chosen))
  const { edit, formData } = await open('07d5', assigned, { lookups: { handler } })
  const earlier = edit({ servicearea: 'network' })
  await edit({ servicemodule: 'stock' })
  answer(person('late'))
  await earlier
  expect(formData.dealman).toBe('network/sap/stock')
})

it.each([
  ['07d5', { servicearea: 'network' }, ['network/1', 'sap/1', 'sales']],
  ['07d5', { servicebelong: 'mail' }, ['systems/1', 'mail/1', '']],
  ['012f', { servicebelong: 'mail' }, ['systems/1', 'mail/1', '']],
  ['012f', { servicebelong: '' }, ['systems/1', 'sap/1', 'sales']],
])('follows the catalogue at …%s after %o', async (layout, change, expected) => {
  const getUnderSelectCodeInfoByPidList = ({ typeidAndPidList: [{ pid }] }: any) => ({ [pid]: [{ id: `${pid}/1` }] })
  const getBusinessSelectCodeInfo = () => ({ [catalogue]: [{ id: 'systems' }, { id: 'sap', pid: 'systems' }] })
  const { edit, formData, page } = await open(layout, {}, { endpoints: { getUnderSelectCodeInfoByPidList, getBusinessSelectCodeInfo } })
  await edit(change)
  const offered = ['servicebelong', 'servicemodule'].map(key => page.sheet.item(key).list![0]!.id)
  expect([...offered, formData.servicemodule]).toEqual(expected)
  expect(offeredBy(page.sheet.item('servicearea'))).toEqual([{ id: 'systems' }])
})

it.each(['07d5', '012f'])('offers no areas as belongings or modules at …%s', async layout => {
  const endpoints = { getBusinessSelectCodeInfo: () => ({ [catalogue]: [{ id: 'systems' }] }) }
  const { sheet } = (await open(layout, { servicearea: '', servicebelong: '' }, { endpoints })).page
  expect(Object.keys(entry).map(key => sheet.item(key).list)).toEqual([[{ id: 'systems' }], [], []])
})

it('keeps the type of service closed where its approval level would not follow', async () => {
  expect((await open('012f', { servicetype: development })).shown()).toEqual(expect.arrayContaining(['servicetype', 'servicetypedetail!']))
})

it('takes the approval level from the chosen type of service', async () => {
  const { edit, formData } = await open('07d5', { servicetype: numbered, approvallevel: 'stored' }, { lookups: { approvalLevel: person } })
  const levels = [formData.approvallevel]
  for (const servicetype of [approved, '']) {
    await edit({ servicetype })
    levels.push(formData.approvallevel)
  }
  expect(levels).toEqual(['stored', approved, ''])
})

it.each([
  [[{ iscompany: yes }, { iscompany: no, iscoreprocess: no }], yes, no],
  [[{}, { iscoreprocess: yes }], no, yes],
  [[], '', ''],
])('derives the flags of the processes %j', async (found, iscompany, iscoreprocess) => {
  const coreProcesses = (ids: string[]) => (ids.length === 2 ? found : [])
  const { edit, formData } = await open('09d7', { iscompany: 'stored', iscoreprocess: 'stored' }, { lookups: { coreProcesses } })
  await edit({ coreprocess: 'a,b' })
  expect(formData).toMatchObject({ iscompany, iscoreprocess })
})

it('names the developer of the module for what is not given to a supplier', async () => {
  const developer = (...chosen: string[]) => [{ zddevelop: chosen.join('/') }]
  const { edit, formData } = await open('0a26', { iswb: no, zddevelop: 'stored' }, { lookups: { developer } })
  const developers = [formData.zddevelop]
  for (const iswb of [yes, no]) {
    await edit({ iswb })
    developers.push(formData.zddevelop)
  }
  expect(developers).toEqual(['stored', '', 'systems/sap/sales'])
})
