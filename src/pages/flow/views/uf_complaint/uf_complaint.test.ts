import { describe, expect, it } from 'vitest'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import { lists, projectDivisions } from '../shared/ids'
import form from '.'
import { changeTypes, exchanged, furnitureDivision, ownFault, restrictedUnit, supplierToBlame, types, withChecklist } from './ids'

const general = '8a8ad094581fd5b401584d692495426c'
const intake = '8a8ad094581fd5b401584d65700941d2'
const settling = '8a8ad094581fd5b401585260806b6d26'
const required = (shown: string[]) => shown.filter(key => key.endsWith('!'))
const refused = () => Promise.reject(new Error('refused'))
const unanswered = () => Promise.reject(silence)

it('shows the group of the chosen type alone, and keeps what a hidden group holds', async () => {
  const { shown, edit, submit, saved } = await openLayout(form, general, { main: { chsybdealer: 'li' } })
  const groups = () => [...new Set(shown().flatMap(key => /^(zl|wl|ch|dj|wg|fw|qt|isok|uf_\w+)/.exec(key)?.[0] ?? []))].join()
  expect(groups()).toBe('zl,uf_qualitycomp_sub,wl,ch,uf_fleeingcomp_sub,dj,wg,fw,qt,isok')
  await edit({ chbyshi: 'suzhou' })
  const seen = []
  for (const complainttype of Object.values(types)) {
    await edit({ complainttype })
    seen.push(groups())
  }
  expect(seen).toEqual(['zl,uf_qualitycomp_sub', 'wl', 'ch,uf_fleeingcomp_sub', 'dj', 'wg', 'fw', 'qt,isok'])
  await submit()
  expect(saved[0]!.map(valuesOf)).toEqual([{ id: 'main', complainttype: types.other, chbyshi: 'suzhou' }])
})

it.each([[{ chsybdealer: 'li' }], [{ chsybdealers: 'li' }], [{ chsybdealer: '', chsybdealers: 'li' }]])(
  "shows the division's handler once, however the table spells him: %o",
  async main => {
    const { page, formData, submit, saved } = await openLayout(form, general, { main })
    const handlers = page.sheet.items.filter(({ label, isHidden }) => label === '事业部处理人' && !isHidden)
    expect([handlers.map(({ key }) => formData[key]), await submit(), saved]).toEqual([['li'], true, []])
  },
)

it('drops the suffix of the labels where the confirming staff is chosen, but for the responsible person', async () => {
  const { page } = await openLayout(form, '8a8ad09560fd2e9b01622261db0621f7')
  expect(page.sheet.items.flatMap(({ isHidden, label }) => (isHidden ? [] : label)).join(' ')).toBe(
    '客诉类别 流程单号 客服确认人员 申请人 申请日期 类别选择 投诉人联系电话 所属部门 客户报货名称 订单号 涉及物流费用索赔 责任部门 责任人wl 投诉内容 附件',
  )
})

