// @vitest-environment node
import { describe, expect, it } from 'vitest'
import { defineForm, field, type Layout } from '..'
import { openLayout, silence } from '../testing'

type Entry = Record<string, unknown>
const entry = (foperateid: string, logtypename: string, fremark: string | null, more: Entry = {}): Entry => ({
  fnodename: '财务审核',
  foperateid,
  foperatename: foperateid === 'me' ? '张三' : '李四',
  logtypename,
  foperatedatetime: '2026-12-26 10:00',
  fremark,
  ...more,
})
const author = entry('author', '提交', null)
const mustLook = (entry: string, what = '提交') => `表单数据已更新，请核对后再${what}\n\n审批意见有更新：\n${entry}`

/** A request whose server keeps a history, and a to-do list. `answers` says how the next decisions end: taken or not, and without an answer. */
async function open(
  answers: ('taken' | 'dropped' | 'late')[] = [],
  layout: Layout<any, any, any> = { edit: ['note'] },
  tells = true,
  lookups = {},
) {
  const server = {
    main: {} as Entry,
    records: [author] as Entry[] | null,
    waits: true,
    node: 'node',
    todo: (): unknown => (server.waits ? [{ requestid: 'request', currentnode: server.node }] : []),
    late: () => {},
    history: (): unknown => (tells ? { records: server.records } : null),
  }
  const decide = (what: string) => (body: { opinion: string }) => {
    const end = answers.shift()
    const take = () => {
      if (!server.waits) return
      server.records = [entry('me', what, `<p>${body.opinion}</p>`), ...server.records!]
      server.waits = false
    }
    if (end === 'late') server.late = take
    else if (end !== 'dropped') take()
    if (end) throw silence
  }
  const form = defineForm('uf_trial', { note: field.text('备注') }).workflow('trial', '试验', { layout })
  const opened = await openLayout(form, 'layout', {
    main: server.main,
    lookups,
    endpoints: {
      getFlowApproveRecords: () => server.history(),
      getApprovalTodoList: () => server.todo(),
      submitWorkflow: decide('提交'),
      backFlow: decide('退回'),
      saveLayoutBusinessInfo: () => !server.waits && Promise.reject(new Error('refused')),
    },
  })
  const { page } = opened
  await page.submission.history.load().catch(() => {})
  const comeBack = (...entries: Entry[]) => ((server.records = [...entries, ...server.records!]), (server.waits = true))
  const decisions = () => opened.calls.filter(([name]) => name === 'submitWorkflow' || name === 'backFlow').length
  return { ...opened, server, comeBack, decisions, back: (opinion: string) => page.submission.back(opinion) }
}

