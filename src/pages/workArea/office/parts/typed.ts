const signs: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '\n': '<br>' }
/** What was typed on the phone, for a field that holds markup. */
export const asMarkup = (text: string) => text.replace(/[&<>\n]/g, sign => signs[sign]!)

/** An empty record for these fields, with the companions that hold names and files. */
export const emptyRecord = (keys: string[]): Record<string, any> =>
  Object.fromEntries(
    keys.flatMap(key => [
      [key, ''],
      [`${key}_name`, ''],
    ]),
  )
