import { type Field, yesNoLists } from '../../src/flow/definition/fields'
import { isChoice } from '../../src/flow/definition/items'
import { centre, department, people, person, post, request } from '../../src/flow/definition/kinds'
import { today } from '../../src/utils/dates'
import type { Database } from '../database'
import { nameOf } from '../tables/companyPeople'
import { idFrom } from './chance'
import { entry } from './schema'
import { list, type Names, yesOrNo } from './values/names'
import type { Story } from './values/story'
import { anyOptions } from './values/words'

/** Where the ids of a browse type stand; every other type has records of its own. */
const sources: [Field, table: string, name: string][] = [
  [person(''), 'humres', 'objname'],
  [people(''), 'humres', 'objname'],
  [department(''), 'orgunit', 'objname'],
  [centre(''), 'orgunit', 'objname'],
  [post(''), 'stationinfo', 'objname'],
  [request(''), 'requestbase', 'requestname'],
]

export const choiceTables = `
  create table selectitem (
    id text, objname text default '', typeid text default '', objdesc text default '', pid text default '', dsporder text default '',
    isdelete numeric default 0, primary key (typeid, id)
  );
  create index selectitem_id on selectitem (id);
  create table browserecord (typeid text, id text, objname text, primary key (typeid, id));
  create view browseitem as select typeid, id, objname from browserecord
  ${sources.map(([{ fieldtype }, table, name]) => `union all select '${fieldtype}', id, ${name} from ${table}`).join('\n')};
`

/** What option and record fields offer. What one form's sample gives never changes the values of another's. */
export class Choices {
  /** The company's own lists, as they are before any sample adds to them. */
  private readonly company = new Map<string, { id: string; objname: string }[]>()
  /** By list, the ids that each form's sample has for it. */
  private readonly given = new Map<string, Map<string, string[]>>()
  private readonly made = new Map<string, string>()

  constructor(private readonly db: Database) {
    for (const { type, yes, no } of Object.values(yesNoLists)) this.add(type, true, { [yes]: '是', [no]: '否' })
    const stored = db.all('select typeid, id, objname from selectitem union all select typeid, id, objname from browseitem')
    for (const { typeid, id, objname } of stored) entry(this.company, typeid, []).push({ id, objname })
  }

  private add(typeid: string, isOption: boolean, names: Record<string, string>, isdelete = 0) {
    const rows = Object.entries(names).map(([id, objname], n) => ({
      typeid,
      id,
      objname,
      ...(isOption && { dsporder: String(n + 1).padStart(2, '0'), objdesc: String(1000 * (n + 1)), isdelete }),
    }))
    this.db.insert(isOption ? 'selectitem' : 'browserecord', rows, 'or ignore')
  }

  /** A form's sample has this id for a list; its first is the value. */
  note(form: string, typeid: string, id: string) {
    entry(entry(this.given, typeid, new Map()), form, []).push(id)
  }
  /** A list whose ids matter to a form: the name of each id. */
  give(form: string, field: Field<any>, typeid: string, names: Record<string, string>) {
    this.add(typeid, isChoice(field), names)
    for (const id of Object.keys(names)) this.note(form, typeid, id)
  }

  /** A value of the field that fits the story; with `another`, the one after it. */
  pick(form: string, field: Field<any>, typeid: string, story: Story, n: number, another = 0): string {
    const given = this.given.get(typeid)?.get(form)
    if (given) return given[0]!
    const { label } = field
    const company = this.company.get(typeid)
    if (company) {
      const own = another ? undefined : ownRecord(typeid, label, story)
      const name =
        !another &&
        typeof story.kindOf(label) === 'object' &&
        story.kindOf(label) !== yesOrNo &&
        (label.endsWith('事业部') ? division : story.text(label, n))
      return company.find(({ objname }) => objname === name)?.id ?? own ?? company[(n + another) % company.length]!.id
    }
    const names = namesFor(field, story)
    const kind = story.kindOf(label)
    const name = kind === names && kind !== yesOrNo ? story.nameFrom(names, label) : names[n % names.length]!
    // Beside a list that some sample gives, made-up options keep their names and are not offered.
    const fresh = [...names, name].filter(one => !this.made.has(typeid + one))
    for (const one of fresh) this.made.set(typeid + one, idFrom(typeid, one))
    this.add(typeid, isChoice(field), Object.fromEntries(fresh.map(one => [idFrom(typeid, one), one])), Number(this.given.has(typeid)))
    return this.made.get(typeid + (another ? names[(names.indexOf(name) + 1) % names.length]! : name))!
  }
}

/** Of the company's units, the one that sells on its own account. */
const division = '工程直销部'

/** Of the company's people, units and posts, those that belong to whom the request is about. */
function ownRecord(typeid: string, label: string, { person: { id, manager, orgid, mainstation }, row }: Story) {
  if (typeid === person('').fieldtype)
    return /上级|领导|主管|部门(经理|负责人)/.test(label)
      ? manager
      : applicant.test(label) || (row !== undefined && label === '姓名')
        ? id
        : undefined
  if (/^新|调入|转入|责任|协[助办]|接收|分摊/.test(label)) return
  if (typeid === department('').fieldtype) return orgid
  if (typeid === post('').fieldtype) return mainstation
}
const applicant =
  /(申请|审请|发起|登记|经办|提报|填写|填报|创建|报销|出差|借款|值班|离职|转正|转岗|留言|补卡|被考核|被评估|被面谈)人|^(员工|姓名|员工姓名|采购员|业务员)$/

/** What a list that nobody gave offers. */
function namesFor(field: Field<any>, story: Story): Names {
  const kind = story.kindOf(field.label)
  if (typeof kind === 'object') return kind
  if (/原因|理由|事由|用途|目的/.test(field.label)) return reasons
  if (/意见|评价|评估/.test(field.label)) return opinions
  if (/岗位|职务|职位/.test(field.label)) return posts
  if (/部门|科室/.test(field.label)) return departments
  if (/年度$|年份$/.test(field.label)) return [0, 1].map(ahead => String(Number(today().slice(0, 4)) + ahead))
  if (isChoice(field)) return anyOptions
  const numbers = [1031, 1058, 1112, 1147]
  if (/[人员]$|姓名/.test(field.label)) return numbers.map(n => nameOf(n % 997).objname)
  const thing = field.label.replaceAll(/^(关联|相关|对应|选择)的?|名称$|编?[号码]$/g, '')
  return numbers.map(n => `${/[号码]$/.test(field.label) ? 'YQ' : `${thing} `}${today().slice(0, 4)}${n}`)
}
const reasons = list('业务需要 客户要求 计划调整')
const opinions = list('同意 修改后同意')
const posts = list('业务代表 配方工程师 费用会计 质检员')
const departments = list('工程直销部 市场推广部 采购部 物流部')
