import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import { contactKinds, highGrade, plainGrade, topGrade } from '../shared/dealerAssessments'
import form from '.'

const at = {
  adhesiveSupervisor: '8a8acee279efe0890179effe354a0d09',
  adhesiveSupervisorAgain: '8a8acee2804521fb018046760719585f',
  adhesiveProvince: '8a8acee279efe0890179f004e2151169',
  adhesiveUnit: '8a8acee279efe0890179efff2bc80e72',
  waterproofSupervisor: '8a8acee27f53b720017f6c473e065a61',
  waterproofProvince: '8a8acee27f53b720017f6c4731bc56a1',
  waterproofUnit: '8a8acee27f53b720017f6c473a8b596b',
  decorationSupervisor: '8a8acee27f53b720017f6c4754f75ef6',
  decorationProvince: '8a8acee27f53b720017f6c474ecd5dc6',
  region: '8a8acee27f53b720017f6c472ce0547d',
  recruiter: '8a8acee27f53b720017f6c47301e5629',
  channel: '8a8acee27f53b720017f6c4738aa58ef',
  generalManager: '8a8acee279f548d90179f5563f560417',
}
const [long, short] = ['评'.repeat(50), '评'.repeat(49)]
const secondBrief = (level: string) => ({
  [`uf_customerassess_${level}`]: [long, short, short].map((bfnr, n) => ({ id: `visit-${n}`, bfrq: '2024-05-01', ptry: '李四', bfnr })),
})

it.each<[keyof typeof at, object, Record<string, object[]>, string]>([
  ['adhesiveSupervisor', { fbzgpgyj: short }, secondBrief('fbzg'), '分部主管评估意见不得少于50字'],
  ['adhesiveSupervisor', { fbzgpgyj: long }, secondBrief('fbzg'), '胶黏剂分部主管拜访表第2行拜访考察工作详细内容不得少于50字'],
  ['adhesiveSupervisor', { fbzgpgyj: long }, {}, ''],
  ['adhesiveSupervisorAgain', { fbzgpgyj: long }, secondBrief('fbzg'), '胶黏剂分部主管拜访表第2行拜访考察工作详细内容不能少于50字'],
  ['adhesiveProvince', { sqpd: highGrade, sqjlpgyj: short }, {}, '省区经理评估意见不能少于50字'],
  ['adhesiveProvince', { sqjlpgyj: short }, {}, ''],
  ['adhesiveProvince', {}, secondBrief('sqjl'), '胶黏剂省区经理拜访表第2行拜访考察工作详细内容不能少于50字'],
  ['adhesiveUnit', { gspd: topGrade, sybpgyj: short }, secondBrief('syb'), '事业部总经理评估意见不能少于50字'],
  ['adhesiveUnit', { gspd: topGrade, sybpgyj: long }, secondBrief('syb'), '胶黏剂事业部拜访表第2行拜访考察工作详细内容不能少于50字'],
  ['adhesiveUnit', { gspd: topGrade, sybpgyj: long }, {}, '胶黏剂事业部拜访表 第1行中拜访日期必填'],
  ['adhesiveUnit', { gspd: highGrade }, secondBrief('syb'), ''],
  ['waterproofSupervisor', {}, {}, '分部主管评估意见不能少于50字'],
  ['waterproofSupervisor', { fbzgpgyj: long }, {}, '防水涂料分部主管拜访表不能为空'],
  ['waterproofProvince', { sqpd: topGrade, sqjlpgyj: short }, {}, '省区经理评估意见不能少于50字'],
  ['waterproofProvince', {}, {}, '防水涂料省区经理拜访表不能为空'],
  ['waterproofUnit', { bzpd: topGrade, sybpgyj: short }, {}, '事业部经理评估意见不能少于50字'],
  ['waterproofUnit', { bzpd: topGrade, sybpgyj: long }, {}, '防水涂料事业部拜访表不能为空'],
  ['waterproofUnit', { bzpd: highGrade }, {}, ''],
  ['decorationSupervisor', {}, secondBrief('fbzg3'), '装修漆分部主管拜访表第2行拜访考察内容及评估意见不能少于50字!'],
  ['decorationProvince', {}, secondBrief('sqjl3'), '装修漆省区经理拜访表第2行拜访考察内容及评估意见不能少于50字!'],
  ['region', {}, {}, '大区评级AA级及以上必须填写拜访子表后再提交!'],
  ['region', { dqpd: plainGrade }, secondBrief('dqzj3'), ''],
  ['recruiter', {}, {}, '招商经理评估意见不能少于50字'],
  ['channel', { zxpd: topGrade }, {}, '请输入中心渠道部总监评估意见'],
  ['channel', { zxpd: highGrade }, {}, ''],
  ['generalManager', { zxqdbpgyj: short }, {}, '事业部总经理评估意见不能少于50字'],
])('checks opinion and visits: %s, case %#', async (node, main, tables, refusal) => {
  const { submit, said } = await openLayout(form, at[node], { main: { custname: 'dealer', ...main }, tables })
  expect([await submit(), said]).toEqual(refusal ? [false, [refusal]] : [true, []])
})