describe('a quality complaint', () => {
  it('asks for the furniture maker or the site by the division, also after they were hidden', async () => {
    const { shown, edit } = await openLayout(form, '8a8ad094581fd5b40158959688d30e00')
    const places = () => shown().filter(key => /^(sfdc|zlproject|zlfurniture)/.test(key))
    expect(places()).toEqual([])
    for (const zlquestiondept of projectDivisions) {
      await edit({ zlquestiondept: furnitureDivision })
      expect(places()).toEqual(['zlfurniture', 'zlfurnitureadds'])
      await edit({ zlquestiondept })
      expect(places()).toEqual(['zlproject', 'zlprojectadds', 'sfdc!'])
    }
  })

  it.each([
    ['8a8ad020582cd89d015852abd786384f', 'zlisexchange', exchanged, ['zlreparation!']],
    ['8a8ad0de582cd17801586199c85d63a8', 'zlisexchange', exchanged, ['zlchangetype!', 'zlreparation!']],
    ['8a8ad0de582cd1780158617c2de15aa2', 'blame', supplierToBlame, ['gysbm!', 'costs!']],
    ['8a8ad0de582cd1780158617c2de15aa2', 'zlquestionreason', ownFault, ['zldutydept!']],
    [settling, 'zlchangetype', changeTypes.goods[1], ['thhmoney!']],
    [settling, 'zlchangetype', changeTypes.both[1], ['zlreparation!', 'thhmoney!']],
    [settling, 'zlchangetype', changeTypes.damages[0], ['zlreparation!']],
  ])('at %s requires more while %s is %s, which can be chosen', async (layoutid, key, option, keys) => {
    const lists = [[exchanged], [supplierToBlame], [ownFault], Object.values(changeTypes).flat()]
    const optionsBeside = (options: string[]) =>
      options.flatMap(known => lists.find(ids => ids.includes(known))!.map(id => ({ known, id, objname: '' })))
    const { page, shown, edit } = await openLayout(form, layoutid, { main: { [key]: option }, lookups: { optionsBeside } })
    expect(page.sheet.item(key).list!.map(({ id }) => id)).toContain(option)
    expect(required(shown())).toEqual(keys)
    await edit({ [key]: '' })
    expect(required(shown())).toEqual([])
  })

  it.each([intake, settling])('has its checklist at %s for one kind of fault only', async layoutid => {
    const count = async (cpzllx: string) =>
      (await openLayout(form, layoutid, { main: { cpzllx } })).shown().filter(key => /^(choice|problemstate|fujian)/.test(key)).length
    expect([await count(withChecklist), await count('other'), await count('')]).toEqual([21, 0, 0])
  })
})

describe('the history', () => {
  it('is hidden from the restricted unit at all nodes but one', async () => {
    const seeing = []
    for (const layoutid of form.layoutids) {
      const { page } = await openLayout(form, layoutid, { userInfo: { orgid: restrictedUnit }, lookups: { restrictedPerson: () => 'me' } })
      if (page.showsHistory) seeing.push(layoutid)
    }
    expect(seeing).toEqual(['8a8ad020582cd89d0158681208b30594'])
    expect((await openLayout(form, general)).page.historyHidden).toBe(false)
  })

  it.each([
    ['a member by the server', intake, 'org', () => 'me', true, { forward: false }],
    ['a member by the server, who may forward here', settling, 'org', () => 'me', true, {}],
    ['a member by the phone only', intake, restrictedUnit, () => '', false, {}],
    ['a member by the phone, and a refusal', intake, restrictedUnit, refused, true, {}],
    ['anybody else, and no answer', settling, 'org', unanswered, false, {}],
  ])('follows the server where it is asked: %s', async (_, layoutid, orgid, restrictedPerson, hidden, buttons) => {
    const { page, submit } = await openLayout(form, layoutid, { userInfo: { orgid }, lookups: { restrictedPerson } })
    expect([page.historyHidden, page.buttons, await submit()]).toEqual([hidden, buttons, true])
  })
})

it.each([general, intake])('offers the places of the province at %s, and keeps the chosen ones', async layoutid => {
  const { page, edit, formData } = await openLayout(form, layoutid, {
    main: { chbysheng: 'north', chbyshi: 'old' },
    endpoints: { getUnderSelectCodeInfoByPidList: ({ typeidAndPidList: [{ pid }] }) => ({ [pid]: [{ id: `in-${pid}`, objname: '' }] }) },
  })
  const offered = () => ['chbyshi', 'chbyxian'].map(key => page.sheet.item(key).list![0]!.id)
  expect(offered()).toEqual(['in-north', 'in-north'])
  await edit({ chbysheng: 'south' })
  await edit({ chbysheng: '' })
  expect([offered(), formData.chbyshi]).toEqual([['in-south', 'in-south'], 'old'])
})

it('offers no province as a city or county while none is chosen', async () => {
  const { page } = await openLayout(form, general, {
    endpoints: { getBusinessSelectCodeInfo: () => ({ [lists.regions]: [{ id: 'north', objname: '' }] }) },
  })
  expect(['chbysheng', 'chbyshi', 'chbyxian'].map(key => page.sheet.item(key).list!.length)).toEqual([1, 0, 0])
})
