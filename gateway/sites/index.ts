import type { Context } from 'hono'
import { cors } from 'hono/cors'
import type { Settings } from '../../scripts/settings.mjs'
import { type Person, Refusal } from '../call'
import { makeToken, readSecret, readToken } from '../accounts/cipher'
import type { Database } from '../database'
import { addMapSites } from './mapService'
import { detailsOf } from '../selfService/filing'
import { addBooking } from '../selfService/travel'
import { addMessages } from './messagePage'
import { addPicturePage } from './picturePage'
import { addQrLogin } from './qrlogin'
import { findPerson } from '../accounts/sessions'
import { addSystems } from './systemPage'
import { taskPage } from './taskPage'
import type { Site } from './webPage'
import { mayRead, submit, waitingStep } from '../workflow'

const longestVisit = 30 * 60_000

/** What stands beside the gateway in a company: downloads, the object storage, and the systems whose pages the app shows. */
export function addSites(app: Site, db: Database, settings: Settings) {
  addQrLogin(app, db, settings)
  // Where the company's older app is downloaded.
  app.get('/download/app', context => context.html('<!doctype html><meta charset="utf-8"><h1>澜app</h1><p>演示环境不提供安装包。</p>'))
  addFiles(app, db, settings)
  addTasks(app, db, settings)
  addSystems(app, settings)
  addMapSites(app, settings)
  addBooking(app, settings)
  addMessages(app, db)
  addPicturePage(app)
}

function addFiles(app: Site, db: Database, { gateway }: Settings) {
  const file = (id: string) => db.get<{ objname: string; type: string; content: Uint8Array }>('select * from attach where id = ?', id)
  // The older office portal keeps the contracts' files, and stands on another host than the app.
  app.use('/portal/files/*', cors())
  app.on('GET', ['/download/:id/:name?', '/portal/files/:id'], context => {
    // The download server's file service takes the id as a parameter.
    const found = file(context.req.query('attachid') ?? context.req.param('id')!)
    if (!found) return context.notFound()
    return context.body(Buffer.from(found.content), 200, {
      'content-type': found.type || 'application/octet-stream',
      'content-disposition': `attachment; filename*=UTF-8''${encodeURIComponent(found.objname)}`,
      'x-content-type-options': 'nosniff',
    })
  })

  app.get('/oss/*', context => {
    const found = file(context.req.path)
    return found ? context.body(Buffer.from(found.content), 200, { 'content-type': 'image/jpeg' }) : context.notFound()
  })
  // Takes pictures into the folder that a task page was given.
  app.post('/oss', async context => {
    const { file: picture, key, policy } = await context.req.parseBody()
    const { dir, until } = readToken(String(policy), gateway.bpmKey)
    const path = `/oss/${String(key)}`
    const allowed = Date.now() < until && path.startsWith(`/oss/${dir}/`) && /^[\w/.-]+$/.test(path) && picture instanceof File
    if (!allowed) return context.text('', 403)
    const content = new Uint8Array(await picture.arrayBuffer())
    db.insert('attach', [{ id: path, objname: picture.name, type: 'image/jpeg', content }], 'or replace')
    return context.text('')
  })
}

/** The older office portal and the BPM system: each shows a task and submits it by itself. */
function addTasks(app: Site, db: Database, { gateway }: Settings) {
  /** How each system knows who looks at its page. */
  const signIn: Record<string, (proof: string) => Person | undefined> = {
    portal: proof => findPerson(db, 'id', readSecret(proof, gateway.privateKey)),
    bpm(proof) {
      const { account, timestamp } = readToken(proof, gateway.bpmKey)
      return Date.now() - timestamp < longestVisit ? findPerson(db, 'loginname', account) : undefined
    },
  }
  const whoIs = (system: string, proof: string) => {
    try {
      return signIn[system]!(proof)
    } catch {
      return
    }
  }

  const show = (system: string, title: string, proof: string, requestid: string) => (context: Context) => {
    // The parts stand as they were written: a plus is a plus.
    const parts = new URLSearchParams(new URL(context.req.url).search.replaceAll('+', '%2B'))
    const part = (name: string) => parts.get(name) ?? ''
    const user = whoIs(system, part(proof))
    const request = db.get(
      `select r.*, c.objname as creator, n.objname as node from requestbase r join humres c on c.id = r.creater
       left join nodeinfo n on n.id = r.currentnodeid where r.id = ? and r.site = ?`,
      part(requestid),
      system,
    )
    if (!user || !request || !mayRead(db, request.id, user.id, true)) return context.text('登录已失效，请返回后重新打开', 403)
    const dir = `tasks/${request.id}`
    const policy = makeToken({ dir, until: Date.now() + longestVisit }, gateway.bpmKey)
    const body = { proof: part(proof), requestid: request.id, node: request.currentnodeid }
    const { requestname, creator, createdate } = request
    const open = !!waitingStep(db, request.id, user.id)
    return context.html(
      taskPage({
        system: title,
        requestname,
        creator,
        createdate,
        details: detailsOf(db, request.id),
        open,
        state: request.isdelete ? '该流程已删除' : request.isfinished ? '该流程已办结' : `该流程正在审批中，当前节点：${request.node}`,
        submit: { path: `/${system}/submit`, body },
        storage: { dir, policy },
      }),
    )
  }
  app.get('/portal/x5/UI2/v_/portal/vlt-m/indexForUni2Task.w', show('portal', '办公门户', 'humresId', 'processId'))
  app.get('/bpm/mobile/transitPage', show('bpm', 'BPM 流程平台', 'bnsToken', 'id'))

  app.post('/:system{portal|bpm}/submit', async context => {
    const { proof, requestid, node, opinion } = await context.req.json()
    const user = whoIs(context.req.param('system'), String(proof))
    const request = db.get('select id from requestbase where id = ? and site = ?', requestid, context.req.param('system'))
    if (!user || !request) return context.text('登录已失效，请返回后重新打开', 403)
    try {
      submit(db, user, requestid, String(node), String(opinion ?? ''))
      return context.text('')
    } catch (fault) {
      if (fault instanceof Refusal) return context.text(fault.message, 409)
      throw fault
    }
  })
}
