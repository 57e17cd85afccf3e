/*
 * Mounts five small components and drives them as a finger or keyboard would, then checks what
 * they show, what they emit, or both. The tests share no state: each mounts its own component with
 * its own data, and that is unmounted when the test ends.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { afterEach, expect, test } from 'vitest'
import AreaPicker from './AreaPicker.vue'
import CodeInput from './CodeInput.vue'
import CustomSwiper from './CustomSwiper.vue'
import MeetingItem from './meeting-item/MeetingItem.vue'
import TabBar from './TabBar.vue'

enableAutoUnmount(afterEach)

test('an area is chosen by its province, city and district', async () => {
  // With no children the spread adds nothing, so a district has no `children` key at all.
  const area = (id: string, name: string, ...children: any[]) => ({ id, name, ...(children.length && { children }) })
  const selectList = [
    area('51', '四川省', area('5101', '成都市', area('510104', '锦江区'))),
    area('32', '江苏省', area('3201', '南京市', area('320102', '玄武区'), area('320104', '秦淮区'))),
  ]
  // Without the stub, teleported content would land outside the wrapper, where `findAll` does not
  // look.
  const picker = mount(AreaPicker, { props: { selectList }, global: { stubs: { teleport: true } } })
  await picker.get('.area-picker').trigger('click')
  // No city is clicked: 南京市 has to come along as the first of 江苏省. The flush before each click
  // lets the next column follow the last choice, since 秦淮区 stands only under that province.
  for (const name of ['江苏省', '秦淮区', '确认']) {
    await flushPromises()
    const choices = picker.findAll('li, button')
    await choices.find(choice => choice.text() === name)!.trigger('click')
  }
  await flushPromises()
  expect([picker.emitted('getArea'), picker.get('.area-picker').text()]).toEqual([[['32,3201,320104']], '江苏省 南京市 秦淮区'])
})

test('a code is taken once, however the keyboard puts it together', async () => {
  const view = mount(CodeInput, { props: { resend: async () => true } })
  const box = view.get('input')
  await box.trigger('compositionstart')
  // While the keyboard is still composing, the box must keep the text as it is, space included;
  // cleaning it here would disturb the input.
  for (const held of ['123', '123 456']) {
    await box.setValue(held)
    expect(box.element.value).toBe(held)
  }
  await box.trigger('compositionend')
  // The end of the composition takes out the space and reports the six digits, once.
  expect([box.element.value, view.emitted('complete')]).toEqual(['123456', [['123456']]])
})

test('a swipe brings the next picture to the top, round and round; a tap does not', async () => {
  const swiper = mount(CustomSwiper, { props: { swiperList: ['a', 'b', 'c'].map(img => ({ img })) } })
  const tops = []
  // Each touch starts at 100. Ending at 20 brings b to the top, 105 is too short a way and changes
  // nothing, 180 goes back to a, and another 180 goes round the end to c.
  for (const way of [-80, 5, 80, 80]) {
    await swiper.trigger('touchstart', { touches: [{ clientX: 100 }] })
    await swiper.trigger('touchend', { changedTouches: [{ clientX: 100 + way }] })
    // The pictures lie in a stack, so the one on top is that with the highest `zIndex`, not the
    // first in the document.
    const [top] = swiper.findAll('img').toSorted((a, b) => Number(b.element.style.zIndex) - Number(a.element.style.zIndex))
    tops.push(top!.attributes('src'))
  }
  expect(tops).toEqual(['b', 'b', 'a', 'c'])
})

test('a meeting room shows the chosen parts of the day, and only a taken time leads on', async () => {
  const slot = (startTime: string, endTime: string) => ({ startTime, endTime })
  const room = { name: '一号会议室', capacity: 12, selectTimeSlot: [slot('09:30', '10:00')] }
  const longTimeSlot = [
    { title: '上午', check: true, hourTimeSlot: ['9'], timeSlot: [slot('09:00', '09:30'), slot('09:30', '10:00')] },
    { title: '下午', hourTimeSlot: ['14'], timeSlot: [slot('14:00', '14:30')] },
  ]
  const item = mount(MeetingItem, { props: { meetingRoomList: [room], longTimeSlot } })
  // Only the part of the day with `check` has buttons, so there are two cells and none for 14:00.
  const cells = item.findAll('button')
  for (const cell of cells) await cell.trigger('click')
  expect(cells.map(cell => cell.classes('taken'))).toEqual([false, true])
  // Both cells were clicked, but only 09:30, which is in the room's `selectTimeSlot`, emits.
  expect(item.emitted('seeDetail')).toEqual([[{ info: room, selectTime: slot('09:30', '10:00') }]])
})

test('a strip of tabs starts at the given one and tells which is tapped', async () => {
  const bar = mount(TabBar, { props: { tabList: ['甲', '乙', '丙'].map(label => ({ label })), active: '1' } })
  expect(bar.get('.active').text()).toBe('乙')
  await bar.findAll('button')[2]!.trigger('click')
  // Places count from 0: the given '1' is a string and means 乙, while the event carries the number
  // 2.
  expect([bar.get('.active').text(), bar.emitted('tabTrigger')]).toEqual(['丙', [[2]]])
})
