import { mean, num, rounded } from '@/flow'

/** A grade, and the scores that earn it. Of a list the first that fits holds. */
export interface Band {
  id: string
  word: string
  fits: (score: number) => boolean
}
export const from = (least: number) => (score: number) => score >= least
export const bandOf = (bands: Band[], score: string) => bands.find(({ fits }) => fits(num(score)))
export const optionsOf = (bands: Band[]) => Object.fromEntries(bands.map(({ id, word }) => [id, word]))

/** Writes a band as the option of a field; none empties it. */
export const writeBand = (formData: object, key: string, band?: Band) =>
  Object.assign(formData, { [key]: band?.id ?? '', [`${key}_name`]: band?.word ?? '' })

/** A score to two decimals at most; one that is not given is 0. */
export const roundNums = (score: string) => rounded(score, 2)
/** The mean of scores that are rounded first. */
export const meanOf = (scores: string[]) => String(num(mean(...scores.map(roundNums))))
