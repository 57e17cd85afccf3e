/** An article as the company's departments publish it. */
export interface ArticleText {
  /** So many days ago. */
  days: number
  /** Who publishes it. */
  unit: string
  subject: string
  /** A paragraph a line, or markup. `{3}` is the date three days after publication. */
  text: string
  /** Attachments: their names, and what stands in them. A picture needs no words. */
  files?: Record<string, string>
}
