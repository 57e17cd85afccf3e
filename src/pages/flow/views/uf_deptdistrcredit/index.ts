import { linkAgreement, signing } from './agreement'
import {
  achieved,
  achievementGiven,
  approves,
  coversOverdue,
  notNegative,
  positive,
  rowsNotRaised,
  skipIfSmall,
  suggests,
  unlessDivisionSells,
  withinApplied,
  withinApproved,
  withinAvailable,
  withinSuggested,
} from './checks'
import { appliedAmount, divisionRows, projects, totalQuantity } from './creditable'
import { form } from './fields'
import { authorisesApplied, authorisesSuggested } from './final'
import { node } from './node'
import {
  approveAsApplied,
  approveByRow,
  approver,
  authorised,
  onComputerOnly,
  opinions,
  organisation,
  organisationOrRegion,
  overdueDebt,
  parameters,
  suggestAsApproved,
  suggestAsApprovedOr0,
  suggested,
} from './steps'

const linkedSigning = signing('link', { finished: '是,签署完成.', running: () => '是,还未签署完成.', none: '否' })

/** A dealer's credit line in one division: the division approves it, accounting suggests, the last node authorises, and an agreement is signed. */
export default form.workflow('8a8acee27107a4bf017107eb8ad902a6', '事业部经销商赊销额度审批', {
  // The division approves.
  '8a8acee278207f7c017820ad1b680fc5': node(approver, opinions, approveAsApplied, organisation, approves(achieved())),
  '8a8acee278d35eea0178d4c006ec4375': node(
    approver,
    opinions,
    approveAsApplied,
    organisation,
    approves(achieved('上年达成率<70%,你确定要提交吗')),
  ),
  '8a8acee278256f34017825bac0c914e8': node(approves(withinApplied(), withinAvailable(), achieved())),
  '8a8acee278207f7c017820cc04bc18db': node(approves(withinApplied(), withinAvailable(), achieved()), skipIfSmall('ratifycreditamount')),
  '8a8acee27b804b71017b81cdfdf47107': node(
    opinions,
    suggested,
    approves(withinApplied(), withinSuggested, withinAvailable(''), achieved('上年达成率<70%，你确定要提交吗?')),
  ),
  '8a8acee271082b9301710981547109f5': node(
    approver,
    opinions,
    approveAsApplied,
    organisationOrRegion,
    divisionRows({ decides: 'ratifycreditamount' }),
    approves(withinApplied(''), achievementGiven(''), rowsNotRaised('!!!')),
  ),
  '8a8acee271082b930171097e301f07ac': node(
    approver,
    opinions,
    organisationOrRegion,
    approveByRow,
    divisionRows({ decides: 'ratifycreditamount', emptyAsZero: true, exactQuantity: true }),
    appliedAmount,
    approves(withinApplied(), withinAvailable(), achievementGiven(), rowsNotRaised()),
  ),
  '8a8acee271082b9301710980ddef09a6': node(
    opinions,
    approveByRow,
    organisationOrRegion,
    divisionRows({ decides: 'ratifycreditamount' }),
    appliedAmount,
    approves(withinApplied(), withinAvailable('!', 'division'), achieved('上年达成率<70%，你确定要提交吗?'), rowsNotRaised()),
  ),

  // Accounting suggests.
  '8a8acee271082b9301710980641d094d': node(
    opinions,
    suggestAsApprovedOr0,
    organisationOrRegion,
    parameters,
    overdueDebt,
    divisionRows({ decides: 'suggcreditamount', emptyAsZero: true }),
    suggests(notNegative(''), coversOverdue, achievementGiven(), rowsNotRaised()),
  ),
  '8a8acee271082b930171098379870b46': node(
    opinions,
    suggestAsApprovedOr0,
    organisation,
    parameters,
    suggests(notNegative(), withinApproved, coversOverdue, achieved()),
  ),
  '8a8acee2782453af01782535f8ab26ec': node(
    opinions,
    suggestAsApproved,
    organisation,
    parameters,
    suggests(positive, withinApproved, coversOverdue, achieved()),
  ),
  '8a8acee278207f7c0178243e405c7dce': node(
    opinions,
    suggestAsApproved,
    organisation,
    parameters,
    projects,
    suggests(positive, unlessDivisionSells(withinApproved), coversOverdue, achieved()),
    skipIfSmall('suggcreditamount'),
  ),

  // The line is reviewed and authorised.
  '8a8acee271082b9301710981bbd50a44': node(opinions, organisationOrRegion, suggested),
  '8a8acee2782453af01782482739f0a27': node(opinions, organisation, authorisesSuggested),
  '8a8acee271082b930171097d33cd06fb': node(
    opinions,
    organisationOrRegion,
    authorisesApplied,
    divisionRows({ decides: 'authcreditamount', emptyAsZero: true }),
    totalQuantity,
    appliedAmount,
  ),
  '8a8acee2782453af01782513212a1dde': node(authorised, onComputerOnly),

  // The agreement is linked.
  '8a8acee2782453af01782561497e2d68': node(
    opinions,
    organisation,
    authorised,
    linkAgreement('emptied'),
    signing('number', {
      finished: '是否使用电子签章:是。签章情况:完成',
      running: (signer, guarantor) => `是否使用电子签章:是。目前签章情况:还未签章完成。客户授权人:${signer}，担保人：${guarantor}`,
      none: '是否使用电子签章:',
    }),
  ),
  '8a8acee271082b930171097f22330856': node(
    approver,
    opinions,
    organisation,
    authorised,
    linkAgreement(),
    signing('number', {
      finished: '是.签章情况:完成',
      running: (signer, guarantor) => `是.目前签章情况:还未签章完成.客户授权人:${signer},担保人:${guarantor}`,
      none: '',
    }),
  ),

  // Its signing is checked.
  '8a8acee2782453af0178252d0030243c': node(opinions, organisation, authorised, linkedSigning),
  '8a8acee2782453af01782522d04321f6': node(opinions, organisation, authorised, linkedSigning, onComputerOnly),
  '8a8acee271082b930171098310250af4': node(
    opinions,
    organisation,
    authorised,
    signing('link', { finished: '是。签署完成。', running: () => '是。还未签署完成。', none: '否' }),
  ),
  '8a8acee271082b930171097eb3330804': node(
    opinions,
    organisation,
    authorised,
    signing('link', { finished: '是。签署完成', running: () => '是。还未签署完成。', none: '否' }),
    onComputerOnly,
  ),
  '8a8ad09445abdf3b0145d973a36867a3': node(
    organisation,
    authorised,
    signing('number', {
      finished: '是。签署完成',
      running: (signer, guarantor) => `是。还未签章完成。客户授权人:${signer}，担保人：${guarantor}`,
      none: '否:',
    }),
  ),
})
