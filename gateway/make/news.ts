/*
 * Stores the company's articles with their files, each under the module that holds it. `makeNews`
 * takes every article through the same steps: id, files, date, markup, row. The table `attach` has
 * to exist already, while the article tables are defined here.
 */
import { daysAfter, formatDate } from '../../src/utils/dates'
import type { Database } from '../database'
import type { ArticleText } from '../tables/articleType'
import { culture, latest, market, reports } from '../tables/companyNews'
import { notices, regulations } from '../tables/notices'
import { makeFile } from './attachments'
import { idFrom, moment, numberFrom } from './chance'

/** The articles by the modules of the document system that hold them. */
const modules: Record<string, ArticleText[]> = {
  10393: notices,
  10973: regulations,
  10401: culture,
  10402: latest,
  10403: market,
  10405: reports,
}
const tables = `
  create table article (
    id text primary key, module text, subject text, unit text, created text, content text, attachids text, readings integer
  );
  create table articleread (person text, article text, primary key (person, article));
`

/**
 * `{3}` in a text becomes the date three days after the article's own: 4月2日 for one of 30 March.
 * This keeps deadlines in step with dates that move.
 */
function markupOf({ text, unit }: ArticleText, created: string): string {
  const paragraphs = text
    .replace(/\{(\d+)\}/g, (_, days) => formatDate(daysAfter(created, Number(days)), 'M月d日'))
    .split('\n')
    .map(line => (line.startsWith('<') ? line : `<p>${line}</p>`))
  // Lines that start with `<` were left as markup above; the others became paragraphs.
  return `${paragraphs.join('')}<p align="right">${unit}<br>${formatDate(created, 'yyyy年M月d日')}</p>`
}

export function makeNews(db: Database) {
  db.define(tables)
  for (const [module, articles] of Object.entries(modules))
    for (const article of articles) {
      const { subject, unit, days, files = {} } = article
      const id = idFrom('article', subject)
      // The article's id is part of the file's, so two articles may carry files of the same name.
      const attached = Object.entries(files).map(([name, text]) => ({ id: idFrom(id, name), ...makeFile(name, text) }))
      // An article without files passes an empty list here and gets an empty `attachids`.
      db.insert('attach', attached)
      const created = moment(days, id)
      const row = { id, module, subject, unit, created, content: markupOf(article, created) }
      // Older articles have more readers: 5 days give 200 to 289.
      const readings = 40 * days + (numberFrom(id) % 90)
      db.insert('article', [{ ...row, attachids: attached.map(file => file.id).join(), readings }])
    }
}
