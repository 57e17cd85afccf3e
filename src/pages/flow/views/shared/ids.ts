/* The server's ids that forms of several topics name. */

/** Option lists, for `field.select` and `field.checks`. */
export const lists = {
  companies: '8a8ad0944c2a49d5014c2bfe0e5915eb',
  ranks: '402881ea0b1c751a010b1ccf13390001',
  customerLevels: '8a8ad094443ef8e10144437dc14e396f',
  requestStates: '8a8ad09d410144130141078301bc0e5a',
  workStates: '2c91a0302bbcd476012be610b42d0a38',
  /** Two trees of provinces, with their cities and districts below them. */
  areas: '8a8ad09d3bae3afd013bb0f39dc724ed',
  regions: '8a8ad0a03bdfcae1013c046b2c520f3b',
}

/** Browse types, for `field.record` and `field.records`. */
export const pickers = {
  staff: '8a8ad09449e0222b014a03440a4074bc',
  division: '8a8ad0a03aaf506a013aaf847a063f54',
  document: '402881e70ebfb96c010ebfbf16de0004',
  /** A customer's master record, by its name. */
  customerMaster: '8a8ad0a03a7190d3013a72af408a0e56',
  /** A customer's finance record, by its code. */
  customerFinance: '8a8ad0a03e6d8390013e738bbbd80b58',
  customerName: '2c90e41640309b38014030c6b6d10030',
  project: '8a8ad09446cd040f0146dab51d8632f3',
  reportedProject: '8a8ad09446cd040f0146d5966a571816',
}

/** The centres that sell. */
export const centres = {
  retail: '8a8ad0a038d53d3a0138d589b8b60065',
  keyAccounts: '8a8ad0a038d53d3a0138d54023200006',
}

/** The divisions that sell to building projects. */
export const projectDivisions: [string, string, string] = [
  '402883253280f3db0132811655c3000a',
  '8a8ad09d44971c8801449f314b306c28',
  '402883253280f3db01328114ab5f0006',
]
