export { secondWorkday } from '../shared/filingDeadline.server'
