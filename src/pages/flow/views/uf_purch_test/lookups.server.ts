import { value } from '@gateway/lookup'

export const departmentId = (person: string) => value`select extrefobjfield12 from humres where id = ${person}`
