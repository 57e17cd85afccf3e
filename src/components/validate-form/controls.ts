import { type Component, defineAsyncComponent } from 'vue'
import type { Item } from '@/flow/definition/items'
import type { Values } from '@/flow/records'
import AmountControl from './controls/AmountControl.vue'
import ReadControl from './controls/ReadControl.vue'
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

export function controlOf({ key, type, disabled, money }: Item, record: Values): Component {
  const control = controls[type] ?? (money ? AmountControl : TypedControl)
  if (!disabled) return control
  if (control === chosen || !(type in controls)) return ReadControl
  // A name tells that the value is an id, whatever the field was taken for.
  const named = record[`${key}_name`] && (control === markup || (control === files && !record[`${key}FileList`]?.length))
  return named ? ReadControl : control
}
