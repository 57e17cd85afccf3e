/** The electronic signing of one dealer's contract. */
export interface Signing {
  requestid: string
  servicemanager: string
  signid: string
  createtime: string
  /** "未完成" or "已完成". */
  isfinish: string
  /** "未归档" until it is archived. */
  onfile: string
  customername: string
  custid: string
  ctrtype: string
  /** The customer's authorised signer: his number, his link, and whether he has signed. */
  signphone?: string
  linkurl?: string
  signrtncode?: string
  /** The same of the private person or guarantor; `personemail` holds a mobile number. */
  personemail?: string
  personurl?: string
  persigncode?: string
}

export const isUnsigned = ({ isfinish }: Signing) => isfinish === '未完成'
export const isUnfiled = ({ onfile }: Signing) => onfile === '未归档'
const isFinished = ({ isfinish }: Signing) => isfinish === '已完成'

export function stateInList(signing: Signing) {
  if (isUnsigned(signing)) return '未完成'
  return isFinished(signing) && isUnfiled(signing) ? '已完成-待归档' : '已完成-已归档'
}
export function stateInDetail(signing: Signing) {
  if (isUnsigned(signing)) return '待签署'
  return isUnfiled(signing) ? '待归档' : '已归档'
}

const others: { key: keyof Signing; label: string; kind?: 'link' | 'mobile' }[] = [
  { key: 'custid', label: '客户编号' },
  { key: 'onfile', label: '是否归档' },
  { key: 'signphone', label: '签章授权手机号', kind: 'mobile' },
  { key: 'linkurl', label: '签署链接', kind: 'link' },
  { key: 'signrtncode', label: '授权人签署标志' },
  { key: 'personemail', label: '个人/担保人手机号', kind: 'mobile' },
  { key: 'personurl', label: '个人/担保人链接', kind: 'link' },
  { key: 'persigncode', label: '个人/担保人签署标志' },
]
/** What else is known of a signing. Links serve only until it is finished. */
export const otherInformation = (signing: Signing) =>
  others
    .map(row => ({ ...row, value: String(signing[row.key] ?? '') }))
    .filter(({ value, kind }) => value && !(kind === 'link' && isFinished(signing)))
