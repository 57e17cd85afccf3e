// @vitest-environment node
import { expect, it } from 'vitest'
import { makeBackend } from '../../../gateway/direct'
import { forms } from '../../../gateway/forms'
import { thisRequest, updateOnce, value } from '../../../gateway/lookup'
import { lookups } from '../../../gateway/lookups'
import { defineForm, field, num, plus, sum } from '..'
import { FormPage } from '../opened/form-page'

const requests = 1000
const fields = {
  title: field.text('标题'),
  total: field.money('合计'),
  large: field.text('大额'),
  note: field.text('意见'),
  remark: field.text('备注'),
  printed: field.integer('打印次数'),
  uf_trial_line: field.table('明细', { name: field.text('名称'), amount: field.money('金额'), fee: field.money('手续费') }),
  uf_trial_log: field.table('记录', { entry: field.text('内容') }),
}
const trialLookups = {
  fee: (name: string) => value`select length(${name})`,
  countPrint: () => updateOnce`update uf_trial set printed = printed + 1 where requestid = ${thisRequest}`,
}
const totalOf = (lines: any[]) => plus(sum(lines, 'amount'), sum(lines, 'fee'))
const isLarge = (total: string) => num(total) > 20
const getFee = async ({ value }: any, line: any) => void (line.fee = await value.fee(line.name))
const addUp = ({ formData, rows }: any) => (formData.total = totalOf(rows('uf_trial_line')))
function stamp({ formData, rows, setRows }: any) {
  formData.note += '，同意'
  if (isLarge(formData.total)) formData.large = '是'
  setRows('uf_trial_log', [...rows('uf_trial_log'), { entry: `合计${formData.total}` }])
}
const layout = {
  edit: ['title', 'uf_trial_line', 'uf_trial_line.name', 'uf_trial_line.amount'],
  hide: ['total', 'large', 'printed', 'uf_trial_line.fee', 'uf_trial_log'],
  remove: ['uf_trial_line'],
  watchers: { 'uf_trial_line.name': getFee, uf_trial_line: addUp },
  submitBefore: [stamp, ({ confirm }: any) => confirm('确定?'), ({ update }: any) => update.countPrint()],
  writes: ['countPrint'],
} as const
const layouts = Object.fromEntries(Array.from({ length: requests }, (_, n) => [`layout${n}`, layout]))
const trial = defineForm('uf_trial', fields).asks<typeof trialLookups>().workflow('trial', '试验', layouts)

/** The same numbers each time. */
function dice(seed: number) {
  let state = seed + 1
  return (sides: number) => {
    state = (state * 48271) % 2147483647
    return state % sides
  }
}

const pause = () => new Promise(resolve => setImmediate(resolve))

