import { expect, it, vi } from 'vitest'
import { banner, dialog, toast } from './dialogs'

const shown = () =>
  [...document.querySelectorAll('.van-toast')].filter(box => !box.classList.contains('van-fade-leave-active')).at(-1)?.textContent

it('shows messages of one burst together, and later ones alone', async () => {
  vi.useFakeTimers()
  for (const message of ['已更新', '超过预算', '超过预算']) toast(message)
  await vi.advanceTimersByTimeAsync(10)
  expect(shown()).toBe('已更新\n超过预算')
  await vi.advanceTimersByTimeAsync(1000)
  toast('已保存')
  await vi.advanceTimersByTimeAsync(10)
  expect(shown()).toBe('已保存')
  await vi.advanceTimersByTimeAsync(1000)
  // The phone corrects its clock.
  vi.setSystemTime(Date.now() - 3_600_000)
  toast('已提交')
  await vi.advanceTimersByTimeAsync(10)
  expect(shown()).toBe('已提交')
  vi.useRealTimers()
})

it('shows each line across the top for its time, whatever comes after it', async () => {
  vi.useFakeTimers()
  const lines = async (after: number) => {
    await vi.advanceTimersByTimeAsync(after)
    const bar = document.querySelector<HTMLElement>('.van-notify')!
    return bar.style.display === 'none' ? [] : bar.textContent!.split('\n')
  }
  banner('“付款-张三”提交完成！')
  await lines(1000)
  banner('提交完成！')
  expect(await lines(100)).toEqual(['“付款-张三”提交完成！', '提交完成！'])
  banner('已退回！', 'error')
  expect(await lines(900)).toHaveLength(3)
  // The first two have been read by now, and the same words need no second line.
  banner('已退回！', 'error')
  expect(await lines(600)).toEqual(['提交完成！', '已退回！'])
  expect(await lines(5000)).toEqual([])
  vi.setSystemTime(Date.now() - 3_600_000)
  banner('提交完成！')
  expect(await lines(100)).toEqual(['提交完成！'])
  vi.useRealTimers()
})

it('asks one question after the other', async () => {
  const press = async (name: string) => {
    const button = () => [...document.querySelectorAll<HTMLElement>('.van-dialog button')].find(({ textContent }) => textContent === name)
    await vi.waitFor(() => expect(button()).toBeTruthy())
    const message = document.querySelector('.van-dialog__message')!.textContent
    button()!.click()
    return message
  }
  const answers = [dialog({ message: '第一' }), dialog({ message: '第二', cancel: true })]
  expect(await press('确定')).toBe('第一')
  expect(await answers[0]).toBe(true)
  await vi.waitFor(() => expect(document.querySelector('.van-dialog__message')!.textContent).toBe('第二'))
  await press('取消')
  expect(await answers[1]).toBe(false)
})

it('takes the keyboard from the field below, and answers to Enter', async () => {
  const field = document.body.appendChild(document.createElement('input'))
  for (const message of ['密码错误', '密码仍错误']) {
    field.focus()
    const answer = dialog({ message })
    await vi.waitFor(() => expect(document.activeElement!.textContent).toContain(message))
    document.activeElement!.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }))
    expect(await answer).toBe(true)
  }
})
