import { idFrom } from '@gateway/make/chance'
import type { Sample } from '@gateway/sample'
import { unitId } from '@gateway/tables/company'

const newPost = '8a8acee27d373d58017d380a7ed6373c'
const [paintShop, fillingShop] = [unitId(21), unitId(22)]

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: { reason: '水性漆产线扩产，需增加编制', higherlevel2: '' },
  tables: {
    uf_hrm_apply_sub: [
      { adjusttype: newPost, pipjob: '水性漆工艺工程师', dept5: paintShop, adjustnum: 1 },
      { adjusttype: 'more-headcount', pipjob: '灌装操作工', jobname: idFrom('post', fillingShop, '操作工'), adjustnum: 4 },
    ],
  },
  choices: { 'uf_hrm_apply_sub.adjusttype': { [newPost]: '新增岗位', 'more-headcount': '增加编制' } },
}
