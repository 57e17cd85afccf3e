import type { Endpoints } from '../call'
import { account, signIn } from './account'
import { flow } from './flow'
import { flowFiles } from './flowFiles'
import { flowForm } from './flowForm'
import { flowLists } from './flowLists'
import { flowLookups } from './flowLookups'
import { messages } from './messages'
import { news } from './news'
import { people } from './people'
import { profile } from './profile'
import { search } from './search'
import { systemOpen } from './system'
import { tools, toolsOpen } from './tools'

/** What signed-in users may call, by name. */
export const endpoints: Endpoints = {
  ...account,
  ...flow,
  ...flowFiles,
  ...flowForm,
  ...flowLists,
  ...flowLookups,
  ...messages,
  ...news,
  ...people,
  ...profile,
  ...search,
  ...tools,
}
/** What answers without a session. */
export const openEndpoints: Endpoints = { ...signIn, ...systemOpen, ...toolsOpen }
