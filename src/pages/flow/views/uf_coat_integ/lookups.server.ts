export { optionScore } from '../shared/partnerScores.server'
