export { addBookingTask } from '../shared/bookingTasks.server'
