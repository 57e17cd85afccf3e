import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

const dealer = (label: string) => field.record(label, '8a8ad0de67253bec01674d6d3e6a1689')

/** Stores pass to a new regional manager, or to a new dealer. */
export default defineForm('uf_storetransfer', {
  flowno: field.text('申请单号'),
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  applydept: field.department('申请部门'),
  region: field.department('所属区域'),
  oldmanager: field.record('原区域经理', pickers.staff),
  oldcust: dealer('原经销商'),
  newcust: dealer('新经销商'),
  isall: field.yesNo('是否全部转移'),
  memo: field.longText('备注'),
  uf_storetransfersub: field.table('建店验收转移子表', {
    newmanager: field.person('新区域经理'),
    newcust: dealer('新经销商'),
    newcustid: field.text('新经销商编号'),
    storelink: field.record('关联建店', '8a8ad09449e0222b014a034d23a874fd'),
    storecode: field.text('专卖店编号'),
    storestatus: field.select('专卖店状态', '8a8ad0a03af8c769013afc7f11391ac3'),
  }),
})
  .workflow('8a8ad09449e0222b014a0370ea3a7ccd', '专卖店验收交接申请流程', {
    '*': {
      hide: [
        'oldcust',
        'newcust',
        'isall',
        'uf_storetransfersub.newcust',
        'uf_storetransfersub.newcustid',
        'uf_storetransfersub.storecode',
      ],
    },
    '8a8ad09449e0222b014a036034847bd1': {},
    '8a8ad09449e0222b014a035fd28e7bc4': {},
  })
  .workflow('8a8ad0f869dbf1750169e6d87d6029bf', '专卖店经销商变更申请流程', {
    '8a8ad0f869e7622a0169fb63d70155a3': { hide: ['oldmanager', 'uf_storetransfersub.newmanager'] },
  })
