import { rows, thisRequest } from '@gateway/lookup'

export const productTypes = () => rows('protype')`from uf_projectinfo where requestid = ${thisRequest}`
