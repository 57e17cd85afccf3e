import type { Endpoints } from '../call'
import { selfService } from '../selfService'
import { account, signIn } from './account'
import { apartments } from './apartments'
import { contracts } from './contracts'
import { flow } from './flow'
import { flowFiles } from './flowFiles'
import { flowForm } from './flowForm'
import { flowLists } from './flowLists'
import { flowLookups } from './flowLookups'
import { inspections } from './inspections'
import { messages } from './messages'
import { news } from './news'
import { people } from './people'
import { profile } from './profile'
import { schedules } from './schedules'
import { search } from './search'
import { services } from './services'
import { storeMap } from './storeMap'
import { systemOpen } from './system'
import { talks } from './talks'
import { tools, toolsOpen } from './tools'

/** What signed-in users may call, by name. */
export const endpoints: Endpoints = {
  ...account,
  ...apartments,
  ...contracts,
  ...flow,
  ...flowFiles,
  ...flowForm,
  ...flowLists,
  ...flowLookups,
  ...inspections,
  ...messages,
  ...news,
  ...people,
  ...profile,
  ...schedules,
  ...search,
  ...services,
  ...storeMap,
  ...selfService,
  ...talks,
  ...tools,
}
/** What answers without a session. */
export const openEndpoints: Endpoints = { ...signIn, ...systemOpen, ...toolsOpen }