it('checks again after a save that failed, and no more once the grade is lowered', async () => {
  let down = true
  const { edit, submit, said, shown } = await openLayout(form, at.channel, {
    main: { custname: 'dealer' },
    endpoints: { saveLayoutBusinessInfo: () => (down ? Promise.reject(new Error('refused')) : undefined) },
  })
  await edit({ zxpd: topGrade, zxqdbpgyj: long })
  expect(await submit()).toBe(false)
  down = false
  await edit({ zxqdbpgyj: short })
  expect([await submit(), said.at(-1)]).toEqual([false, '中心渠道部总监评估意见不能少于50字'])
  await edit({ zxpd: highGrade })
  expect(shown()).not.toContain('zxqdbpgyj!')
  expect(await submit()).toBe(true)
})

it.each([
  ['8a8acee27f53b720017f6c474cd15d66', 'sqjlpf', 2, 1],
  [at.decorationSupervisor, 'fbzgpf', 1, 2],
])('%s adds up whole points, whichever score is entered last', async (layout, score, watched, other) => {
  const main = { [score + other]: '3', [`${score}4`]: '5', [`${score}5`]: '2.5', [`${score}zf`]: '60' }
  const { formData, edit } = await openLayout(form, layout, { main })
  expect(formData[`${score}zf`]).toBe('60')
  await edit({ [score + watched]: '4' })
  expect(formData[`${score}zf`]).toBe('14')
  await edit({ [`${score}3`]: '6' })
  expect(formData[`${score}zf`]).toBe('20')
})

it.each([
  ['a name', () => '王五', { servicemanager_name: '王五', region_name: '浙北', custid_name: '宏泰' }, '联系人:沈联系电话:138'],
  ['a refusal', () => Promise.reject(new Error('refused')), { servicemanager_name: '', region_name: '浙北' }, '联系人:沈联系电话:138'],
  ['no reply', () => Promise.reject(silence), { region_name: '', custid_name: '' }, ''],
])('shows names and saves none of them: %s', async (_, personName, names, summary) => {
  const { formData, submit, saved } = await openLayout(form, at.waterproofProvince, {
    tables: {
      uf_customerassess_sub: [{ id: 'service', servicemanager: 'person', region: 'unit', custid: 'code' }],
      uf_customerassess_sqjl2: [{ id: 'visit', bfnr: long }],
    },
    lookups: {
      personName,
      unitName: () => '浙北',
      customerContact: () => [{ pcck: contactKinds.person, connector: '沈', iphoneno: '138', customername: '宏泰' }],
    },
  })
  expect(formData).toMatchObject({ uf_customerassess_sub: [names], pcck_name: summary })
  expect([await submit(), saved.flat()]).toEqual([true, []])
})
