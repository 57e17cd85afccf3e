import { rows, thisRequest } from '@gateway/lookup'

export const storedScore = (row: string) => rows('score')`from uf_mlxccheck_sub where requestid = ${thisRequest} and sno = ${row}`
