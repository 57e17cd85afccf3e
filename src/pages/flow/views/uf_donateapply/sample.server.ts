import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '乡村小学校舍翻新涂料捐赠',
    amount: 46000,
    newconcent: '<p>向两所乡村小学捐赠儿童内墙漆120桶、外墙漆40桶，暑假期间完成涂刷。</p>',
    relateflow: '',
  },
  choices: { donortype: { 'in-kind': '实物捐赠', 'in-cash': '现金捐赠' } },
}
