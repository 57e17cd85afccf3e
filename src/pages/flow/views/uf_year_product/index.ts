import { fillAnew, holds, keysOf, num, onAnyFailure, type Row, useComputer } from '@/flow'
import { areaFlagNames, areaProject, companyProject } from '../shared/research'
import { ownAreas, type Page, plan, project } from './fields'

type Project = Row<typeof plan.fields, 'uf_y_prosub'>
type Column = keyof typeof plan.fields.uf_y_prosub.columns
type IsOwn = (row: Project, user: string) => boolean

const among =
  (...columns: Column[]): IsOwn =>
  (row, user) =>
    !!user && columns.some(column => holds(row[column], user))
const alone =
  (column: Column): IsOwn =>
  (row, user) =>
    !!user && row[column] === user

/** Hides the project, and these columns with it, in the rows that are not the user's. */
const ownRows =
  (isOwn: IsOwn, also: Column[]) =>
  ({ rows, userInfo, show }: Page) => {
    const columns = [...keysOf(project), ...also]
    for (const row of rows('uf_y_prosub')) if (!isOwn(row, userInfo.id)) show(columns, false, row)
  }

async function fillAreaHeads(page: Page, row: Project) {
  await fillAnew(page, 'qyfzr', page.find.areaHeads(row.newarea), row)
}

const isDirector = among('jszj')

/** Another director of the project may have confirmed somebody else than was proposed. */
const isConfirmed = (row: Project, user: string) => isDirector(row, user) && row.jszj !== user && !!row.qrzrgcs
async function fillEngineer(page: Page, row: Project) {
  await fillAnew(page, 'qrzrgcs', onAnyFailure(page.find.engineer(row.zrgcs), undefined), row)
}

/** Leaves alone what other directors decide. A project without any is filled, too: nobody else would do it. */
async function fillPeople(page: Page) {
  const { id } = page.userInfo
  for (const row of page.rows('uf_y_prosub')) {
    if (row.jszj && !isDirector(row, id)) continue
    if (!isConfirmed(row, id)) await fillEngineer(page, row)
    await fillAreaHeads(page, row)
  }
}

/** A plan without projects of an area of ours keeps its flag, unless it was corrected. */
function flagArea({ formData, returned, rows, fill }: Page) {
  const isOurs = rows('uf_y_prosub').some(row => holds(row.newarea, ownAreas))
  const areaflag = isOurs ? areaProject : companyProject
  if (isOurs || (returned && formData.areaflag)) fill({ areaflag, areaflag_name: areaFlagNames[areaflag] })
}

const isAreaHead = among('qyfzr')
/** Parts the entries of a row's record of opinions. */
const between = '    '
const entriesOf = ({ qyqzyj }: Project) => qyqzyj.split(between).filter(Boolean)
const nameOf = async ({ userInfo, value }: Page) => (await onAnyFailure(value.personName(userInfo.id), '')) || userInfo.objname

/** An entry begins with its writer's name, which may itself begin with that of another head. */
const writerOf = (entry: string, heads: string[]) =>
  heads.filter(name => entry.startsWith(name)).reduce((longest, name) => (name.length > longest.length ? name : longest), '')

/** The heads of a project's areas write into one column. What another has said there is in the record, under his name. */
async function leaveOutOthers(page: Page) {
  const name = await nameOf(page)
  for (const row of page.rows('uf_y_prosub'))
    if (isAreaHead(row, page.userInfo.id) && row.qyqzyj.includes(row.qyyj) && !entriesOf(row).includes(name + row.qyyj)) row.qyyj = ''
}

/** Only in his own rows, an entry for each submission. */
async function recordOpinions(page: Page) {
  const { rows, userInfo, value, currentnode } = page
  const name = await nameOf(page)
  const submissions = await onAnyFailure(value.submissions(name, currentnode), undefined)
  for (const row of rows('uf_y_prosub')) {
    if (!isAreaHead(row, userInfo.id) || !row.qyyj) continue
    const entries = entriesOf(row)
    const own = entries.filter(entry => writerOf(entry, [name, ...row.qyfzr_name.split(',')]) === name)
    // One that was saved, but never submitted, gives way.
    if (submissions !== undefined && own.length > num(submissions)) entries.splice(entries.lastIndexOf(own.at(-1)!), 1)
    row.qyqzyj = [...entries, name + row.qyyj].join(between)
  }
}

