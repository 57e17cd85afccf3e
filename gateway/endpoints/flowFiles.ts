import { type Endpoints, Refusal } from '../call'
import { newId } from '../accounts/cipher'
import type { Database } from '../database'

const listed = ({ id, objname }: { id: string; objname: string }) => ({
  id,
  objname,
  downloadurl: `/download/${id}/${encodeURIComponent(objname)}`,
})
const filesOf = (db: Database, ids: string[]) =>
  ids.flatMap(id => db.all<{ id: string; objname: string }>('select id, objname from attach where id = ?', id).map(listed))

export const flowFiles: Endpoints = {
  getAttachByIds: ({ attachids }, { db }) => filesOf(db, String(attachids ?? '').split(',')),
  uploadAttach: async ({ file }, { db, user }) => {
    if (!(file instanceof File) || !file.size) throw new Refusal('请选择要上传的文件')
    const row = { id: newId(), objname: file.name, type: file.type, person: user.id }
    db.insert('attach', [{ ...row, content: new Uint8Array(await file.arrayBuffer()) }])
    return listed(row)
  },
}
