import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { flag: '2', projectno: '', customer: '', customercode: '', reason: '外墙涂装全部完成，甲方已签收' },
  choices: { project: { 'finished-project': '东湖学校翻新项目' }, customer: { 'school-builder': '武汉东湖建筑装饰有限公司' } },
  others: {
    uf_projectinfosort: [
      { requestid: 'finished-project', condeno: 'XM202400216', projectname: '东湖学校翻新项目', customername: 'school-builder' },
    ],
    uf_comprograme: { columns: ['requestid', 'procode', 'programename', 'probussiness'] },
    uf_customerinfo: [{ requestid: 'school-builder', customername: '武汉东湖建筑装饰有限公司', custid: '10020816' }],
  },
}
