import { centres } from '../shared/ids'

/** The kinds of plan that have a budget. */
export const budgeted = ['8a8ad0205d9d515d015dab06369e6db4', '8a8ad0205d9d515d015dab06369e6db5'] as const

export const levels = { byCentre: '8a8ad0205d9d515d015dabdb486e2f8b', withoutLeader: '8a8ad0205d9d515d015dabdb486e2f8c' }

/** At the level `byCentre` their own leader decides, not that of the department. */
export const centresWithLeader = [centres.keyAccounts, centres.retail, '8a8ad0a038d53d3a0138d5d7a6c80092']

/** The browse type of the leaders. */
export const leaderList = '8a8acee27af68bad017b06e0968b34dd'
