import { beside, defineForm, field, num, type PageOf, type Row } from '@/flow'
import type * as lookups from './lookups.server'

/** The one platform whose materials have numbers. */
const numberedPlatform = '8a8acee26e81d110016e887dfa6f15cc'

const lines = 'uf_btypepurchsub'

const purchase = defineForm('uf_btypepurch', {
  companycode: field.text('公司代码'),
  isassign: field.yesNo('是否分配', 'staff'),
  chooseQuestion: field.button('价格分配'),
  [lines]: field.table('采购明细', {
    purchasingpt: field.select('采购平台', beside(numberedPlatform)),
    bomtype: field.select('物料类型'),
    wlno: field.record('物料号'),
    wlbm: field.text('物料编码'),
    bomname: field.text('物料名称'),
    price: field.money('价格'),
    gysbm: field.record('供应商编码'),
    gysmc: field.text('供应商名称'),
    bjd: field.record('比价单'),
    historyprice: field.money('历史价格'),
    hbjd: field.record('历史比价单'),
    /** The number to which the price belongs. */
    pricedFor: field.memo<string>(),
  }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof purchase>
type Line = Row<typeof purchase.fields, typeof lines>

const typesPricedByHand = [
  '8a8acee277d96a3b0177ecab595e0589',
  '8a8acee2791e57ff01793bb0df8f6745',
  '8a8acee27a8a8e22017a98b28e7b13d6',
  '8a8acee27f2aa535017f2abee8ac04d0',
]
/** The company code of prices that hold for all companies. */
const general = '0001'

const goesByNumber = ({ purchasingpt }: Line) => !purchasingpt || purchasingpt === numberedPlatform
/** A number that is still stored for a line of another platform does not count. */
const hasNumber = (line: Line) => !!line.wlno && goesByNumber(line)

/** What a line has from the price list. */
const fromList = ['price', 'gysbm', 'gysmc', 'bjd', 'historyprice', 'hbjd'] as const

function closeListedLines({ rows, edit }: Page) {
  for (const line of rows(lines)) {
    if (hasNumber(line)) edit(['gysmc', 'bomname', 'historyprice', 'price'], false, line)
    if (typesPricedByHand.includes(line.bomtype)) edit('price', true, line)
  }
}

function watchUfBtypepurchsub({ rows, edit, require, clear }: Page) {
  for (const line of rows(lines)) {
    const byCode = !goesByNumber(line)
    edit('wlno', !byCode, line)
    edit('wlbm', byCode, line)
    require('wlbm', byCode, line)
    if (byCode) clear('wlno', line)
    const number = hasNumber(line) ? line.wlno : ''
    if (line.pricedFor && line.pricedFor !== number) {
      clear(fromList, line)
      edit('bomname', true, line)
      if (!number) edit(['gysmc', 'historyprice', 'price'], true, line)
    }
    line.pricedFor = number
  }
}

/** Since the prices were assigned, the applicant may have corrected material, platform or company: no line keeps the price of another. */
async function dropOthersPrices({ formData: { companycode }, returned, rows, valueList, clear }: Page) {
  const priced = returned ? rows(lines).filter(({ bjd, hbjd }) => bjd || hbjd) : []
  const own = await valueList(ask =>
    priced.map(({ wlno, purchasingpt, bjd, hbjd }) => ask.listing(bjd || hbjd, wlno, purchasingpt, [general, companycode])),
  )
  for (const [n, line] of priced.entries()) if (!own[n]) clear(fromList, line)
}

async function assignPrices({ formData: { companycode }, rows, refuseIf, find, value, fill }: Page) {
  for (const line of rows(lines)) {
    const { wlno, purchasingpt } = line
    refuseIf(!hasNumber(line), '电商类及恒澜达平台采购无物料号，不能价格分配，请用导入导出功能或手动录入价格请供应商')
    const [[latest], [forAll], [forCompany]] = await Promise.all([
      find.latestPrice(wlno, purchasingpt, [general, companycode]),
      find.currentPrice(wlno, purchasingpt, general),
      find.currentPrice(wlno, purchasingpt, companycode),
    ])
    const approval = latest ? await value.approvalNumber(latest.priceno) : ''
    const undercuts = forCompany && (!forAll?.price || (forCompany.price && num(forCompany.price) < num(forAll.price)))
    const chosen = undercuts ? forCompany : forAll
    const { price = '', gysbm = '', gysbm_name = '', gysmc = '', bjd = '', bjd_name = '' } = chosen ?? {}
    fill({ price, gysbm, gysbm_name, gysmc, bjd, bjd_name }, line)
    fill({ historyprice: latest?.price ?? '', hbjd: latest?.priceno ?? '', hbjd_name: approval }, line)
  }
}

const reading = { hide: ['chooseQuestion'] } as const

/** Buys B-class materials at the prices of their list. */
export default purchase.workflow('8a8ad0945548e36a0155d8ebf899299e', 'B类物资采购申请', {
  // The lines are priced.
  '8a8ad0945548e36a0155d8e82e722952': {
    edit: [`${lines}.purchasingpt`, `${lines}.bomname`, `${lines}.price`, `${lines}.gysmc`, `${lines}.historyprice`],
    doAfterGetData: [({ answer }) => answer('isassign', false), closeListedLines, dropOthersPrices],
    watchers: { [lines]: watchUfBtypepurchsub },
    buttonFn: { chooseQuestion: assignPrices },
    submitBefore({ rows, refuseIf }) {
      for (const line of rows(lines)) refuseIf(!line.purchasingpt, '采购平台不能为空')
    },
  },
  '8a8acee26d474975016d4ee6ab854dc2': reading,
  '8a8ad0945548e36a0155d8e73cbf292c': reading,
  '8a8ad0945548e36a0155d8e78d50293f': reading,
  '8a8ad0945548e36a0155d8f2311129bd': reading,
})