describe('an entry that somebody else has added since he looked', () => {
  const refusal = entry('li', '提交', '不同意，<b>金额</b>有误')

  it('is told before anything is sent, once, whatever the order, the times and the empty values of the list', async () => {
    const { submit, said, server, decisions } = await open()
    server.records = [refusal, { ...author, fremark: '', headimg: 'new', foperatedatetime: '3分钟前' }]
    expect([await submit(), said, decisions()]).toEqual([false, [mustLook('李四 提交：不同意， 金额 有误')], 0])
    expect(await submit()).toBe(true)
  })

  it('is told also when it shows only after he has tapped', async () => {
    const { page, submit, said, server } = await open()
    server.records!.push(refusal)
    const { history } = server
    let readings = 0
    server.history = () => new Promise(resolve => setTimeout(() => resolve(history()), 10 * readings++))
    void page.submission.history.load()
    expect([await submit(), said]).toEqual([false, [mustLook('李四 提交：不同意， 金额 有误')]])
  })

  it('is told again when it is the same objection once more', async () => {
    const { submit, said, server } = await open()
    for (const times of [1, 2]) {
      server.records!.push(refusal)
      expect([await submit(), said.length]).toEqual([false, times])
    }
    expect(await submit()).toBe(true)
  })

  it('is taken in without a word where the history is hidden, and so is what he did himself', async () => {
    const hidden = await open([], { doAfterGetData: ({ hideHistory }) => hideHistory() })
    hidden.server.records!.push(refusal)
    const own = await open()
    own.server.records!.push(entry('me', '转发', '请知悉'))
    expect([await hidden.submit(), await own.submit(), hidden.said, own.said]).toEqual([true, true, [], []])
  })

  it('is told once where each reading adds the same again', async () => {
    const { submit, said, server } = await open()
    const reading = entry('', '查看', null, { foperatename: '张三（财务部）' })
    server.history = () => ({ records: server.records!.push(reading) && server.records })
    expect([await submit(), said.length, await submit()]).toEqual([false, 1, true])
  })

  it('is told, too, when the history could not be read at the opening, and over what the server refuses to show', async () => {
    const { page, submit, back, said, server, decisions } = await open([], {}, false)
    server.history = () => ({ records: server.records })
    server.records!.push(refusal)
    expect([await submit(), said.length, said[0]]).toEqual([false, 1, expect.stringContaining('不同意')])

    const { around } = page
    const request = around.request.bind(around)
    around.request = (endpoint, body) => (endpoint === 'getBusinessInfo' ? Promise.resolve({ code: 500 }) : request(endpoint, body))
    server.records!.push(entry('li', '批注', '请勿退回'))
    server.history = () => new Promise(resolve => setTimeout(() => resolve({ records: server.records }), 20))
    expect([await back('金额有误'), said.at(-1), decisions()]).toEqual([false, mustLook('李四 批注：请勿退回', '退回'), 0])
  })

  it('is noticed while a question stands open', async () => {
    const { page, submit, said, server } = await open([], { submitBefore: ({ confirm }) => confirm('确定?') })
    page.around.confirm = async () => !!server.records!.push(refusal)
    expect([await submit(), said]).toEqual([false, [expect.stringContaining('不同意')]])
  })
})

it('tells once that the history can no longer be read, and holds nothing up for it', async () => {
  const { submit, said, server } = await open()
  server.history = () => Promise.reject(silence)
  expect([await submit(), said, await submit()]).toEqual([false, [mustLook('暂时无法读取，可能有新的意见')], true])
  expect(await (await open([], {}, false)).submit()).toBe(true)
})

it('says nothing of an attempt that had no connection once there is one again', async () => {
  const { page, submit, said } = await open()
  const { around } = page
  const { request } = around
  around.request = () => Promise.reject(silence)
  expect(await submit()).toBe(false)
  around.request = request
  expect([await submit(), said]).toEqual([true, []])
})

it('says nothing of an earlier decision once the history tells that it was never taken', async () => {
  const { page, submit, said, server } = await open(['dropped'])
  expect(await submit()).toBe(false)
  const { around } = page
  const { request } = around
  const { history } = server
  server.history = () => Promise.reject(new Error('refused'))
  around.request = (endpoint, body) => (endpoint === 'getBusinessInfo' ? Promise.reject(silence) : request(endpoint, body))
  expect(await submit()).toBe(false)
  Object.assign(around, { request })
  Object.assign(server, { history })
  expect([await submit(), said]).toEqual([true, []])
})

it('says so when the request is gone', async () => {
  const { page, submit, said } = await open()
  const { around } = page
  const request = around.request.bind(around)
  around.request = async (endpoint, body) => (endpoint === 'getBusinessInfo' ? { code: 200, data: {} } : request(endpoint, body))
  expect([await submit(), said]).toEqual([false, ['该流程已不存在，可能已被撤回或删除']])
})

