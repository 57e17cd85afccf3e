import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'
import { copyTexts } from '../shared/packagingCopy'
import { departments, labelNotFeasible, notFeasible } from '../shared/packagingReview'

const { trade, securities, research, technical, secondTechnical, quality } = departments
const legalNode = '8a8ad0944b573a24014be8aa27f04784'
const qualityNode = '8a8ad0944b573a24014be8aa223446c6'
const open = (layout: string, main: object) => openLayout(form, layout, { main: { productname: '底漆', ...main } })

it.each([
  ['', []],
  ['8a8ad0944ae6957f014b0b54b9677747', ['cmiscella']],
  ['8a8ad0944ae6957f014b0b54b967773b,8a8ad0944ae6957f014b0b54b9677740', ['cproductito', 'eproductito', 'construse', 'eonstruse']],
])('shows the texts that change: %s', async (sebzwa, keys) => {
  const { shown } = await open(legalNode, { sebzwa })
  expect(shown().filter(key => key in copyTexts)).toEqual(keys)
})

it.each([
  [[], ['yfbyj']],
  [[trade, technical], ['tracontrol']],
  [[technical, secondTechnical], ['techpara']],
  [
    [securities, research, quality],
    ['qtzqb', 'yfbyj', 'prnam'],
  ],
])('shows the groups of the chosen departments: %j', async (chosen, keys) => {
  const { shown } = await open(legalNode, { hqbm: chosen.join() })
  expect(shown().filter(key => ['tracontrol', 'qtzqb', 'yfbyj', 'techpara', 'prnam'].includes(key))).toEqual(keys)
})

it.each([
  [legalNode, 'legalrisk', notFeasible, false],
  [legalNode, 'legalrisk', '', true],
  ['8a8ad0944cca5e8c014ccb6e82063cc8', 'qtzqb', notFeasible, false],
  ['8a8ad0944de79247014deabe8e461a85', 'yfbyj', `other,${notFeasible}`, false],
  [qualityNode, 'packmaterial', labelNotFeasible, false],
  [qualityNode, 'packmaterial', notFeasible, true],
])('%s lets its reviewer judge %s: %s', async (layout, key, verdict, passes) => {
  const { shown, edit, submit, said } = await open(layout, { hqbm: trade, tracontrol: notFeasible })
  expect(shown()).toContain(`${key}?`)
  await edit({ [key]: verdict })
  expect([await submit(), said]).toEqual([passes, passes ? [] : ['不可行，请退回发起人!']])
})
