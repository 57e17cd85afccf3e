import type { Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'

const { yes, no } = yesNoLists.standard
const [resinWorks, titaniumWorks] = ['南通华建树脂有限公司', '四川攀岭钛业有限公司']
const latex = {
  materialnm: 'latex-sample',
  materialcode: 'BA-208',
  suppliername: '',
  ifcheckout: yes,
  testresult: '各项指标符合要求，可以进入中试。',
}
const titanium = {
  materialnm: 'titanium-sample',
  materialcode: 'R-996',
  suppliername: '',
  ifcheckout: no,
  testresult: '对比率 0.91，低于标准。',
}

export const sample: Sample = {
  tables: {
    uf_phstest_rstsub: [
      { ...latex, suppliername: resinWorks },
      { ...titanium, suppliername: titaniumWorks },
    ],
  },
  layouts: { '8a8acee27c7c82f9017c7d92ae644eea': { tables: { uf_phstest_rstsub: [latex, titanium] } } },
  choices: { 'uf_phstest_rstsub.materialnm': { 'latex-sample': '苯丙乳液', 'titanium-sample': '金红石型钛白粉' } },
  words: { 测试申请单: ['乳液及钛白粉来样测试申请'], 实验记录表: ['来样对比实验记录'], 技术部门: ['建筑涂料研究所'] },
  others: {
    uf_phstest_sub: [
      { id: 'latex-sample', supplier: resinWorks },
      { id: 'titanium-sample', supplier: titaniumWorks },
    ],
  },
}
