import { rows } from '@gateway/lookup'

const employed = '4028804c16acfbc00116ccba13802935'
const directorGrades = [
  '8a8acee272fa9c6c0172fe0528c057e5',
  '8a8acee272fa9c6c0172fe0528c057e4',
  '8a8acee272fa9c6c0172fe0528c057e3',
  '8a8acee272fa9c6c0172fe0528c057e2',
  '8a8acee272fa9c6c0172fe0528c057e1',
  '8a8acee272fa9c6c0172fe0528c057e0',
  '8a8acee272fa9c6c0172fe0528c057df',
  '8a8acee272fa9c6c0172fe079bc058b1',
  '8a8acee272fa9c6c0172fe079bc058b0',
  '8a8acee272fa9c6c0172fe079bc058af',
  '8a8acee272fa9c6c0172fe079bbf58ae',
]
const deputyGrades = ['8a8acee272fa9c6c0172fe0528c057e6', '8a8acee272fa9c6c0172fe079bc058b2']

const cadres = (department: string, grades: string[]) => rows('exttextfield26')`
  from humres where extrefobjfield12 = ${department} and extrefobjfield12 <> '' and hrstatus = ${employed} and exttextfield26 in ${grades}`

export const directors = (department: string) => cadres(department, directorGrades)
export const deputyDirectors = (department: string) => cadres(department, deputyGrades)
