export { addBookingTask, earlierTask } from '../shared/bookingTasks.server'
