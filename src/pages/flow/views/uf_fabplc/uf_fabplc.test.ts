import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'
import { budgeted, centresWithLeader, levels } from './ids'

const [byLevel, byCategory] = ['8a8acee282c415ac0182c4db4da41d46', '8a8acee2828c420201828faed56d0e8b']
const centre = centresWithLeader[2]!
const stored = { famc: '促销', fangandengji: 'low', fabplb: 'price', reqdept: 'sales', jcleader: 'stored', higherlevel: '60' }

/** The leader of a unit is named after the way in which he was found. */
const found = (way: string, units: string[]) => (unit: string, category?: string) => {
  if (unit === 'refusing' && !way.includes('parent')) throw new Error('refused')
  return units.includes(unit) ? [{ jcleader: [way, unit, category].filter(Boolean).join(' '), jcleader_name: '领导' }] : []
}
const lookups = {
  leader: found('of', [centre, 'sales']),
  leaderForCategory: found('for', [centre, 'sales']),
  leaderOfParent: found('parent of', ['team', 'refusing']),
  leaderOfAnyParent: found('any parent of', ['team']),
  higherLevelM: () => '80',
}
const open = (layoutid: string, main: object = {}) => openLayout(form, layoutid, { main: { ...stored, ...main }, lookups })

it.each([
  [byLevel, levels.withoutLeader, { sszx: centre }, ''],
  [byLevel, levels.byCentre, { sszx: centre }, `of ${centre}`],
  [byLevel, levels.byCentre, { sszx: centresWithLeader[0] }, ''],
  [byLevel, levels.byCentre, { sszx: 'other' }, 'of sales'],
  [byLevel, 'high', { sszx: centre }, 'of sales'],
  [byLevel, 'high', { reqdept: 'team' }, 'parent of team'],
  [byLevel, 'high', { reqdept: 'refusing' }, ''],
  [byLevel, 'high', { reqdept: 'unknown' }, ''],
  [byCategory, levels.byCentre, { sszx: centre }, `for ${centre} price`],
  [byCategory, 'high', {}, 'for sales price'],
  [byCategory, 'high', { reqdept: 'team' }, 'any parent of team'],
])('finds the leader at %s for the level %s and %j', async (layoutid, fangandengji, main, jcleader) => {
  const { edit, formData } = await open(layoutid, main)
  expect(formData.jcleader).toBe('stored')
  await edit({ fangandengji })
  expect(formData.jcleader).toBe(jcleader)
})

it.each([
  ['unknown', 'jcleader!'],
  ['refusing', 'jcleader'],
])('no plan goes on without its leader: department %s', async (reqdept, shownAs) => {
  const { edit, shown, submit, saved } = await open(byLevel, { reqdept })
  await edit({ fangandengji: 'high' })
  expect([shown().find(key => key.startsWith('jcleader')), await submit(), saved]).toEqual([shownAs, false, []])
  await edit({ fangandengji: levels.withoutLeader })
  expect([shown().includes('jcleader'), await submit()]).toEqual([true, true])
})

it('names a missing leader on opening, and another for another category', async () => {
  const { edit, formData, said } = await open(byCategory, { jcleader: '' })
  expect(formData).toMatchObject({ jcleader: 'for sales price', curauditor: 'me', higherlevel: '80' })
  expect(said).toEqual(['请确认方案等级、会签人和内容是否正确,如果有误请修改或退回.'])
  await edit({ fabplb: 'fair' })
  expect(formData.jcleader).toBe('for sales fair')
})

it.each([byCategory, '8a8acee280274bb80180f43280891490'])('opens what is to be confirmed: %s', async layoutid => {
  const { shown } = await open(layoutid, { fanr: '买赠活动', hqr: 'her' })
  expect(shown()).toEqual(expect.arrayContaining(['fangandengji?', 'hqr?', 'fanr?']))
})

it('wants an amount only of a plan with a budget', async () => {
  const { edit, shown, submit } = await open(byLevel, { bpfax: budgeted[1] })
  expect([shown().includes('ysje!'), await submit()]).toEqual([true, false])
  await edit({ bpfax: 'free' })
  expect([shown().some(key => key.startsWith('ysje')), await submit()]).toEqual([false, true])
})
