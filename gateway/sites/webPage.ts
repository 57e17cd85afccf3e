import type { HttpBindings } from '@hono/node-server'
import type { Hono } from 'hono'
import { html } from 'hono/html'

export type Site = Hono<{ Bindings: HttpBindings }>

/** A page of another system, for the phone's width. */
export const webPage = (title: string, content: ReturnType<typeof html>) =>
  html`<!doctype html>
    <html lang="zh-CN">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      ${content}
    </html>`
