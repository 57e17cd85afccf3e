import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'
import { departments, labelNotFeasible, needsRemark, notFeasible } from '../shared/packagingReview'
import { origins } from './fields'

const { trade, legal, research, technical, secondTechnical, quality } = departments
const reading = '8a8ad0944c016be2014c2679a9985582'
const safetyMark = '8a8acee27f53b720017f6392924736df'
const open = (layout: string, main: object) => openLayout(form, layout, { main: { productname: '底漆', ...main } })
/** One field of each group. */
const watched = ['flonum', 'flonumbro', 'econtrol', 'zqbsh', 'legalrisk', 'yfbyj', 'Techparameter', 'barcode', 'storey']

it.each([
  [reading, [], '', []],
  [reading, [trade, legal], origins.numbered, ['flonum', 'econtrol', 'legalrisk']],
  [reading, [technical, research], origins.chosen, ['flonumbro', 'yfbyj', 'Techparameter']],
  [reading, [technical, secondTechnical, quality], 'other', ['barcode', 'storey']],
  [safetyMark, [], '', ['econtrol', 'zqbsh', 'legalrisk', 'yfbyj', 'Techparameter', 'barcode']],
  [safetyMark, [legal], origins.chosen, ['flonumbro', 'legalrisk', 'yfbyj', 'Techparameter']],
  [safetyMark, [technical, secondTechnical, quality], '', ['barcode']],
])('shows the groups of the chosen departments: %s %j', async (layout, chosen, lclx, keys) => {
  const { shown } = await open(layout, { hqbmxz: chosen.join(), lclx })
  expect(shown().filter(key => watched.includes(key))).toEqual(keys)
})

it.each([
  ['8a8ad0944ca72d40014cb1e679b96c39', 'econtrol'],
  ['8a8ad0944cca5e8c014cd00529646a2f', 'zqbsh'],
  ['8a8ad0944ca72d40014cb1e7c93b6c87', 'legalrisk'],
  ['8a8ad0944ca72d40014cb1eca5016cd5', 'safetyinstructi'],
  ['8a8ad0944ca72d40014cb1f1051f6d23', 'factoryname'],
  ['8a8ad0944ca72d40014cb1f42f2e6d72', 'cpqhb'],
  ['8a8ad0944ca72d40014cb1f4a4eb6dc0', 'zxzj'],
])('%s lets its reviewer judge %s, and refuses his verdict alone', async (layout, verdict) => {
  const { shown, edit, submit, said } = await open(layout, { yfbyj: notFeasible })
  expect(shown()).toContain(`${verdict}?`)
  await edit({ [verdict]: notFeasible })
  expect([await submit(), said]).toEqual([false, ['不可行，请退回发起人！']])
  await edit({ [verdict]: '' })
  expect(await submit()).toBe(true)
})

it.each([
  ['8a8acee27393b36401739467bab426af', { storey: notFeasible }, ['不可行，请退回发起人！']],
  ['8a8acee27393b36401739467bab426af', { selpoint: notFeasible }, ['不可行，请退回发起人！']],
  [safetyMark, { securityidentity: `other,${labelNotFeasible}` }, ['不可行,退回发起人!']],
  [safetyMark, { securityidentity: notFeasible }, []],
])('checks stored verdicts, also of departments that were not chosen: %s %j', async (layout, main, refusals) => {
  const { submit, said } = await open(layout, main)
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})

it.each([
  ['8a8ad0944ca72d40014cb1e679b96c39', 'econtrol', 'zywqt'],
  ['8a8ad0944cca5e8c014cd00529646a2f', 'zqbsh', 'qtzqb'],
  ['8a8ad0944ca72d40014cb1e7c93b6c87', 'legalrisk', 'flfxqt'],
])('%s asks for a remark while %s needs one', async (layout, verdict, remark) => {
  const { shown, edit } = await open(layout, { [verdict]: needsRemark })
  expect(shown()).toContain(`${remark}!`)
  await edit({ [verdict]: notFeasible })
  expect(shown()).toContain(`${remark}?`)
})
