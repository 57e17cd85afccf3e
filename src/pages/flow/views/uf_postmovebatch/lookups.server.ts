import { rows } from '@gateway/lookup'

export const knownCostCentres = (codes: string[]) => rows('codeid')`from uf_costcenterbisync where codeid in ${codes}`
