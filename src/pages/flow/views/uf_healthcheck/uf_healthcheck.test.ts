import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const [naming, prompting] = ['8a8ad0945500e92b01550afe2f561388', '8a8ad0de6628dc2c01667b6045df692e']
const prompt = '体检人体检合格,请提交该流程确认,并请发起:三级安全教育卡流程!'
const main = { checkman: '林浩', checkmandept: 'd', checkmandept_name: '旧部门', checkmandept1: 'u', checkmandept1_name: '旧单位' }

it.each([
  ['no prompt', naming, () => '上海工厂', ['上海工厂', '制漆车间'], []],
  ['then the prompt', prompting, () => '上海工厂', ['上海工厂', '制漆车间'], [prompt]],
  ['refused', prompting, () => Promise.reject(new Error('refused')), ['', '制漆车间'], [prompt]],
  ['no reply', prompting, () => Promise.reject(silence), ['旧部门', '旧单位'], []],
])('names the departments of the examinee, and saves nothing: %s', async (_, layout, departmentByName, names, told) => {
  const { formData, submit, said, saved } = await openLayout(form, layout, {
    main,
    lookups: { departmentByName, unitByName: () => '制漆车间' },
  })
  expect([formData.checkmandept_name, formData.checkmandept1_name]).toEqual(names)
  expect([await submit(), said, saved]).toEqual([true, told, []])
})
