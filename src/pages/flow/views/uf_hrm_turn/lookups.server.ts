import { rows } from '@gateway/lookup'

export const probationResult = (person: string) => rows('s.objname as result1')`
  from uf_humres_eva e join selectitem s on s.id = e.evasults1 where e.reqman = ${person} order by e.rowid`

/** The 360 assessment before regularisation. */
export const assessment = (person: string) =>
  rows('hravg as result2', 'hrexplain')`from uf_360become_assess where reqman = ${person} order by rowid`

const uncountedNodes = ['8a8acea862c977d80162c99c05f00054', '8a8acea862c977d80162c99c06440056']

export const feedbackScore = (person: string) =>
  rows('total as pxcj')`from uf_len_feedback where reqman = ${person} and nodeid not in ${uncountedNodes} order by rowid`
