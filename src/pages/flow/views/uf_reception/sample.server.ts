import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '接待华东区经销商考察团', receivedate: inDays(3), reason: '参观展厅并洽谈年度合作，共八人' },
  layouts: { '8a8ad0a0390e430401392d768def2d83': { main: { receivedate: inDays(-1) } } },
  refused: { '8a8ad0a0390e430401392d768def2d83': { main: { receivedate: inDays(30) } } },
  choices: {
    jiedaididian: { '8a8acee27b7d83bc017b7e1c91891ddb': '公司接待餐厅', outside: '外部酒店' },
  },
}
