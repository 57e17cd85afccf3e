import { defineForm, type Page } from '@/flow'
import { fields, optional } from './fields'
import { setItemCfgCommonFn, shownOnDemand } from './uf_supp_admit_load'

/** Of some twenty papers a supplier has a few: the others would be rows of nothing. */
function showHandedIn({ formData, show }: Page<any>) {
  for (const keys of optional)
    show(
      keys,
      keys.some(key => formData[key]),
    )
}

const byClass = { hide: ['suptype', 'suptype2', 'suptype3'] } as const
const byType = { hide: ['bigclass', 'middleclass'] } as const
const byTypeWithoutMaking = { hide: [...byType.hide, 'zzlist'] } as const

/** Takes a supplier into the company's supplier base, once the departments have evaluated it. */
export default defineForm('uf_supp_admit', fields).workflow('8a8ad0a03a9672d4013a97a887cf7b2a', '供应商准入', {
  '*': { hide: shownOnDemand, doAfterGetData: [setItemCfgCommonFn, showHandedIn] },
  '8a8acee27287298a017287be5cef15e5': byClass,
  '8a8acee272928aea0172940cfca045b1': byClass,
  '8a8acee272928aea01729412781246b5': byClass,
  '8a8acee272928aea017294136fc04797': byClass,
  '8a8acee272928aea01729413c8954879': byClass,
  '8a8acee272928aea0172941536054a3c': byClass,
  '8a8acee272928aea0172941649944b1e': byClass,
  '8a8acee272928aea01729417560d4c11': byClass,
  '8a8acee272928aea01729417dbad4cf3': byClass,
  '8a8acee272928aea017294185c7e4dd5': byClass,
  '8a8acee272928aea01729418d32c4eb7': byClass,
  '8a8acee272928aea0172941958cd4f99': byClass,
  '8a8acee272928aea01729419c34b507b': byClass,
  '8a8acee272928aea0172941a4a9b515d': byClass,
  '8a8acee272928aea0172941aaf28523f': byClass,
  '8a8acee273500fe80173507209a20f31': byClass,
  '8a8acee273762683017377268b2543a1': byClass,
  '8a8acee27520bd57017520c08bbf0090': byClass,
  '8a8ad0a03a9672d4013a97a10d03790d': byType,
  '8a8ad0a03a9672d4013a97a517ae7a9b': byType,
  '8a8ad0a03a97ef9a013a9a87d9a10098': byTypeWithoutMaking,
  '8a8ad0a03a97ef9a013a9a890ba900e1': byTypeWithoutMaking,
  '8a8ad0a03a97ef9a013a9a89545a012a': byTypeWithoutMaking,
})
