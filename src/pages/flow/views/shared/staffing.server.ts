import { rows } from '@gateway/lookup'

/** The states in which a project needs somebody to follow it up. */
export const openStates = [
  '8a8ad0a03d240e14013d28e821e71f22',
  '8a8ad0a03d240e14013d28e821e71f23',
  '8a8ad094456d04c101456d76f3bb04ca',
  '8a8ad09447234bb1014724d8e9e543fa',
] as const

/** How many such projects somebody manages. */
export const openProjects = (manager: string) =>
  rows('count(*) as num')`from V_PROJECT where AREAMANAGE = ${manager} and AREAMANAGE <> '' and STATE in ${openStates}`
