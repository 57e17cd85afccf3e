/*
 * Types into the editor through its DOM, then changes the record from outside and expects the
 * shown text to follow each time.
 */
import { mount } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { nextTick, reactive } from 'vue'
import { formContext } from '../context'
import MarkupEditor from './MarkupEditor.vue'

it('shows what was written in it again when that comes back after another text', async () => {
  const record = reactive({ words: '' })
  const editor = mount(MarkupEditor, {
    props: { item: { key: 'words', label: '内容', type: 'html' }, record },
    global: { provide: { [formContext as symbol]: { write: Object.assign } } },
  })
  editor.element.innerHTML = '我写的'
  await editor.trigger('input')
  // The second text equals what was typed, so comparing only with the last input would miss the
  // change.
  for (const words of ['别人改的', '我写的']) {
    record.words = words
    await nextTick()
    expect(editor.text()).toBe(words)
  }
})
