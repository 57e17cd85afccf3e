/** An empty record for these fields, with the companions that hold names and files. */
export const emptyRecord = (keys: string[]): Record<string, any> =>
  Object.fromEntries(
    keys.flatMap(key => [
      [key, ''],
      [`${key}_name`, ''],
    ]),
  )
