// @vitest-environment node
import { expect, it } from 'vitest'
import { defineForm, field, type Layout } from '../../src/flow'
import { workflowsOf } from './workflows'

it.each<[string, name: string, label: string, Layout<any>, passes: boolean]>([
  ['is only read', '档案借阅', '档案名称', {}, true],
  ['opens a field', '档案借阅', '档案名称', { edit: ['value'] }, false],
  ['fills a default', '档案借阅', '审核人', { defaults: { value: 'currentUser' } }, false],
  ['has no button to submit', '制度提醒', '标题', { hideButtons: ['submit'] }, false],
  ['is about money by a label', '协议打印', '赊销额度', {}, false],
  ['is about money by its name', '项目进度款审批', '说明', {}, false],
])('the list may pass a layout that %s: %s, %s', (_, name, label, layout, passes) => {
  const form = defineForm('uf_test', { value: field.text(label) }).workflow('w', name, { layout })
  expect(workflowsOf(form)[0]!.nodes[1]!.quick).toBe(passes)
})
