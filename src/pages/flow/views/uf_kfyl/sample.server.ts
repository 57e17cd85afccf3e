import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

export const sample: Sample = {
  main: {
    dept: '工程直销部',
    cjapplier: personId(106),
    rlid: 'RL58203417',
    custname: '王先生',
    province: '江苏省',
    city: '南京市',
    detiel: '厂房外墙约6000平方米需要翻新，希望本周安排上门勘察和报价。',
    cywjr: '',
    regionman: '',
  },
  choices: { isclosed: { no: '否', yes: '是' } },
}
