import { assumed, defineForm, field, keysOf, showBy } from '@/flow'

const project = {
  projname: field.text('工程名称'),
  projaddress: field.text('工程地址'),
  projcontent: field.longText('工程内容'),
  projunit: field.text('工程单位'),
  projarea: field.text('工程面积'),
  projrepair: field.text('工程保修'),
  projbegin: field.date('开工日期'),
  projend: field.date('竣工日期'),
  projtotal: field.money('工程合计'),
  metetotal: field.money('材料合计'),
  profittotal: field.money('利润合计'),
  uf_contract_project: field.table('工程明细', assumed({ item: field.text('施工项目'), amount: field.money('金额') })),
  uf_contract_cost: field.table('费用明细', assumed({ item: field.text('费用项目'), amount: field.money('金额') })),
  uf_contract_material: field.table('材料明细', assumed({ material: field.text('材料名称'), amount: field.money('金额') })),
}

const review = defineForm('uf_contract_review', {
  contracttype: field.select('合同类型'),
  headquarters: field.text('总部'),
  uf_contract_products: field.table('产品明细', assumed({ product: field.text('产品名称'), amount: field.money('金额') })),
  ...project,
  uf_contract_checktype: field.table('检验类型', assumed({ checktype: field.text('检验类型') })),
}).outline({ party: field.text('合同对方'), amount: field.money('合同金额') })

/** Each type of contract has parts of its own. */
const partsByType = {
  '8a8ad0a039b8615c0139bd4c25a407f7': 'uf_contract_products',
  '8a8ad0a03c95ce9f013cec1705730e04': keysOf(project),
  '8a8ad0a039b8615c0139bd4c25a407f8': 'uf_contract_checktype',
  '8a8ad0a03d391c2b013d3a61dc2434a6': 'headquarters',
} as const

/** Reviews a contract, by the parts that its type has. */
export default review.provisional().workflow('contract-review', '合同评审', {
  'by-contract-type': { task: '填写工程名称，按合同类型评审', edit: ['projname!'], doAfterGetData: showBy('contracttype', partsByType) },
})
