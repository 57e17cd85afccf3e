export { customerContact } from '../shared/dealerAssessments.server'
