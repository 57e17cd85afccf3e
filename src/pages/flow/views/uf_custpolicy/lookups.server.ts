import { rows } from '@gateway/lookup'

export const levelNamed = (name: string) =>
  rows('id')`from selectitem where objname = ${name} and typeid = '8a8ad0f867d9b20c0167e9a8b21f37a0'`

/** In percent. */
export const supportRatio = (version: string, level: string, customerType: string) =>
  rows('zcbl')`from uf_blpz where bblx = ${version} and csjb = ${level} and khlx = ${customerType}`