it('stores what the approver saw, every row and stamp once, and moves every request on once, whatever becomes of the answers', async () => {
  forms.set(trial.table, trial)
  lookups[trial.table] = trialLookups
  const backend = makeBackend()
  backend.db.define(`
    update uf_trial set large = '', note = '原有', printed = 0;
    update uf_trial_line set name = '原有', amount = 1;
    delete from uf_trial_log;
    -- Every other request arrives without what its rules work out.
    update uf_trial_line set fee = iif((select rowid from uf_trial where uf_trial.requestid = uf_trial_line.requestid) % 2, 2, '');
    update uf_trial set total = iif(rowid % 2, 3 * (select count(*) from uf_trial_line where uf_trial_line.requestid = uf_trial.requestid), '');
  `)
  const [demo, clerk] = [backend.as('demo'), backend.as('clerk')]
  let troubles = 0
  let returns = 0
  const wrong: string[] = []

  for (let n = 0; n < requests; n++) {
    const roll = dice(n * 7919)
    const { requestid, currentnode } = backend.sample(trial.table, `layout${n}`)
    // One call in ten goes wrong; for every tenth request, three in ten.
    backend.trouble = endpoint => {
      if (endpoint === 'getBusinessSelectCodeInfo' || roll(n % 10 ? 20 : 7) > 1) return
      troubles++
      return (['refuse', 'dropBefore', 'dropAfter'] as const)[roll(3)]
    }
    const stepsHere = () => backend.db.all('select submitdate from requeststep where requestid = ? and nodeid = ?', requestid, currentnode)
    const waits = () => stepsHere().some(({ submitdate }) => !submitdate)
    let rounds = 1
    let late = false
    let untold = false
    let isUnsure = false
    const page = FormPage.open(trial, `layout${n}`, requestid, currentnode, {
      async request(endpoint, body) {
        if (roll(4) === 0) await pause()
        return demo.call(endpoint, body).catch(async failure => {
          // It has gone on unknown to him, and the next approver returns it.
          if (endpoint === 'submitWorkflow' && !waits() && roll(2))
            await clerk.call('backFlow', { requestid, opinion: '请核实' }).catch(() => {})
          if (stepsHere().length > rounds) untold = !!(returns++, rounds++)
          throw failure
        })
      },
      toast: () => {},
      alert(message) {
        untold &&= !message.includes('请核对')
        // Then one round may correct what the one before has stored.
        if (message.includes('未能确认')) isUnsure = true
        late ||= message.includes('未能保存')
        if (!/请核对|已经流转|未能保存/.test(message)) wrong.push(`${n}: ${message}`)
      },
      confirm: async () => roll(8) > 0,
      report: fault => void wrong.push(String(fault)),
      userInfo: { ...demo.user, orgidDesc: '' },
    })!
    do await page.load()
    while (page.status !== 'ready')

    const rows = () => page.sheet.formData.uf_trial_line as Record<string, string>[]
    /** He does not always wait for the rules. */
    const change = (write: () => void) => (roll(2) ? page.change(write) : void page.change(write))
    /** The approver adds rows, some of them alike, changes some, changes them back and takes some away. */
    async function work(steps: number) {
      for (let step = 0; step < steps; step++) {
        const what = roll(5)
        if (what < 2) {
          await page.addRow('uf_trial_line')
          await change(() => Object.assign(rows().at(-1)!, { name: `新${roll(3)}`, amount: String(roll(2)) }))
        } else if (what === 2) await change(() => (rows()[roll(rows().length)]!.name = ['原有', '改过的', '又改过的'][roll(3)]!))
        else if (what === 3) await change(() => Object.assign(rows()[0]!, { amount: roll(2) ? '1' : '90' }))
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
      if (attempts.length > 500) throw new Error(`request ${n} never moves on`)
      // Each row has look-ups of its own, all of which must get through.
      if (attempts.length && attempts.length < 50 && roll(3) === 0) await work(1 + roll(2))
      if (attempts.length < 3 && roll(4) === 0) {
        backend.db.run('update uf_trial set remark = ? where requestid = ?', `别人${attempts.length}`, requestid)
        untold = waits()
      }
      attempts.push(lines(page.sheet.rows('uf_trial_line')))
      // He taps twice, and sometimes goes on writing meanwhile.
      const taps = [page.submission.submit('同意'), page.submission.submit('同意')]
      if (roll(3) === 0) {
        for (let wait = roll(6); wait > 0; wait--) await pause()
        await work(1)
      }
      const [first, second] = await Promise.all(taps)
      moved = first!
      if (moved && untold) wrong.push(`${n}: a colleague's change or return went through unseen`)
      if (second) wrong.push(`${n}: submitted twice`)
    }

    const all = (table: string) => backend.db.all(`select * from ${table} where requestid = ?`, requestid)
    const [[main], storedLines] = [all('uf_trial'), all('uf_trial_line')]
    const stored = lines(storedLines)
    const { title, large, note, printed } = main!
    const total = totalOf(storedLines.map(({ name, amount }) => ({ amount, fee: name.length })))
    const log = all('uf_trial_log').map(({ entry }) => entry)
    const derived = [main!.total, totalOf(storedLines), large, note, printed, log.length, log.at(-1)].join()
    const due = [
      total,
      total,
      rounds > 1 ? large : isLarge(total) ? '是' : '',
      `原有${'，同意'.repeat(rounds)}`,
      rounds,
      rounds,
      `合计${total}`,
    ].join()
    if (derived !== due && !(isUnsure && rounds > 1)) wrong.push(`${n}: ${derived} for ${due}`)
    const steps = stepsHere()
    const waiting = backend.db.all("select id from requeststep where requestid = ? and submitdate = ''", requestid)
    // When an earlier attempt moved the request on unseen, the approver is told that his later changes are not in it.
    const asShown = stored === attempts.at(-1) || (late && attempts.includes(stored))
    if (!asShown || title !== `标题${n}` || steps.length !== rounds || waiting.length > 1)
      wrong.push(`${n}: ${attempts.at(-1)} | ${stored} | ${title} | ${steps.length} ${waiting.length}`)
  }
  expect(wrong).toEqual([])
  expect(returns).toBeGreaterThan(10)
  expect(troubles).toBeGreaterThan(requests)
}, 1_200_000)
