import { beside, type Data, each, field, fixed, keysOf, num, onAnyFailure, onRefusalOnly, type Page, pick, sum } from '@/flow'
import { lists } from './ids'

export const onlineBanking = '8a8ad0f850f9f4b7015113098da30311'

/** What a line of `uf_bcdl_payinfo` tells the bank: how much goes when, how, and to which account. */
export const lineColumns = {
  companycode: field.text('公司代码'),
  paydate: field.date('付款日期'),
  paytypecode: field.text('付款类型代码'),
  paytypename: field.text('付款类型'),
  flowno: field.text('单号'),
  flownamecode: field.text('流程代码'),
  flowname: field.text('流程'),
  receiptobjno: field.text('收款方编号'),
  receiptobjname: field.text('收款方'),
  paymoney: field.money('付款金额'),
  paymothed: field.select('付款方式', beside(onlineBanking)),
  relatedraft: field.record('关联汇票'),
  bankaccount: field.text('银行账号'),
  banknumber: field.text('开户行行号'),
  bankname: field.text('户名'),
  bankcode: field.text('银行代码'),
  bank: field.text('银行'),
  abcpccode: field.text('省市代码'),
  abcpcname: field.text('省市'),
  cashtype: field.text('现金流项目'),
  ispublic: field.select('对公/对私'),
}
const openColumns = [
  'uf_bcdl_payinfo',
  'uf_bcdl_payinfo.paydate',
  'uf_bcdl_payinfo.paymoney',
  'uf_bcdl_payinfo.paymothed',
  'uf_bcdl_payinfo.relatedraft',
] as const

/** A payee's account as the lines and most forms name it. */
export const accountKeys = ['bankaccount', 'banknumber', 'bankname', 'bankcode', 'bank', 'abcpccode', 'abcpcname'] as const
/* Who pays for what, and whom: a line has this from the request, and nobody enters it there. */
const payerKeys = ['flowno', 'companycode', 'cashtype'] as const
const payeeKeys = ['receiptobjno', 'receiptobjname', 'ispublic', 'ispublic_name', ...accountKeys] as const

export const billOfExchange = '8a8ad0f850f9f4b7015113098da30312'
export const usualCashItem = '8a8acee27bde1226017bde23896a02c8'
export const cashItem = field.select('现金流项目', beside(usualCashItem))
export const company = field.select('付款公司', lists.companies)

type Line = Data<typeof lineColumns>
/** A form that pays through lines while `bcdltype` holds a value, here of its fields and these. */
type LinesPage<K extends string = never> = {
  formData: Record<'bcdltype' | 'splittotal' | 'cashitem' | 'cashitem_name' | 'banknumber' | K, string>
  rows(table: 'uf_bcdl_payinfo'): Line[]
  setRows(table: 'uf_bcdl_payinfo', rows: Partial<Line>[], old: 'delete'): void
  edit(keys: typeof openColumns, when: boolean): void
} & Pick<Page<{}>, 'allData' | 'value' | 'toast' | 'refuse' | 'refuseIf' | 'confirm' | 'keep' | 'opening' | 'returned'>

/** What a line made here starts from: it pays through online banking, and for the same as the line before when nobody names the cash item. */
export const newLine = async ({ formData, rows, value }: LinesPage, company: string, cashitem: string) => ({
  companycode: await value.companyCode(company),
  cashtype: cashitem && (await onAnyFailure(value.optionName(cashitem), formData.cashitem_name || rows('uf_bcdl_payinfo')[0]?.cashtype)),
  paymothed: onlineBanking,
  paymothed_name: '网银（农行）',
})

const isBlank = (line: Line) => Object.entries(line).every(([key, value]) => !value || key === 'id' || key === 'requestid')

/** One line in place of all, or none, on the server too. One that is there is written over, a stored one first; a blank one stays. */
export function setLine({ rows, setRows }: LinesPage, line?: Partial<Line>) {
  const lines = rows('uf_bcdl_payinfo').filter(row => line || isBlank(row))
  const before = lines.find(({ id }) => id) ?? lines[0]
  const [empty, ids] = before ? [each(keysOf(before), ''), pick(before, 'id', 'requestid')] : []
  setRows('uf_bcdl_payinfo', [{ ...empty, ...line, ...ids }], 'delete')
}

