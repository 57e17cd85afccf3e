import { appVersion } from '../../src/config/constants'
import type { ToolEntry } from '../../src/config/tools'
import { type Call, type Endpoints, Refusal } from '../call'
import { signOnAddress } from '../sites/systemPage'
import { editableTools, firstTools, fixedTools, toolCategories } from '../tables/tools'
import { flowLists } from './flowLists'

function chosen({ db, user }: Call): ToolEntry[] {
  const stored = db.get('select tools from oftentool where person = ?', user.id)
  if (!stored) return firstTools
  return String(stored.tools)
    .split(',')
    .flatMap(id => editableTools.filter(tool => tool.id === id))
}
/** Keeps what a person chose in his order, as ids joined by ",". */
function choose(ids: (string | undefined)[], { db, user }: Call) {
  const known = [...new Set(ids)].filter(id => editableTools.some(tool => tool.id === id))
  db.insert('oftentool', [{ person: user.id, tools: known.join() }], 'or replace')
}

const getUserOftenAppList: Endpoints[string] = (_, call) =>
  [...fixedTools, ...chosen(call)].map(({ id, ...tool }, ordernum) => ({ ...tool, appdetailid: id, configtype: tool.level, ordernum }))

const modifyUserOftenAppList: Endpoints[string] = ({ appdetails }, call) => {
  const inOrder = (appdetails as ToolEntry[]).toSorted((a, b) => a.ordernum! - b.ordernum!)
  choose(
    inOrder.map(({ appdetailid, id }) => appdetailid ?? id),
    call,
  )
}

const manageUserOftenApp: Endpoints[string] = ({ appdetailid, operatetype }, call) => {
  if (!editableTools.some(({ id }) => id === appdetailid)) throw new Refusal('该应用不能添加或移除')
  const others = chosen(call)
    .map(({ id }) => id)
    .filter(id => id !== appdetailid)
  choose(operatetype === 'D' ? others : [...others, appdetailid], call)
}

const getExtendsSysSignInfo: Endpoints[string] = ({ keyname }, { user, settings }) => {
  const address = signOnAddress(keyname, user, settings)
  if (!address) throw new Refusal('未找到该系统')
  return address
}

export const tools: Endpoints = {
  getUserOftenAppList,
  modifyUserOftenAppList,
  manageUserOftenApp,
  listAllAppDetail: () => toolCategories,
  listAppDetailByCategoryId: ({ categoryId }) => toolCategories.find(({ id }) => id === categoryId)?.childList ?? [],
  countAppTodoInfo: (_, call) => [{ keyname: 'waitHandle', cnt: flowLists.countApprovalTodo!({}, call) }],
  getExtendsSysSignInfo,
}

export const toolsOpen: Endpoints = {
  /** The app is served from here, so its newest version is the one beside this file. */
  getNewVersion: ({ version }, { settings }) => ({
    updateflag: version === appVersion ? '0' : '1',
    url: new URL('/', settings.app.veltomoaPath).href,
    updateType: 2,
    version: appVersion,
    forceupdate: '0',
  }),
}
