import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const visit = (length: number) => ({ id: `visit-${length}`, bfnr: '访'.repeat(length) })

it.each([
  ['8a8acee27138b72f017139f917380982', 'sqjlpf1', '行业TOP5大客户(省区经理评分)'],
  ['8a8acee27138b72f017139f917380988', 'fbzgpf3', '团队运营(城市经理)'],
  ['8a8acee27138b72f017139f917380987', 'fbzgpf3', '恒澜达客户合作装企数量(城市经理)'],
  ['8a8acee27c177fb4017c1c7d98b31ad1', 'qdbpf5', '客户配套服务(渠道部评分)'],
  ['', 'zsljpf1', '行业TOP3大客户(招商经理评分)'],
])('names the criteria of product line %s', async (jxcpxl, column, label) => {
  const { page } = await openLayout(form, '8a8acee27f53b720017f6db029067017', { main: { jxcpxl } })
  expect(page.sheet.item(`uf_levelassess.${column}`).label).toBe(label)
})

it.each([
  ['8a8acee27f53b720017f6dad84cd6fb2', 'uf_customerassess_fbzg3', '分部主管'],
  ['8a8acee27f53b720017f6db266be70e0', 'uf_customerassess_sqjl3', '省区经理'],
  ['8a8acee27f53b720017f6db383b67145', 'uf_customerassess_dqzj3', '大区总监'],
  ['8a8acee27f53b720017f6db51266720f', 'uf_customerassess_syb3', '事业部'],
])('%s refuses the first brief visit in %s, and passes without any', async (layout, table, level) => {
  const brief = await openLayout(form, layout, { main: { jxcpxl: 'line' }, tables: { [table]: [visit(50), visit(49), visit(0)] } })
  expect([await brief.submit(), brief.said]).toEqual([false, [`装修漆${level}拜访表第2行拜访考察内容及评估意见不能少于50字`]])
  expect(await (await openLayout(form, layout, { main: { jxcpxl: 'line' } })).submit()).toBe(true)
})

it('wants complete visits of the business unit while its judgement calls for them', async () => {
  const { edit, submit, said } = await openLayout(form, '8a8acee27f53b720017f6db51266720f', {
    tables: { uf_customerassess_syb3: [{ ...visit(50), bfrq: '2024-05-01' }] },
  })
  await edit({ bzpj: '8a8acee27e89cc1f017e89f72a750ab8' })
  expect([await submit(), said]).toEqual([false, ['装修漆事业部拜访表 第1行中陪同人员必填']])
  await edit({ bzpj: 'lower' })
  expect(await submit()).toBe(true)
})