/** A payment that doesn't go through lines has none. */
export function emptyUnused(page: LinesPage) {
  if (!page.formData.bcdltype) setLine(page)
}

/** Lines that go nowhere are closed, so that nobody fills them in vain. */
const closeUnused = ({ formData, edit }: LinesPage) => edit(openColumns, !!formData.bcdltype)

const inDigits = (account: string) => account.replaceAll(/\s/g, '')
const paysAnother =
  (account: string) =>
  ({ bankaccount }: Line) =>
    !!bankaccount && inDigits(bankaccount) !== inDigits(account)

/** The payee's record. A server that refuses to tell it at the opening is asked once more at the submission, and then holds nothing up. */
export async function readPayee<Payee>(formData: { wasPayeeAsked?: boolean }, asked: Promise<Payee[]> | '') {
  if (!asked) return
  const isFirst = !formData.wasPayeeAsked
  formData.wasPayeeAsked = true
  return (await (isFirst ? asked : onRefusalOnly(asked, [])))[0]
}

/**
 * Lines that were made before a return follow the request, and are paid to whom it names, if anybody. Who has split the payment splits another
 * amount himself; a part that goes to somebody else stays, unless none pays the payee. Tells whether one goes to another account now.
 */
function followRequest(lines: Line[], line: Partial<Line>) {
  const { bankaccount = '', banknumber, receiptobjno, receiptobjname } = line
  const isSame = (row: Line) => inDigits(row.bankaccount) === inDigits(bankaccount)
  const paysPayee = lines.some(isSame) ? (row: Line) => isSame(row) || !row.bankaccount : () => true
  const toPayee = bankaccount || receiptobjno || receiptobjname ? lines.filter(paysPayee) : []
  const isMoved = toPayee.some(row => !isSame(row) || row.banknumber !== banknumber)

  for (const row of lines) Object.assign(row, pick(line, ...payerKeys), lines.length === 1 && pick(line, 'paymoney'))
  for (const row of toPayee) Object.assign(row, pick(line, ...payeeKeys))
  return isMoved
}

/**
 * Takes over the payee's bank data, the account number first; when they changed, the approver hears of it and the line is made anew from them.
 * What the payee's record lacks is emptied, so that nothing stays of an earlier account.
 */
export async function refreshAccount<K extends string, D extends Record<K | 'banknumber', string>>(
  page: LinesPage & { formData: D },
  found: Partial<Record<K, string>> | undefined,
  keys: readonly [K, ...K[]],
  words: { changed: string; unchanged: string },
  makeLine: (data: D) => Promise<Partial<Line>>,
) {
  const { formData, returned, rows, toast } = page
  const payee = found && (Object.fromEntries(keys.map(key => [key, found[key] ?? ''])) as Record<K | 'banknumber', string>)
  const changed = !!payee && (payee[keys[0]] !== formData[keys[0]] || payee.banknumber !== formData.banknumber)
  const lines = returned ? rows('uf_bcdl_payinfo') : []
  const line = formData.bcdltype && (changed || lines.length) ? await makeLine({ ...formData, ...payee }) : undefined

  Object.assign(formData, payee)
  if (line && changed) setLine(page, line)
  const isMoved = !!line && !changed && followRequest(lines, line)
  if (payee) toast(changed || isMoved ? words.changed : words.unchanged)
  emptyUnused(page)
}

/** Names the lines that a question is about, with their values. */
const inLines = (lines: Line[], isMeant: (line: Line) => boolean | undefined, key: keyof Line, words: string) =>
  lines.flatMap((line, n) => (isMeant(line) ? `第${n + 1}行${words}${line[key] || '空'}` : [])).join('，')

export const unverified = '未能核实收款人的银行账号，请核对后重新打开流程，或登录电脑端办理'

/**
 * Nothing is paid to an account that is not, or no longer, the payee's, nor through online banking to none, unless the approver says so.
 * After a return it may be that of a former payee: then not at all.
 */
