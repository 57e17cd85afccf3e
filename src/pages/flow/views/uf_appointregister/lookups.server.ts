import { rows } from '@gateway/lookup'

export const postClass = (person: string) => rows('extselectitemfield3')`from humres where id = ${person}`
