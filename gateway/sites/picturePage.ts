import { html } from 'hono/html'
import { makeFile } from '../make/attachments'
import { type Site, webPage } from './webPage'

/** The legacy web office's page for a picture that the sales force took. Here every id shows the sample photo. */
export function addPicturePage(app: Site) {
  app.get('/portal/app/sale/showpicture.jsp', context => {
    const imageid = context.req.query('imageid')
    if (!imageid) return context.text('没有这张照片', 404)
    const { type, content } = makeFile('照片.png')
    return context.html(
      webPage(
        'SFA照片',
        html`
          <body style="margin: 0; color: #9aa0a8; font: 14px/1.7 system-ui, sans-serif; text-align: center">
            <img src="data:${type};base64,${content.toString('base64')}" alt="SFA照片" style="width: 100%" />
            <p style="padding: 0 16px; overflow-wrap: anywhere">${imageid}<br />演示环境显示的是示例照片。</p>
          </body>
        `,
      ),
    )
  })
}
