import type { Sample } from '@gateway/sample'
import { creditDealer as dealer, creditEnd, levelNames, termNames, year } from '../shared/creditSales.server'
import { division } from '../shared/customerAccounts.server'
import { signingComplete } from '.'

export const sample: Sample = {
  main: {
    distrdept: division,
    creditamount: 260000,
    creditenddate: creditEnd,
    distrconsigndate: `${year}-01-01`,
    htmlcontent: `<h3>经销商赊销协议</h3>
      <p>甲方：恒澜达工程直销部</p><p>乙方：${dealer.name}</p>
      <p>一、甲方给予乙方赊销额度人民币260,000.00元，有效期至${creditEnd.slice(0, 4)}年12月25日。</p>
      <p>二、每笔货款自发货之日起90天内结清；逾期未结清的，甲方有权停止发货并计收利息。</p>
      <p>三、担保人对乙方在本协议项下的全部欠款承担连带保证责任。</p>`,
  },
  choices: {
    ...termNames,
    distrname: { [dealer.id]: dealer.name },
    relateno: { 'credit-line-request': `SX${year}0318` },
    custlevel: levelNames,
    signstatus: { [signingComplete]: '已完成', 'signing-open': '未完成' },
  },
}
