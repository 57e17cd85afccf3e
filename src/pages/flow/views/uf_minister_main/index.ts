import { defineForm, field } from '@/flow'

/** The culture assessment of vice-ministers and those above them. */
export default defineForm('uf_minister_main', {
  applyuser: field.person('申请人'),
  flowno: field.text('流程编号'),
  dept: field.department('申请部门'),
  secdept: field.department('二级部门'),
  applydate: field.date('申请日期'),
  appraisaltype: field.select('考核类型', '8a8acee2729d696f0172a266bc7f3bd8'),
  year: field.select('考核年份', '8a8acee272c165af0172c16fc098011b'),
  uf_minister_child: field.table(
    '部长级以上考核-子表',
    {
      xh: field.integer('序号'),
      name: field.person('姓名'),
      average: field.number('半年/年度文化考核平均得分'),
      sysname: field.department('系统'),
      dept: field.department('部门'),
      comscore: field.number('公司评分'),
      khlc: field.record('明细', '8a8acee272cbbd8a0172cc0d3ea42785'),
      remarks: field.longText('备注'),
    },
    { perLine: 3 },
  ),
}).workflow('8a8acee272c501bf0172c572fb89111f', '副部长级及以上文化考核审批流程', { '8a8acee272c501bf0172c5711e580fe5': {} })
