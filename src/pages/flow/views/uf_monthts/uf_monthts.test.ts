import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('hands hotels and the car to the travel platforms', async () => {
  const tasks: string[] = []
  const lookups = { addBookingTask: (...task: string[]) => tasks.push(task.join(' ')) }
  const { submit } = await openLayout(form, 'booking-tasks', { main: { flowno: 'XC1' }, lookups })
  expect([await submit(), tasks]).toEqual([true, ['XC1 fj hotel xcjh', 'XC1 xc hotel xcjh', 'XC1 didi car xcjh']])
})
