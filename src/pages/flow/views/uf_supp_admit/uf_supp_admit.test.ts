import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const first = '8a8acee2728e105c01728eb1dbb60deb'
const last = '8a8acee273762683017376fe219a1b02'
const both = { xnjszxpg: 'good', dyjsbpg: 'good' }

it.each([
  [
    'both are named and have evaluated',
    { ...both, pgdeptname: `${last},other,${first}` },
    ['xnjszxpg', 'xnjszxpgyj', 'dyjsbpg', 'dyjsbpgyj'],
  ],
  ['nobody is named', both, []],
  ['an opinion without an evaluation', { pgdeptname: first, xnjszxpgyj: '可以' }, []],
  ['a blank after the comma', { ...both, pgdeptname: `${first}, ${last}` }, ['xnjszxpg', 'xnjszxpgyj']],
  ['an assessment to be explained', { cgbassess: '8a8acee273040c270173084c423b5935' }, ['cgbqtsm']],
  ['another assessment', { cgbassess: 'qualified', cgbqtsm: '说明' }, []],
])('shows the evaluations that count: %s', async (_, main, expected) => {
  const { shown } = await openLayout(form, '8a8acee272928aea01729417560d4c11', { main })
  expect(shown().filter(key => /pg(yj)?$|^cgbqtsm$/.test(key) && key !== 'cgbpgyj')).toEqual(expected)
})

it('lists the papers that were handed in, each with what it lacks', async () => {
  const { shown } = await openLayout(form, '8a8acee272928aea01729417560d4c11', { main: { yyexplain: '已核对', otherfile1: 'scan' } })
  const listed = shown().filter(key => /^(yy|sw|describepic|otherfile|otherattach)/.test(key))
  expect(listed).toEqual(['describepic1', 'otherfile1', 'yyexplain', 'yyindate', 'yyattach'])
})
