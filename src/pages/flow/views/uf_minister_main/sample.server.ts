import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  tables: {
    uf_minister_child: [
      { average: 88.5, comscore: 90, remarks: '带头开展文化宣讲' },
      { average: 83, comscore: 82, remarks: '' },
    ],
  },
  choices: {
    appraisaltype: { 'culture-half-year': '半年度考核', 'culture-year': '年度考核' },
    year: { 'culture-this-year': `${inDays(0).slice(0, 4)}年` },
    'uf_minister_child.khlc': { 'culture-details': '半年度文化考评' },
  },
}
