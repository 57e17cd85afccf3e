import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import { areaProject } from '../shared/research'
import form from '.'
import { hasCompetitor, ledByHeadquarters, simpleProject } from './fields'

const open = (layout: string, main: object, script: Parameters<typeof openLayout>[2] = {}) => openLayout(form, layout, { main, ...script })
const among = (keys: string[], pattern: RegExp) => keys.filter(key => pattern.test(key))

it.each([
  ['8a8ad0944d22ca9f014d2360a5325845', 4, ['competindex'], ['yfgcs']],
  ['8a8ad0944d22ca9f014d26d009197c19', 5, [], ['yfgcs']],
  ['8a8ad0944e3db7f6014e3f87ad714e15', 5, [], []],
])('%s shows the competitors only where some are declared', async (layout, columns, indicators, reports) => {
  const declared = await open(layout, { competpro: hasCompetitor })
  expect(declared.shown('uf_newproduct_inform')).toHaveLength(columns)
  expect([...declared.shown(), ...declared.shown('uf_newprod_indicato')]).toEqual(expect.arrayContaining(['yfgcs', 'competindex']))
  const { shown } = await open(layout, {})
  expect(shown('uf_newproduct_inform')).toEqual([])
  expect([among(shown('uf_newprod_indicato'), /^compet/), among(shown(), /^yfgcs/)]).toEqual([indicators, reports])
})

it.each([
  ['8a8ad0944e3db7f6014e3f8887e34ee1', '', ['cpjl', 'cpjlbm', 'cpjlbm2', 'yfgcs']],
  ['8a8ad0944e3db7f6014e3f8887e34ee1', simpleProject, ['cpjlbm2']],
  ['8a8ad0944e3db7f6014e3f87ad714e15', simpleProject, []],
])('%s leaves out what a simple project lacks: %s', async (layout, projectpe, keys) => {
  expect(among((await open(layout, { projectpe })).shown(), /^(cpjl|yfgcs)/)).toEqual(keys)
})

it.each([
  [ledByHeadquarters[2], 'zbzrgcs!'],
  ['', 'zbzrgcs?'],
])('asks for an engineer of headquarters by the kind of project: %s', async (lxtype, key) => {
  expect((await open('8a8acee2786c03ee01787bd268956e22', { lxtype })).shown()).toContain(key)
})

it('keeps the grounds, locked, after a save that was refused', async () => {
  const endpoints = { saveLayoutBusinessInfo: () => Promise.reject(new Error('refused')) }
  const { edit, submit, shown, formData } = await open('8a8ad0944e3db7f6014e3f87d57b4e48', {}, { endpoints })
  await edit({ projectbase1: '调研' })
  expect([await submit(), among(shown(), /^projectbase1/), formData.projectbase1]).toEqual([false, ['projectbase1'], '调研'])
})

it.each([
  ['8a8ad0944d22ca9f014d26cef2e67b9f', areaProject, ['engineerarea']],
  ['8a8ad0944d22ca9f014d26cef2e67b9f', '', ['engineercompany', 'zrflag']],
])('%s shows the engineers of the flag %s', async (layout, areaflag, keys) => {
  const { shown } = await open(layout, { areaflag })
  expect(among(shown(), /^(engineerarea|engineercompany|zrflag)/)).toEqual(keys)
})
