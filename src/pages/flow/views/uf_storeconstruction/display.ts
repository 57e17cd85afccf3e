import { anyOf, labelBy, onAnyFailure, requireWhen, showWhen } from '@/flow'
import { flagshipStore, shopFront, standardStore } from '../shared/stores'
import { budget, type Page } from './fields'

const budgetDepartments = [
  '8a8ad0a038d53d3a0138d58b16cf006b',
  '8a8ad0c34e04f52b014e1a8330dc6416',
  '8a8ad0de5dd4cee0015e0e70e50f0f52',
  '8a8ad0c3622e3496016247e9264b1c83',
  '8a8ad09d3e0e0141013e1256df331bb6',
  '8a8ad0a038fb30300138ffe353ac0027',
  '8a8ad0de64eeb12b016540bf0f17609e',
  '8a8ad0de6628dc2c0166aef42e5e38cf',
  '8a8ad0de70e53dc30170ecd2b14e3b1d',
]
export const showBudget = showWhen('applydep', budgetDepartments, budget)

export const showWallAndCloth = showWhen('storetype', flagshipStore, ['wallfile', 'clothfile', 'comcontent'])

const withDetailedPhotos = anyOf(standardStore, flagshipStore, '8a8ad0945500e92b0155044e6fd105ab', '8a8ad0945500e92b0155044e6fd105aa')
/** Says what the photos must show. The nodes differ in how they word the one of the inside. */
export const labelPhotos = (storephoto: string) =>
  labelBy('storetype', {
    [withDetailedPhotos]: {
      bussinessphoto: '商圈照:大角度门头正面、大角度左右商圈照(包含本店)',
      storephoto,
      sizehphoto: '建店尺寸图:平面图(入口、门窗、柱子、消防栓配电箱等)、门头正立面图、门头侧立面图',
    },
  })

export async function tellSigning({ formData, find }: Page) {
  const signings = await onAnyFailure(find.signing(), undefined)
  if (signings) formData.signinfo = signings[0]?.isfinish === '1' ? '签署完成' : '还未签署完成'
}

/** Store types whose advertising an agency makes: the first must bring its quotation, the others may. */
const mustQuote = ['8a8acee28288cb4701828c13164235ab', shopFront]
export const byAgency = [...mustQuote, '8a8acee26ce16c63016ce18810e604ef', '8a8acee27766111b0177666bd6de112c']

export const showQuotation = showWhen('storetype', byAgency, 'gggsbjdfp')
/** Shows the agency's quotation, and asks for it, by the type of store. */
export const watchStoretype = [showQuotation, requireWhen('storetype', mustQuote, 'gggsbjdfp')]
