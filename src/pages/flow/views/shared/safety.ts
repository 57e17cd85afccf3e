import { assumed, daysBetween, field, type HasRows, type PageWith, type Shared, today } from '@/flow'

export const overdue = { dostatus: '8a8acee2798c7ba001798e05e9c74958', dostatus_name: '逾期' }

/** What is to be done after an accident or an incident. */
export const actions = (label: string) =>
  field.table(label, {
    ...assumed({ measure: field.longText('措施内容'), dutyman: field.person('责任人') }),
    dodate: field.date('完成期限'),
    dostatus: field.select('状态'),
  })

/**
 * An action is overdue from the day after it was due, whatever its status was; one without a due date has no status.
 * One that was given more time is overdue no longer, and nobody knows any more what its status was.
 */
export const markOverdue =
  <T extends string>(...tables: T[]): Shared<HasRows<T, 'dodate' | 'dostatus' | 'dostatus_name'>> =>
  ({ rows }) => {
    for (const row of tables.flatMap(table => rows(table))) {
      if (row.dodate && daysBetween(row.dodate.slice(0, 10), today()) > 0) Object.assign(row, overdue)
      else if (!row.dodate || row.dostatus === overdue.dostatus) Object.assign(row, { dostatus: '', dostatus_name: '' })
    }
  }

/** A node at which a date is entered that must lie so many whole days after another. While one of them is empty, nothing is refused. */
export const daysApart = <E extends string, L extends string>(earlier: E, later: L, least: number, message: string) => ({
  edit: [later],
  submitBefore: ({ formData, refuseIf }: NoInfer<PageWith<E | L>>) =>
    refuseIf(daysBetween(formData[earlier], formData[later]) < least, message),
})
