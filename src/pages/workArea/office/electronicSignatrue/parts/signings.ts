import { reactive, ref } from 'vue'
import { paginator } from '@/components/paged-list/paginator'
import { dataOf } from '@/utils/replies'
import { officeApi } from '@/utils/officeApi'
import { request } from '@/utils/request'
import type { Signing } from './signing'

export const signingTabs = [
  { name: '待签署', signStatus: 'signed' },
  { name: '待归档', signStatus: 'archive' },
  { name: '签约完成', signStatus: 'complete' },
]

/** The signings of one state and customer name, and how many wait to be signed. */
export function signings() {
  const question = reactive({ signStatus: 'signed', customername: '' })
  const unsigned = ref(0)

  const list = paginator<Signing>(
    async (current, size) => {
      const asked = { ...question }
      const { total = 0, electrsigninfoRespDTO } = dataOf(await request(officeApi.getElectrSignInfo, { ...asked, current, size })) ?? {}
      if (asked.signStatus === 'signed' && asked.customername === question.customername) unsigned.value = Number(total)
      return electrsigninfoRespDTO ?? []
    },
    { key: ({ requestid, signid }) => `${requestid}/${signid}` },
  )

  function ask(change: Partial<typeof question>) {
    Object.assign(question, change)
    return list.reset()
  }
  return { list, question, unsigned, ask }
}
