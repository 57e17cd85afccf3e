import { idFrom } from '@gateway/make/chance'
import type { Sample } from '@gateway/sample'
import { unitId } from '@gateway/tables/company'

const newPost = '8a8acee27d373d58017d380a7ed6373c'
const [paintShop, fillingShop] = [unitId(21), unitId(22)]
const path = (id: string, objname: string, pid = '') => ({ id, objname, pid, typeid: '8a8acee272c501bf0172c55ef3fc0de8' })

export const sample: Sample = {
  main: { reason: '水性漆产线扩产，需增加编制', newjobpath1: 'path-expert', newjobpath2: 'path-research', newjobpath3: 'path-formula' },
  tables: {
    uf_hrm_apply_sub: [
      { adjusttype: newPost, pipjob: '水性漆工艺工程师', dept5: paintShop, adjustnum: 1 },
      { adjusttype: 'more-headcount', pipjob: '灌装操作工', jobname: idFrom('post', fillingShop, '操作工'), adjustnum: 4 },
    ],
  },
  choices: { 'uf_hrm_apply_sub.adjusttype': { [newPost]: '新增岗位', 'more-headcount': '增加编制' } },
  others: {
    selectitem: [
      path('path-expert', '专业通道'),
      path('path-manager', '管理通道'),
      path('path-research', '研发序列', 'path-expert'),
      path('path-plant', '生产管理序列', 'path-manager'),
      path('path-formula', '配方开发', 'path-research'),
      path('path-testing', '应用测试', 'path-research'),
      path('path-workshop', '车间管理', 'path-plant'),
    ],
  },
}
