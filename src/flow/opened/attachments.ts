import { differs } from './entries'
import type { Attachment } from '../definition/fields'
import type { FormPage } from './form-page'
import type { Item } from '../definition/items'
import type { Values } from '../records'

/** The names and addresses of the attachments that have none yet; the form shows meanwhile. */
export async function listFiles(page: FormPage) {
  const { formData, items } = page.sheet
  const records: [Values, Item[]][] = [[formData, items]]
  for (const { key, subItemsList } of items) if (subItemsList) for (const row of formData[key]) records.push([row, subItemsList])
  const idsOf = (record: Values, key: string): string[] => record[key].split(',').filter(Boolean)
  const holders = records.flatMap(([record, fields]) =>
    fields.filter(({ key }) => record[`${key}FileList`]).map(({ key }) => ({ record, key, list: `${key}FileList` })),
  )
  const listed = (record: Values, list: string, id: string) => record[list].find((file: Attachment) => file.id === id)
  const attachids = holders.flatMap(({ record, key, list }) => idsOf(record, key).filter(id => !listed(record, list, id)))
  const reply = attachids.length ? page.call('getAttachByIds', { attachids, requestid: page.requestid }) : Promise.resolve([])
  const files: { id: string; objname: string; downloadurl: string }[] | undefined = await reply.catch(() => undefined)
  page.filesFailed = !files
  const found = new Map(files?.map(({ id, objname, downloadurl }) => [id, { id, name: objname, url: downloadurl, readOnly: true }]))
  // By now the approver may have added some.
  for (const { record, key, list } of holders) {
    const now = idsOf(record, key).flatMap(id => listed(record, list, id) ?? found.get(id) ?? [])
    if (differs(now, record[list])) record[list] = now
  }
}