const review: Column[] = ['zrgcs', 'jszj', 'jszjyj', 'newarea']
/** An area head's opinion is read in the record, where it stands under his name. */
const usual = { hide: ['uf_y_prosub.qyyj'] } as const
const isNamed = among('jszj', 'cpjl', 'zrgcs', 'qrzrgcs', 'qyfzr', 'devmen', 'proleader')
const everybodyNamed = { ...usual, doAfterGetData: ownRows(isNamed, [...review, 'qyqzyj']) }

const seesNothing = ({ rows, userInfo }: Page) => !rows('uf_y_prosub').some(row => isNamed(row, userInfo.id))

/** We don't know who decides at these nodes. Whoever may see none of the projects is sent to the computer, and learns it on opening. */
const reading = {
  ...usual,
  doAfterGetData: [everybodyNamed.doAfterGetData, (page: Page) => seesNothing(page) && page.hint({ uf_y_prosub: useComputer })],
  submitBefore: (page: Page) => page.refuseIf(seesNothing(page), useComputer),
}

/** The products to be developed in a year; each approver sees his own projects. */
export default plan.workflow('8a8acee27bbf4a5f017bbf52d37d0502', '年度产品开发计划', {
  // The responsible engineers.
  '8a8acee27e89cc1f017e8b37f9244465': { ...usual, doAfterGetData: ownRows(alone('zrgcs'), ['zrgcs']) },
  // The technical directors.
  '8a8acee27bbf4a5f017bbf51a83e04c0': {
    ...usual,
    edit: ['uf_y_prosub.qrzrgcs!', 'uf_y_prosub.jszjyj!', 'uf_y_prosub.newarea'],
    doAfterGetData: [ownRows(isDirector, [...review, 'qrzrgcs']), fillPeople],
    watchers: {
      'uf_y_prosub.newarea': (page, row) => page.opening || fillAreaHeads(page, row),
      // Whom another director confirmed stays after a return, and whoever is proposed by now is read beside him.
      'uf_y_prosub.zrgcs': (page, row) => page.returned && isConfirmed(row, page.userInfo.id) && fillEngineer(page, row),
    },
    submitBefore: flagArea,
  },
  // The heads of the areas give their opinions.
  '8a8acee27bbf4a5f017bbf4a8d9d0035': {
    edit: ['uf_y_prosub.qyyj!'],
    doAfterGetData: [ownRows(isAreaHead, [...review, 'qrzrgcs', 'qyyj', 'qyqzyj']), leaveOutOthers],
    submitBefore: recordOpinions,
  },
  // They sign them.
  '8a8acee27bc33f8b017bc34d19ba0517': {
    ...usual,
    edit: ['uf_y_prosub.qyqzyj!'],
    doAfterGetData: ownRows(isAreaHead, [...review, 'qrzrgcs', 'qyqzyj']),
  },
  // The confirmed engineers name the developers.
  '8a8acee27bf1a509017bf267dab612d9': {
    ...usual,
    edit: ['uf_y_prosub.devmen!'],
    doAfterGetData: ownRows(alone('qrzrgcs'), ['qrzrgcs', 'devmen', 'jszjyj', 'qyqzyj']),
  },
  '8a8acee27bc896de017bc89f6b2610c3': everybodyNamed,
  '8a8acee27bbb46af017bbedfde4c52c5': reading,
  '8a8acee27bbb46af017bbee007c352e5': reading,
  '8a8acee27bbf4a5f017bbf83ff570ef7': reading,
  '8a8acee27be82209017bec2fddff7ad0': reading,
  '8a8acee27c1655a5017c1706ba8c55b3': reading,
  '8a8acee27c1655a5017c170750425700': reading,
  '8a8acee27c82d7e0017c8386075a7ebd': reading,
  '8a8acee27c9672c9017c970c942c16a0': reading,
})
