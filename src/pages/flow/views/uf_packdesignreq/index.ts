import { holds, keysOf, onAnyFailure, showBy } from '@/flow'
import { changeType } from './cycle'
import { type Page, request, tables } from './fields'
import { materials, productLines, productPackaging, states } from './options'
import { firstFun } from './planDate'

const showMaterials = showBy('programsort2', materials)

/** Shows the tables of the programme sorts and product types. A product line that shows already stays. */
function watchProgramsort2(page: Page) {
  const { formData, show } = page
  if (!formData.programsort2) return show(['producttype', ...keysOf(tables)], false)
  if (formData.programsort === productPackaging)
    for (const [type, table] of Object.entries(productLines)) if (holds(formData.producttype, type)) show(['producttype', table])
  showMaterials(page)
}

/** No sort asks for these tables, so they are worth seeing only when somebody filled them. */
function hideUnused({ rows, show }: Page) {
  for (const table of ['uf_desreq_sub11', 'uf_desreq_sub13', 'uf_desreq_sub18', 'uf_desreq_sub19'] as const)
    if (!rows(table).length) show(table, false)
}

/** After a return, it may be that of another sort. */
function lockFinalCycle({ formData, returned, edit }: Page) {
  if (formData.finalcycle && !returned) edit('finalcycle', false)
}

/** The final cycle starts as the design cycle from before it is computed anew; a designer, once named, stays. */
function assign({ formData, edit }: Page) {
  formData.finalcycle ||= formData.descycle
  if (formData.designer) edit('designer', false)
}

/** After a return, a final cycle from before it goes with the design cycle. On opening it stays as it was given, and the other is read beside it. */
function changeCycles(page: Page) {
  const { formData, originalFormData, returned } = page
  const former = [originalFormData.finalcycle, formData.descycle]
  changeType(page)
  if (returned && formData.descycle && former.includes(formData.finalcycle)) formData.finalcycle = formData.descycle
}

/** Follows the approver's choice only: the state in which the request arrives asks for nothing. */
function watchProgramstates({ formData: { programstates }, opening, show, require }: Page) {
  if (opening) return
  show('finishattach', holds(programstates, [states.drafted, states.finished]))
  require('finishattach', programstates === states.finished)
}

/** The sorts that belong with the one in which the request arrives. */
async function offerSorts({ formData, find, setOptions }: Page) {
  const sorts = await onAnyFailure(find.optionsBeside([formData.programsort2]), [])
  if (sorts.length) setOptions('programsort2', sorts)
}

const reading = {
  hide: ['producttype', ...Object.values(productLines)],
  watchers: { programsort2: watchProgramsort2 },
  doAfterGetData: hideUnused,
} as const
const assigning = { ...reading, edit: ['programsort2', 'finalcycle', 'designer'], doAfterGetData: [hideUnused, offerSorts] } as const

/** At one node these product lines show whatever types were chosen. */
const alwaysShown: string[] = ['uf_desreq_sub01', 'uf_desreq_sub02', 'uf_desreq_sub03', 'uf_desreq_sub07']

/** Orders the design of packages and of printed matter. */
export default request.workflow('8a8ad09445abdf3b0145cc77028c59c5', '设计需求单', {
  '8a8ad0de6589676d016589723b920572': {
    ...assigning,
    watchers: { programsort2: [lockFinalCycle, assign, watchProgramsort2, changeCycles] },
  },
  '8a8ad0944602b91b01460801c1d42309': {
    ...assigning,
    watchers: { programsort2: [assign, watchProgramsort2, changeCycles] },
  },
  '8a8ad0944602b91b014608023e0923f4': {
    ...reading,
    // The reminder goes to the server only, so here it would stand empty.
    hide: [...reading.hide, 'reminddate'],
    edit: ['programstates', 'finishattach'],
    watchers: { ...reading.watchers, programstates: watchProgramstates },
    doAfterGetData: [hideUnused, firstFun],
    writes: ['planDate', 'remindDate'],
  },
  '8a8ad0944602b91b01460802a52f24e0': { ...reading, hide: reading.hide.filter(key => !alwaysShown.includes(key)) },
  '8a8ad09445ff33e70145ffe9659d48d0': reading,
  '8a8acee27ae0e6ac017ae18a7b4d0450': reading,
  '8a8ad09445ff33e70145ffe9ba264aa5': reading,
  '8a8ad0944602b91b01460800fdaa221e': reading,
  '8a8ad094495fe5d101496543fc0628ad': reading,
  '8a8acee27ae0e6ac017ae19f2a8f13d4': reading,
  '8a8ad0de69fb3c63016a00d262c66f76': reading,
})