export const checkAccount =
  <K extends string, P extends LinesPage<K>>(key: K, ask: (page: P) => Promise<{ bankaccount: string }[]> | '') =>
  async (page: P) => {
    const { formData, returned, rows, refuseIf, confirm } = page
    const own: string = formData[key]
    const asked = formData.bcdltype && ask(page)
    const accounts = asked ? (await onRefusalOnly(asked, undefined))?.map(({ bankaccount }) => bankaccount) : undefined
    const isHis = accounts?.map(inDigits).includes(inDigits(own))
    // Where the request names neither payee nor account, its lines say who is paid.
    const isNamed = !!asked || !!own || returned
    const isDoubtful = (line: Line) => (line.bankaccount ? isNamed && paysAnother(own)(line) : line.paymothed === onlineBanking)
    const others = inLines(rows('uf_bcdl_payinfo'), isDoubtful, 'bankaccount', '收款账号为')
    refuseIf(returned && ((!!asked && !isHis) || (!own && !!others)), unverified)
    const doubts = [accounts && !isHis && `收款人档案中的账号为${accounts.join('、') || '空'}`, others].filter(Boolean).join('，')
    if (doubts) await confirm(`${doubts}，申请的收款账号为${own || '空'}，是否提交？`)
  }

/** The lines name the cash item that the approver chooses; without one, the form's usual one is taken, also on opening. */
export const watchCashitem =
  (usual = '') =>
  async ({ formData, opening, rows, value }: LinesPage) => {
    if (opening && formData.cashitem) return
    const cashitem = formData.cashitem || usual
    const chosen = formData.cashitem && formData.cashitem_name
    const cashtype = cashitem && (await onAnyFailure(value.optionName(cashitem), chosen))
    Object.assign(formData, { cashitem, cashitem_name: cashtype })
    if (!formData.bcdltype || (opening && !cashtype)) return
    for (const line of rows('uf_bcdl_payinfo')) line.cashtype = cashtype
  }

function addUp({ formData, rows }: LinesPage) {
  const total = sum(rows('uf_bcdl_payinfo'), 'paymoney')
  if (num(total) !== num(formData.splittotal)) formData.splittotal = total
}

/**
 * Every line pays something, together they pay what is due, and one of them at most through online banking. When the request has come back,
 * nobody knows whether another date than its own was chosen or corrected: the approver is asked.
 */
export const checkLines =
  <K extends string>(due: K, date: K, words: { amount: string; total: string; single: string }) =>
  async (page: LinesPage<K>) => {
    const { formData, allData, returned, rows, refuse, refuseIf, confirm } = page
    if (!formData.bcdltype) return setLine(page)
    const lines = rows('uf_bcdl_payinfo')
    for (const line of lines) {
      if (num(fixed(line.paymoney, 2)) > 0) continue
      page.keep(() => (line.paymoney = ''))
      refuse(words.amount)
    }
    const [payable, split] = [fixed(formData[due], 2), fixed(formData.splittotal, 2)]
    refuseIf(payable !== split, `应付款金额${payable}与拆分合计金额${split}${words.total}`)
    refuseIf(lines.filter(line => line.paymothed === onlineBanking).length > 1, words.single)
    const isStored = ({ id, paydate }: Line) => allData.uf_bcdl_payinfo?.some(line => line.id === id && line.paydate === paydate)
    const requested = formData[date]
    const others = inLines(lines, line => !!line.paydate && line.paydate !== requested && isStored(line), 'paydate', '付款日期为')
    if (returned && requested && others) await confirm(`${others}，申请的付款日期为${requested}，是否提交？`)
  }

/** What the approver may change in the lines, and what follows from it. `makeLine` makes one from the form. */
export const openLines = <P extends LinesPage>(makeLine: (page: P) => Promise<Partial<Line>>) => ({
  edit: [...openColumns, 'uf_bcdl_payinfo.paymothed!'] as const,
  remove: ['uf_bcdl_payinfo'] as const,
  watchers: {
    bcdltype: closeUnused,
    uf_bcdl_payinfo: addUp,
    /** A line that was added pays the same payee. */
    async 'uf_bcdl_payinfo.paymoney'(page: P, line: Line) {
      if (page.opening || line.paytypecode) return
      const { paydate, paymoney: _, paymothed: __, paymothed_name: ___, ...same } = await makeLine(page)
      Object.assign(line, same, { paydate: line.paydate || paydate })
    },
  },
})