describe('what was decided at another place', () => {
  const elsewhere = [entry('li', '提交', '同意'), entry('me', '提交', '已核对')]
  const told = '该流程已经流转：\n李四 提交：同意\n张三 提交：已核对'

  it('is told, and the page closes', async () => {
    const { server, submit, edit, said, decisions, page } = await open()
    await edit({ note: '我的' })
    server.records!.unshift(...elsewhere)
    server.waits = false
    expect([await submit(), said, decisions()]).toEqual([true, [`${told}\n\n您之后的修改未能保存`], 0])
    expect(page.submission.decided).toBeUndefined()
  })

  it('by a colleague of the same node leaves nothing to save or decide, unless the request waits for both', async () => {
    const { server, submit, edit, said, calls } = await open()
    await edit({ note: '我的' })
    server.records!.unshift(entry('li', '提交', '同意'))
    expect([await submit(), said]).toEqual([false, [mustLook('李四 提交：同意')]])
    server.waits = false
    const { todo } = server
    server.todo = () => null
    expect([await submit(), said.at(-1)]).toEqual([false, '暂时无法确认该流程是否仍在您的待办中，请稍后再试'])
    server.todo = todo
    expect([await submit(), said.at(-1)]).toEqual([true, '该流程已经流转：\n李四 提交：同意\n\n您之后的修改未能保存'])
    expect(calls.filter(([name]) => name === 'saveLayoutBusinessInfo' || name === 'submitWorkflow')).toEqual([])
  })

  it('is decided no second time from another node, however often he taps', async () => {
    const { server, submit, back, said, decisions, page } = await open()
    server.records!.unshift(...elsewhere)
    server.node = 'third'
    expect([await back('金额有误'), await submit(), decisions(), page.submission.isElsewhere]).toEqual([true, true, 0, true])
    expect(said[0]).toBe(`${told}\n\n该流程现在由您在另一节点办理，请核对后再办理`)
  })

  it('is opened anew when it has come back, with what he has entered since', async () => {
    const { server, submit, edit, formData, said, comeBack } = await open()
    await edit({ note: '我的' })
    comeBack(entry('li', '退回', '请补充'), entry('me', '提交', '同意'), entry('li', '批注', '已催办'))
    server.main.note = '别人的'
    expect([await submit(), said, formData.note]).toEqual([
      false,
      [expect.stringContaining('李四 退回：请补充\n张三 提交：同意\n李四 批注：已催办')],
      '我的',
    ])
    expect(await submit()).toBe(true)
  })

  it('is dated anew when it has come back, but not when only the form is opened anew', async () => {
    let day = 0
    const doAfterGetData = async ({ formData, value }: any) => (formData.note = await value.serverDate())
    const { page, server, submit, formData, comeBack } = await open([], { doAfterGetData }, true, { serverDate: () => `${++day}` })
    expect(formData.note).toBe('1')
    comeBack(entry('li', '批注', '请核对'))
    server.main.note = '别人的'
    expect([await submit(), formData.note, page.submission.secondLooks]).toEqual([false, '1', 1])
    comeBack(entry('li', '退回', '请补充'), entry('me', '提交', '同意'))
    expect([await submit(), formData.note]).toEqual([false, '2'])
  })

  it('holds a return up that might go out from another node, and says so, while the to-do list tells nothing', async () => {
    const { server, back, said, decisions } = await open()
    server.records!.unshift(entry('li', '提交', '同意'))
    server.todo = () => null
    const unsure = '暂时无法确认该流程是否仍在您的待办中，请稍后再试'
    expect([await back('金额有误'), said, decisions()]).toEqual([false, [unsure], 0])
    server.history = () => Promise.reject(silence)
    expect([await back('金额有误'), said, decisions()]).toEqual([false, [unsure, unsure], 0])
  })
})

