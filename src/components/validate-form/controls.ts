import { type Component, defineAsyncComponent } from 'vue'
import TypedControl from './controls/TypedControl.vue'
import { parts } from './parts'

const onDemand = (load: () => Promise<{ default: Component }>) => defineAsyncComponent({ loader: load, delay: 0 })
const chosen = onDemand(parts.ChosenControl)
const files = onDemand(parts.FilesControl)
const markup = onDemand(parts.MarkupControl)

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
  singleRadio: onDemand(parts.RadioControl),
  button: onDemand(parts.ButtonControl),
}
export const controlOf = (type: string) => controls[type] ?? TypedControl
