import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  tables: {
    uf_meet_check_sub: [
      { subno: '1', meetname: '月度产销协调会纪要', taskname: '外墙涂料旺季备货', taskcontent: '按销售预测排定下月生产计划。' },
      { subno: '2', meetname: '月度产销协调会纪要', taskname: '清理呆滞色浆', taskcontent: '盘点库龄超过一年的色浆，提出处理方案。' },
    ],
  },
  choices: {
    'uf_meet_check_sub.meetingno': { 'minutes-sales': 'HYJY-0318' },
    'uf_meet_check_sub.currentnode': { 'task-doing': '责任人执行', 'task-checking': '发起人确认' },
  },
}
