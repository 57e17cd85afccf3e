import { inDays, type Sample } from '@gateway/sample'
import { division } from '../shared/customerAccounts.server'

const dealers = [
  {
    requestid: 'introduced-suzhou',
    customername: '苏州恒美涂料有限公司',
    connector: '顾建华',
    iphoneno: '13805120011',
    address: '苏州市吴中区东吴南路88号',
  },
  {
    requestid: 'introduced-jinan',
    customername: '济南鲁彩建材商行',
    connector: '孙立军',
    iphoneno: '13905310022',
    address: '济南市历城区工业北路120号',
  },
] as const
const [suzhou, jinan] = dealers
const contract = { state: '8a8ad0a03c8ba46d013c8fc1a8740c57', signdept: division }
const lakeside = { requestid: 'introduced-lakeside', condeno: 'XM202400216', projectaddress: '苏州市工业园区翠湖路18号' }

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    takedapt: division,
    customername: suzhou.customername,
    linkman: suzhou.connector,
    linkphone: suzhou.iphoneno,
    custaddress: suzhou.address,
    signdate: inDays(-120),
    contractquantity: 1_200_000,
    condeno: lakeside.condeno,
    projaddress: lakeside.projectaddress,
    xmchl: 128_650.5,
    reason: '经员工介绍承接的项目本月首次出量，现予报备。',
  },
  choices: {
    customercode: Object.fromEntries(dealers.map(({ requestid, customername }) => [requestid, customername])),
    projectname: { [lakeside.requestid]: '翠湖小区外墙翻新', 'introduced-school': '历城二中教学楼涂装' },
  },
  others: {
    uf_customerinfo: [...dealers],
    uf_contract_distributor: [
      {
        ...contract,
        requestid: 'introduced-current',
        distributorname: suzhou.requestid,
        startdate: inDays(-120),
        enddate: inDays(0),
        contractsum: 1_200_000,
      },
      {
        ...contract,
        requestid: 'introduced-expired',
        distributorname: jinan.requestid,
        startdate: inDays(-366),
        enddate: inDays(-1),
        contractsum: 600_000,
      },
    ],
    v_project: [lakeside, { requestid: 'introduced-school', condeno: 'XM202400233', projectaddress: '济南市历城区文苑街6号' }],
    uf_order: [
      { requestid: 'introduced-order-1', project: lakeside.requestid, amountpayable: 96_000, saporderno: '4500018821' },
      { requestid: 'introduced-order-2', project: lakeside.requestid, amountpayable: 32_650.5, saporderno: '4500018977' },
      { requestid: 'introduced-order-3', project: lakeside.requestid, amountpayable: 18_000, saporderno: '' },
    ],
  },
}
