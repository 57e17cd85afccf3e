import { expect, test } from 'vitest'
import { paginator } from './paginator'

const all = Array.from({ length: 50 }, (_, id) => ({ id }))
const ids = (list: { rows: { id: number }[] }) => list.rows.map(({ id }) => id)

test('only the latest question is answered', async () => {
  const answers: ((rows: { id: number }[]) => void)[] = []
  const list = paginator<{ id: number }>(() => new Promise(resolve => answers.push(resolve)), { key: row => row.id })
  const both = [list.next(), list.reset()]
  answers[1]!([{ id: 2 }])
  answers[0]!([{ id: 1 }])
  await Promise.all(both)
  expect([ids(list), list.status]).toEqual([[2], 'ended'])
})

test('a failed page is asked for again, and rows that left the server’s list make none be skipped', async () => {
  let server = all
  let works = true
  const load = async (page: number, size: number) => {
    if (!works) throw new Error('no reply')
    return server.slice((page - 1) * size, page * size)
  }
  const list = paginator(load, { key: row => row.id })
  await list.next()
  works = false
  await list.next()
  expect([list.rows.length, list.status]).toEqual([20, 'failed'])
  works = true
  server = server.filter(({ id }) => id !== 3)
  list.remove(3)
  while (list.status !== 'ended') await list.next()
  expect(ids(list)).toEqual(server.map(({ id }) => id))
})
