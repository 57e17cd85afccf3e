// @vitest-environment node
import { expect, it } from 'vitest'
import { makeBackend } from '../../gateway/direct'
import { forms } from '../../gateway/forms'
import { defineForm, field } from '.'
import { FormPage } from './form-page'

const requests = 300
const fields = { title: field.text('标题'), uf_trial_line: field.table('明细', { name: field.text('名称'), amount: field.money('金额') }) }
const layout = { edit: ['title', 'uf_trial_line', 'uf_trial_line.name', 'uf_trial_line.amount'], remove: ['uf_trial_line'] } as const
const layouts = Object.fromEntries(Array.from({ length: requests }, (_, n) => [`layout${n}`, layout]))
const trial = defineForm('uf_trial', fields).workflow('trial', '试验', layouts)

/** The same numbers each time. */
function dice(seed: number) {
  let state = seed + 1
  return (sides: number) => {
    state = (state * 48271) % 2147483647
    return state % sides
  }
}

it('stores every row once and moves every request on once, whatever becomes of the answers', async () => {
  forms.set(trial.table, trial)
  const backend = makeBackend()
  const demo = backend.as('demo')
  let troubles = 0
  const wrong: string[] = []

  for (let n = 0; n < requests; n++) {
    const roll = dice(n * 7919)
    const { requestid, currentnode } = backend.sample(trial.table, `layout${n}`)
    backend.trouble = endpoint => {
      if (endpoint === 'getBusinessSelectCodeInfo' || roll(5) > 1) return
      troubles++
      return (['refuse', 'dropBefore', 'dropAfter'] as const)[roll(3)]
    }
    let late = false
    const page = FormPage.open(trial, `layout${n}`, requestid, currentnode, {
      async request(endpoint, body) {
        if (roll(4) === 0) await new Promise(resolve => setTimeout(resolve))
        return demo.call(endpoint, body)
      },
      toast() {},
      alert: message => (late ||= message.includes('未能保存')),
      confirm: async () => true,
      report: fault => void wrong.push(String(fault)),
      userInfo: { ...demo.user, orgidDesc: '' },
    })!
    do await page.load()
    while (page.status !== 'ready')

    const rows = () => page.sheet.formData.uf_trial_line as Record<string, string>[]
    /** The approver adds rows, some of them alike, changes some and takes some away. */
    async function work(steps: number) {
      for (let step = 0; step < steps; step++) {
        const what = roll(4)
        if (what < 2) {
          await page.addRow('uf_trial_line')
          await page.change(() => Object.assign(rows().at(-1)!, { name: `新${roll(3)}`, amount: String(roll(2)) }))
        } else if (what === 2) await page.change(() => (rows()[roll(rows().length)]!.name = `改${roll(100)}`))
        else if (rows().length > 1) await page.removeRow('uf_trial_line', rows()[roll(rows().length)]!)
      }
    }
    await work(1 + roll(5))
    await page.change(data => (data.title = `标题${n}`))
    const line = ({ name, amount }: Record<string, any>) => `${name} ${Number(amount)}`
    const lines = (all: Record<string, any>[]) => all.map(line).sort().join()
    const attempts: string[] = []
    let moved = false
    while (!moved) {
      if (attempts.length > 200) throw new Error(`request ${n} never moves on`)
      if (attempts.length && roll(3) === 0) await work(1 + roll(2))
      attempts.push(lines(page.sheet.rows('uf_trial_line')))
      // He taps twice, and sometimes goes on writing meanwhile.
      const taps = [page.submission.submit('同意'), page.submission.submit('同意')]
      if (roll(3) === 0) {
        for (let wait = roll(6); wait > 0; wait--) await new Promise(resolve => setTimeout(resolve))
        await work(1)
      }
      const [first, second] = await Promise.all(taps)
      moved = first!
      if (second) wrong.push(`${n}: submitted twice`)
    }

    const stored = lines(backend.db.all('select name, amount from uf_trial_line where requestid = ?', requestid))
    const { title } = backend.db.get('select title from uf_trial where requestid = ?', requestid)!
    const steps = backend.db.all('select submitdate from requeststep where requestid = ? and nodeid = ?', requestid, currentnode)
    const waiting = backend.db.all("select id from requeststep where requestid = ? and submitdate = ''", requestid)
    // When an earlier attempt moved the request on unseen, the approver is told that his later changes are not in it.
    const asShown = stored === attempts.at(-1) || (late && attempts.includes(stored))
    if (!asShown || title !== `标题${n}` || steps.length !== 1 || waiting.length > 1)
      wrong.push(`${n}: ${attempts.at(-1)} | ${stored} | ${title} | ${steps.length} ${waiting.length}`)
  }
  expect(wrong).toEqual([])
  expect(troubles).toBeGreaterThan(requests)
}, 120_000)
