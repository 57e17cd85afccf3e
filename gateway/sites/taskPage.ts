import { html, raw } from 'hono/html'
import { webPage } from './webPage'

interface Task {
  system: string
  requestname: string
  creator: string
  createdate: string
  /** What the request says: labels and texts. */
  details: [string, string][]
  /** Still to be handled by whoever looks at it. */
  open: boolean
  /** What is said of it otherwise. */
  state: string
  /** Where the page submits to, with what proves who it is. */
  submit: { path: string; body: Record<string, string> }
  /** Allows pictures to be stored. */
  storage: { dir: string; policy: string }
}

/** A task page of another system: it talks to the app around it through messages. */
export const taskPage = ({ system, requestname, creator, createdate, details, open, state, submit, storage }: Task) =>
  webPage(
    requestname,
    html`
      <style>
        body {
          margin: 0;
          padding: 16px;
          font:
            15px/1.6 system-ui,
            sans-serif;
          color: #333;
          background: #f5f6f7;
        }
        section {
          padding: 16px;
          border-radius: 8px;
          background: #fff;
        }
        h1 {
          margin: 0 0 8px;
          font-size: 17px;
        }
        small {
          color: #888;
        }
        textarea {
          box-sizing: border-box;
          width: 100%;
          height: 88px;
          margin: 12px 0;
          padding: 8px;
          border: 1px solid #ddd;
          border-radius: 6px;
          font: inherit;
        }
        button {
          min-height: 44px;
          padding: 0 16px;
          border: 1px solid #ccc;
          border-radius: 6px;
          background: #fff;
          font: inherit;
        }
        button[type='submit'] {
          border-color: #39b54a;
          background: #39b54a;
          color: #fff;
        }
        img {
          display: block;
          max-width: 100%;
          margin-top: 12px;
        }
      </style>
      <section>
        <small>${system}</small>
        <h1>${requestname}</h1>
        <p>发起人：${creator}<br />发起日期：${createdate}</p>
        <p>${details.map(([label, text]) => html`${label}：${text}<br />`)}</p>
        ${
          open
            ? html`<form>
                <textarea name="opinion" aria-label="审批意见">同意</textarea>
                <button type="submit">提交</button>
                <button type="button" id="photo">拍照上传</button>
                <button type="button" id="back">返回</button>
              </form>`
            : state
        }
        <p id="message" role="status"></p>
      </section>
      <script>
        const { submit, storage } = ${raw(JSON.stringify({ submit, storage }).replaceAll('<', '\\u003c'))}
        const app = document.referrer ? new URL(document.referrer).origin : location.origin
        const post = message => parent.postMessage(message, app)
        const tell = text => (document.querySelector('#message').textContent = text)

        post({ action: 'setTitle', msg: document.title })
        document.querySelector('form')?.addEventListener('submit', async event => {
          event.preventDefault()
          const form = event.target
          const button = form.querySelector('[type=submit]')
          button.disabled = true
          const body = JSON.stringify({ ...submit.body, opinion: form.opinion.value })
          const answer = await fetch(submit.path, { method: 'POST', body }).catch(() => undefined)
          if (answer?.ok) {
            form.remove()
            tell('提交成功')
            return post({ action: 'flowSubmit' })
          }
          button.disabled = false
          tell(answer ? await answer.text() : '网络异常，请重试')
        })
        document.querySelector('#back')?.addEventListener('click', () => post({ action: 'back' }))
        document.querySelector('#photo')?.addEventListener('click', () =>
          post({
            action: 'uploadImgToOss',
            baseCfg: { name: document.title, watermark: [document.title, new Date().toLocaleString('zh-CN')] },
            OSSCfg: { host: app + '/oss', ...storage },
            callback: 'showPicture',
          }),
        )
        function showPicture({ status, url, name }) {
          if (status !== 'success') return tell('上传失败')
          const picture = Object.assign(new Image(), { src: url, alt: name })
          document.querySelector('section').append(picture)
        }
        addEventListener('message', ({ source, data }) => {
          if (source === parent && data.callback === 'showPicture') showPicture(data.data)
        })
      </script>
    `,
  )
