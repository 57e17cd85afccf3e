import { type Component, defineAsyncComponent } from 'vue'
import TypedControl from './controls/TypedControl.vue'

const onDemand = (load: () => Promise<{ default: Component }>) => defineAsyncComponent({ loader: load, delay: 0 })
const chosen = onDemand(() => import('./controls/ChosenControl.vue'))
const files = onDemand(() => import('./controls/FilesControl.vue'))
const markup = onDemand(() => import('./controls/MarkupControl.vue'))

/** The control of each field type; what is not named here is typed. */
const controls: Record<string, Component> = {
  time: chosen,
  date: chosen,
  selector: chosen,
  select: chosen,
  checkbox: chosen,
  tab: chosen,
  browser: chosen,
  multBrowser: chosen,
  addPersonnel: chosen,
  addSinglePersonnel: chosen,
  addOrganizationBrowser: chosen,
  addSingleOrganizationBrowser: chosen,
  uploadFile: files,
  upload: files,
  html: markup,
  singleRow: markup,
  singleRadio: onDemand(() => import('./controls/RadioControl.vue')),
  button: onDemand(() => import('./controls/ButtonControl.vue')),
}
export const controlOf = (type: string) => controls[type] ?? TypedControl
