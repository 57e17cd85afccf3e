import { rows } from '@gateway/lookup'

export { openProjects } from '../shared/staffing.server'

export const assetCards = (user: string) => rows('count(*) as hqmxzc')`from uf_assetcard where userman = ${user} and userman <> ''`

const referralChannels = ['8a8acee26bfdf7f1016bfeb7292a01af', '8a8acee26bfdf7f1016bfeb7292a01b0']

/** Who brought somebody to the company: by the record of staff referrals, else by his newest record as a candidate. */
export const referral = (staffNumber: string, person: string) => rows('ntjr', 'tjfs', 'getcheckboxvalue(tjfs) as tjfs_name')`
  from (
    select 1 as source, '' as reqdate, tjfs, ntjr from uf_tjrjtfs where gh = ${staffNumber} and gh <> ''
    union all
    select 2, t.reqdate, t.rechannel, get_humres_name(t.referee) from uf_talentinfo t join humres h on h.EXTTEXTFIELD17 = t.idcard
    where h.id = ${person} and t.idcard <> '' and t.rechannel in ${referralChannels}
  ) order by source, reqdate desc limit 1`
