import type { Component } from 'vue'
import type { FieldType } from '@/flow/definition/fields'
import type { Item } from '@/flow/definition/items'
import type { Values } from '@/flow/records'
import { onDemand } from '../onDemand'
import AmountControl from './controls/AmountControl.vue'
import ReadControl from './controls/ReadControl.vue'
import TypedControl from './controls/TypedControl.vue'
import { parts } from './parts'

const chosen = onDemand(parts.ChosenControl)
const files = onDemand(parts.FilesControl)
const markup = onDemand(parts.MarkupControl)

const controls: Record<FieldType, Component> = {
  text: TypedControl,
  textarea: TypedControl,
  number: TypedControl,
  Integer: TypedControl,
  digit: TypedControl,
  password: TypedControl,
  tel: TypedControl,
  time: chosen,
  date: chosen,
  selector: chosen,
  select: chosen,
  checkbox: chosen,
  singleRadio: onDemand(parts.RadioControl),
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
  button: onDemand(parts.ButtonControl),
}

/** Of a field that is drawn by itself: no table and no memo. */
export function controlOf({ key, type, disabled, money }: Item, record: Values): Component {
  const control = controls[type as FieldType]
  if (!disabled) return money && control === TypedControl ? AmountControl : control
  if (control === chosen || control === TypedControl) return ReadControl
  // A name tells that the value is an id, whatever the field was taken for.
  const named = record[`${key}_name`] && (control === markup || (control === files && !record[`${key}FileList`]?.length))
  return named ? ReadControl : control
}
