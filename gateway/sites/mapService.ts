import { html } from 'hono/html'
import type { Settings } from '../../scripts/settings.mjs'
import { metresBetween } from '../../src/pages/workArea/CRMStore/parts/distance'
import { decipher } from '../accounts/cipher'
import { market } from '../map/market'
import { areas } from '../map/places'
import { drawTile } from '../map/tiles'
import { type Site, webPage } from './webPage'

const longestWait = 5 * 60_000

/** In the place of the company's map service and of its report server. */
export function addMapSites(site: Site, { app }: Settings) {
  site.get('/map/tiles/:zoom{\\d+}/:column{\\d+}/:row{\\d+}', context => {
    const { zoom, column, row } = context.req.param()
    if (Number(zoom) > 18 || Math.max(Number(column), Number(row)) >= 2 ** Number(zoom)) return context.notFound()
    const headers = { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' }
    return context.body(drawTile(Number(zoom), Number(column), Number(row)), 200, headers)
  })

  // Whoever stands far from every sample city is in the nearest district all the same.
  site.get('/map/v3/geocode/regeo', context => {
    const [longitude = NaN, latitude = NaN] = (context.req.query('location') ?? '').split(',').map(Number)
    if (context.req.query('key') !== app.mapKey || Number.isNaN(longitude + latitude)) return context.json({ status: '0' })
    const here = { latitude, longitude }
    const { id, name, city } = areas.toSorted((a, b) => metresBetween(here, a) - metresBetween(here, b))[0]!
    const province = city.province.name
    const addressComponent = { province, city: city.name === province ? [] : city.name, district: name, adcode: id }
    return context.json({ status: '1', regeocode: { addressComponent } })
  })

  function reported(encryData = '') {
    try {
      const { user, cust, timestamp } = JSON.parse(decipher(encryData, app.biAesKey))
      if (user && Date.now() - timestamp < longestWait) return market().customers.find(({ custCode }) => custCode === cust)
    } catch {
      return
    }
  }
  site.get('/portal/bi/cust1201VElto', context => {
    const customer = reported(context.req.query('encryData'))
    if (!customer) return context.text('链接已失效，请返回后重新打开', 403)
    const { custName, custCode, level, sales, receivable, stores } = customer
    const figures = { 客户编码: custCode, 客户等级: level, '本年销量（元）': sales, '应收（元）': receivable, 门店: stores.length }
    const rows = Object.entries(figures).map(
      ([name, value]) =>
        html`<p style="display: flex; justify-content: space-between">${name}<b>${value.toLocaleString('zh-CN') || '-'}</b></p>`,
    )
    return context.html(
      webPage(
        'BI报表',
        html`<body style="margin: 24px; color: #1f2329; font: 16px/1.7 system-ui, sans-serif">
          <h1 style="font-size: 20px">${custName}</h1>
          ${rows}
        </body>`,
      ),
    )
  })
}
