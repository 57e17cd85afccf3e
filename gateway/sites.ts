import type { HttpBindings } from '@hono/node-server'
import type { Hono } from 'hono'
import type { Database } from './database'
import { addQrLogin } from './qrlogin'

/** What stands beside the gateway in a company: downloads and the object storage. */
export function addSites(app: Hono<{ Bindings: HttpBindings }>, db: Database) {
  addQrLogin(app, db)
  const file = (id: string) => db.get<{ objname: string; type: string; content: Uint8Array }>('select * from attach where id = ?', id)
  app.get('/download/:id/:name?', context => {
    const found = file(context.req.param('id'))
    if (!found) return context.notFound()
    return context.body(Buffer.from(found.content), 200, {
      'content-type': found.type || 'application/octet-stream',
      'content-disposition': `attachment; filename*=UTF-8''${encodeURIComponent(found.objname)}`,
      'x-content-type-options': 'nosniff',
    })
  })
}
