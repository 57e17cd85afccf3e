// @vitest-environment node
import { expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '../../gateway/direct'
import { forms } from '../../gateway/forms'
import { assumed, defineForm, field, given, nodeOpinions, requireWhen } from '../../src/flow'
import { needsOf } from './needs'
import { report } from './report'

/**
 * Builds an id of 32 equal characters, which passes for one that the server gave; a readable key
 * such as 'checking' or 'own' is a guess that still needs its name.
 */
const id = (letter: string) => letter.repeat(32)
const title = { title: field.text('标题') }
const own = [
  defineForm('uf_nameless', title)
    .provisional()
    .workflow('own', '戊', { [id('2')]: {} }),
  defineForm('uf_keyed', title).workflow(id('a'), '甲', { checking: { task: '核对标题', submitBefore: given('title', '缺少标题') } }),
  defineForm('uf_guessed', {})
    .outline({ amount: field.money('金额') })
    .workflow(id('b'), '乙'),
  defineForm('uf_bare', {})
    .outline()
    .workflow(id('7'), '己', { [id('8')]: {} }),
  defineForm('uf_nodeless', { ...title, known: field.text('经理意见'), keyed: field.text('总监意见') }).workflow(id('e'), '丁', {
    [id('f')]: { doAfterGetData: nodeOpinions({ known: id('1'), keyed: 'director' }) },
  }),
  defineForm('uf_listless', {
    ...title,
    ...assumed({ note: field.text('说明') }),
    dealer: field.record('经销商'),
    urgent: field.select('是否加急'),
    room: field.select('房间'),
    closed: field.select('类别'),
  }).workflow(id('c'), '丙', {
    [id('d')]: {
      edit: ['dealer', 'urgent'],
      doAfterGetData: [requireWhen('title', '成交', 'dealer'), ({ userInfo, edit }) => userInfo.id === 'warden' && edit('room')],
    },
  }),
]

it('tells what each missing name does, the worst first, and nothing of those that are filled in', async () => {
  // `tryLayout` looks a form up in the shared `forms` map by its table, so each has to be
  // registered there before `needsOf` runs.
  for (const form of own) forms.set(form.table, form)
  const linesWith = async (...filled: string[]) => {
    const backend = makeBackend(...own)
    onTestFinished(backend.close)
    const needs = []
    // A name counts as filled in by its `app` alone, whatever its kind.
    for (const form of own) needs.push(await needsOf(backend, form, (_, app) => filled.includes(app)))
    return report(needs)
      .split('\n')
      .map(line => line.trim())
  }
  const lines = await linesWith()
  // The lines after the first are the counts. `uf_nameless` and `uf_keyed` do not open. `uf_keyed`
  // does have a check in a layout without an id, but none of its layouts can be reached, so it
  // counts there and the fourth number stays 0.
  expect(lines.slice(1, 5).map(line => parseInt(line))).toEqual([2, 1, 1, 0])
  const isName = (line: string) => /^uf_.*：/.test(line)
  // `uf_listless` comes three times, once for each consequence: a rule may require `dealer`,
  // `urgent` and `room` merely lack options, and `note` is not shown. `closed` is missing because
  // no layout or rule opens it.
  expect(lines.filter(isName)).toEqual([
    'uf_nameless 戊：uf_nameless（戊）',
    'uf_keyed 甲：checking（核对标题）',
    'uf_guessed 乙：uf_guessed.amount（金额）',
    'uf_listless 丙：uf_listless.dealer（经销商）',
    'uf_listless 丙：uf_listless.urgent（是否加急）、uf_listless.room（房间）',
    'uf_nodeless 丁：director（总监意见）',
    'uf_listless 丙：uf_listless.note（说明）',
  ])
  // The empty string is what follows the closing line break.
  expect(lines.slice(lines.findIndex(line => line.startsWith('只知道表名')) + 1)).toEqual(['uf_bare', ''])
  const fewer = await linesWith('uf_nameless', 'checking', 'uf_guessed.amount', 'uf_listless.dealer', 'uf_listless.note', 'director')
  expect(fewer.slice(1, 3).map(line => parseInt(line))).toEqual([0, 0])
  expect(fewer.filter(isName)).toEqual(['uf_listless 丙：uf_listless.urgent（是否加急）、uf_listless.room（房间）'])
})
