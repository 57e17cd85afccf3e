import { html } from 'hono/html'
import type { Database } from '../database'
import { type Site, webPage } from './webPage'

/** The web page that a message of another system may lead to. Its address tells nothing that the message does not. */
export function addMessages(app: Site, db: Database) {
  app.get('/portal/message/:id', context => {
    const message = db.get('select * from systemmessage where id = ?', context.req.param('id'))
    if (!message) return context.notFound()
    return context.html(
      webPage(
        message.title,
        html`
          <body style="max-width: 640px; margin: auto; padding: 32px 20px; color: #1f2329; font: 16px/1.8 system-ui, sans-serif">
            <h1 style="font-size: 22px; line-height: 1.4">${message.title}</h1>
            <p style="color: #9aa0a8">${message.created.slice(0, 16)}</p>
            <p style="white-space: pre-line">${message.content}</p>
          </body>
        `,
      ),
    )
  })
}
