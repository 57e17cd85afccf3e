import type { Sample } from '@gateway/sample'
import { no } from '../shared/staffMarketing'
import { introduced, projects } from '../shared/staffMarketing.server'

const notFollowedUp = { main: { accordingqk: '' } }

export const sample: Sample = {
  main: { ...introduced, accordingqk: '已上门勘查并送样，物业下周召开业主会确定方案。' },
  layouts: { '8a8ad094528c6a5e015307a31e431b14': { main: { istake: no, notakeexp: '该项目已由当地经销商报备。' } } },
  refused: { '8a8ad094528c6a5e015307a1e3c01ad6': notFollowedUp, '8a8acee278d35eea0178d9c34fb47de2': notFollowedUp },
  choices: { projectname: projects },
  words: { 建设性质: ['旧改翻新', '新建', '改扩建'] },
}