describe.each(['submit', 'back'] as const)('a decision whose answer was lost: %s', what => {
  const again = '金额有误，请重填'

  it('counts as carried out once it stands in the history, with the opinion that stands there', async () => {
    const told = [`该流程已经流转：\n张三 ${what === 'back' ? '退回' : '提交'}：${again}`]
    const same = await open(['taken'])
    expect([await same[what](again), same.said, same.decisions()]).toEqual([true, told, 1])

    const late = await open(['late'])
    expect(await late[what](again)).toBe(false)
    late.server.late()
    expect([await late[what]('同意'), late.said, late.decisions(), late.page.submission.decided]).toEqual([true, told, 1, undefined])
  })

  it('is made again when it was never carried out', async () => {
    const { server, decisions, ...opened } = await open(['dropped'])
    expect([await opened[what](again), await opened[what](again), decisions(), server.records!.length]).toEqual([false, true, 2, 2])
  })

  it('is not made again unseen when the request has come back', async () => {
    const { server, comeBack, said, decisions, ...opened } = await open(['late'])
    expect(await opened[what](again)).toBe(false)
    server.late()
    comeBack(entry('li', '提交', '已更正'))
    expect([await opened[what](again), said, decisions()]).toEqual([false, [expect.stringMatching('李四 提交：已更正\n张三 ')], 1])
    expect([await opened[what](again), decisions()]).toEqual([true, 2])
  })

  it('is not made again when the history that holds it is the first that could be read', async () => {
    const { page, server, said, decisions, ...opened } = await open(['taken'], {}, false)
    const { todo } = server
    server.todo = () => Promise.reject(silence)
    expect(await opened[what](again)).toBe(false)
    Object.assign(server, { todo, history: () => ({ records: server.records }) })
    await page.submission.history.load()
    expect([await opened[what](again), said, decisions()]).toEqual([true, [expect.stringContaining('该流程已经流转')], 1])
  })

  it('is looked for in the to-do list when the history tells nothing', async () => {
    const { server, said, decisions, ...opened } = await open(['dropped', 'dropped'], {}, false)
    expect(await opened[what](again)).toBe(false)
    // It may have come back, or never have left.
    expect([await opened[what](again), said]).toEqual([
      false,
      [mustLook('上次办理的结果未能确认，该流程仍在您的待办中', what === 'back' ? '退回' : '提交')],
    ])
    expect([await opened[what](again), decisions()]).toEqual([false, 2])
    // The same holds for the second.
    expect([await opened[what](again), said.length, decisions()]).toEqual([false, 2, 2])
    server.waits = false
    expect([await opened[what](again), said.at(-1), decisions()]).toEqual([true, '该流程已经流转，办理结果请在“已办事项”中查看', 2])
  })
})

it('is not confirmed as returned when a submission of the same words was carried out first', async () => {
  const { page, submit, back, said, server } = await open(['late', 'dropped'])
  expect(await submit('请核实')).toBe(false)
  const { around } = page
  const request = around.request.bind(around)
  around.request = (endpoint, body) => (endpoint === 'backFlow' && server.late(), request(endpoint, body))
  expect([await back('请核实'), said, page.submission.decided]).toEqual([true, ['该流程已经流转：\n张三 提交：请核实'], undefined])
})

it('says which opinion is on record when a slow server takes the first submission while the second is on its way', async () => {
  const { page, submit, said, server } = await open(['late'])
  expect(await submit('同意')).toBe(false)
  const { around } = page
  const request = around.request.bind(around)
  around.request = (endpoint, body) => (endpoint === 'submitWorkflow' && server.late(), request(endpoint, body))
  expect([await submit('不同意'), said]).toEqual([true, ['该流程已经流转：\n张三 提交：同意']])
})

it('tells that an entry does not stand after all when the first submission was carried out after a colleague wrote there', async () => {
  const { submit, edit, said, server } = await open(['late'])
  await edit({ note: '我的' })
  expect(await submit()).toBe(false)
  server.main.note = '别人的'
  expect([await submit(), said.at(-1)]).toEqual([false, expect.stringContaining('表单中保留了您的')])
  server.late()
  expect([await submit(), said.at(-1)]).toEqual([true, '该流程已经流转：\n张三 提交：同意\n\n您之后的修改未能保存'])
})

it('tells that an edit came too late when the first submission was carried out before it was saved', async () => {
  const { page, submit, edit, said, server } = await open(['late'])
  expect(await submit()).toBe(false)
  await edit({ note: '补充' })
  const { around } = page
  const request = around.request.bind(around)
  around.request = (endpoint, body) => (endpoint === 'getBusinessInfo' && server.late(), request(endpoint, body))
  expect([await submit(), said]).toEqual([true, ['该流程已经流转：\n张三 提交：同意\n\n您之后的修改未能保存']])
})
