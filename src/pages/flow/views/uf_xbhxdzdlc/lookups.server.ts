import { thisRequest, updateOnce } from '@gateway/lookup'
import { yesNoLists } from '../../../../flow/definition/fields'

/**
 * Adds an entry to the logs in one statement, so that two approvers at once lose nothing.
 * The log of all entries leaves out a repeat of the latest one; that of the dissents does not.
 */
export const appendEntry = (entry: string, dissents: boolean) => updateOnce`
  update uf_xbhxdzdlc set
    opinion = ${entry},
    opinionall = case
      when coalesce(opinion, '') = '' then ${entry} || '&#10;'
      when opinion = ${entry} then opinionall
      else coalesce(opinionall, '') || ' ' || ${entry} || '&#10;' end,
    xghqr = case when ${dissents} then ${yesNoLists.staff.yes} else xghqr end,
    xghqyj = case when ${dissents} then coalesce(nullif(xghqyj, '') || ' ', '') || ${entry} || '&#10;' else xghqyj end
  where requestid = ${thisRequest}`
