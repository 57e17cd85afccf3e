export const serviceDetails = '8a8ad0205d465102015d534cb6d44439'

export const serviceType = {
  development: '8a8ad0205d465102015d5362a39051bf',
  numbered: '8a8ad0205d465102015d5362a39051c2',
  numberedAndApproved: '8a8ad0205d465102015d5362a39051c3',
  approved: '8a8acee273276dff0173296cbd114745',
}
export const developmentType = { first: '8a8acee279a218880179a2413f950568', second: '8a8acee279a218880179a2413f950569' }
/** After which step a request of this approval level is worked on. */
export const level = { afterAcceptance: '8a8ad0205d772ea4015d7922c33f4007', afterApproval: '8a8ad0205d772ea4015d7922c33f4008' }
export const status = {
  accepted: '8a8ad0205d465102015d539ce4487cc0',
  approving: '8a8ad0205d465102015d539ce4487cc1',
  working: '8a8ad0205d465102015d539ce4487cc2',
  resolved: '8a8ad0205d465102015d539ce4487cc3',
}
/** The degrees of satisfaction that come with a reason. */
export const dissatisfied = [
  '8a8ad0205d772ea4015d775e9fff18c1',
  '8a8ad0205d772ea4015d775e9fff18c2',
  '8a8ad0205d772ea4015d775e9fff18c3',
] as const
