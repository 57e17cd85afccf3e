import { rows } from '@gateway/lookup'

/** What human resources said of somebody's 360 assessment, once he has an evaluation of his second month. */
export const explanation = (person: string) => rows('hrexplain as threecompereva')`
  from uf_360become_assess
  where reqman = ${person} and reqman in (select reqman from uf_humres_eva where firstmonth = 2) order by rowid`
