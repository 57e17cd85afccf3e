import { defineForm, field, neededOnceReturned, onRefusalOnly, type PageOf } from '@/flow'
import { creditorgtype, creditStates, customerLevel } from '../shared/creditSales'
import { pickers } from '../shared/ids'
import type * as lookups from './lookups.server'
import { contractedDealer, freeze, stateNames, unfreeze } from './options'

const form = defineForm('uf_deptdistrcreditfrzz', {
  flowno: field.text('单号'),
  applydate: field.dateTime('申请日期'),
  applier: field.person('申请人'),
  department: field.department('申请部门'),
  dealercode: field.record('经销商编码', '8a8acee27af68bad017b06b1fe2a3305'),
  dept: field.record('归属事业部', pickers.division),
  distrbigregion: field.department('所属大区'),
  creditorgtype,
  dealername: field.text('经销商名称'),
  regiontype: field.text('区域级别'),
  distrlevel: customerLevel,
  blockstate: field.select('授信状态', '8a8ad0a03c18d2a7013c1925ef44053b'),
  lineofcredit: field.money('授信额度'),
  creditline: field.money('临时授信'),
  isblock: field.select('操作', '8a8ad09445f36e430145f384799c01e4'),
  isadapt: field.select('是否同意', '8a8ad09449c1d30f0149c743e6b003af'),
  freezereason: field.longText('申请理由'),
}).asks<typeof lookups>()
type Page = PageOf<typeof form>

const { valid, frozen, invalid } = creditStates

/** Direct customers, and dealers without a contract, stay frozen. Gives what stands in the way. */
async function directmarketing({ formData: { dealercode, dept, blockstate }, value }: Page) {
  const customer = await onRefusalOnly(value.customerOf(dealercode), '')
  if (!customer) return '取不到客户id'
  if (blockstate === valid || (!dept && !blockstate)) return
  if ((await onRefusalOnly(value.contractType(customer, dept), '')) !== contractedDealer)
    return '根据合同直销客户或者经销客户无合同的无法进行解冻！'
}

/** What a request lacks of the dealer is looked up. One that has come back may name another dealer, so that all of it is. */
async function watchDealercode(page: Page) {
  const { formData, returned, find, fill, toast } = page
  const { dealercode, blockstate } = formData
  if (!dealercode || (blockstate && !returned)) return
  const [dealer] = await find.dealer(dealercode)
  if (!dealer && !returned) return
  const state = dealer?.blockstate ?? ''
  fill({ dept: '', dept_name: '', ...dealer, blockstate: state, blockstate_name: stateNames[state] ?? '' })
  const obstacle = await directmarketing(page)
  if (obstacle) toast(obstacle)
  const [region] = await find.bigRegion(dealercode)
  fill({ distrbigregion: '', distrbigregion_name: '', ...region })
}

async function checkstate(page: Page) {
  const { formData, refuseIf, refuse } = page
  const { blockstate, isblock } = formData
  refuseIf(!blockstate || blockstate === invalid, '当前冻结状态为空或者无效则不能提交冻结或者结冻请求')
  refuseIf(blockstate === valid && isblock === unfreeze, '用户未被冻结，无需结冻')
  refuseIf(blockstate === frozen && isblock === freeze, '用户已被冻结，无需再次冻结')
  if (blockstate === valid && isblock === freeze) return
  const obstacle = blockstate === frozen && isblock === unfreeze ? await directmarketing(page) : '用户状态无效！'
  if (obstacle) refuse(obstacle)
}

const reading = { hide: ['distrbigregion', 'creditorgtype'] } as const

/** Freezes a dealer's credit line, or lets him use it again. */
export default form.workflow('8a8acee27138b72f017139ffd6740c14', '经销商赊销额度冻结解冻(新)', {
  // The checking node. The dealer stays closed: level, region and kind of credit of another could not be looked up.
  '8a8acee271725e5e017173cac3481315': {
    edit: ['isblock'],
    watchers: { dealercode: page => neededOnceReturned(page, watchDealercode(page)) },
    submitBefore: checkstate,
  },
  '8a8ad0c3622e349601624b29cf1e06e6': reading,
  '8a8acee271725e5e0171729e8bdf036b': reading,
  '8a8acee271725e5e0171769fe8be2c0e': reading,
  '8a8acee271725e5e017177188c943217': reading,
})
