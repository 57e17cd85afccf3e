import { defineForm } from '@/flow'
import { sealEssentials } from '../shared/sealUse'

/** Asks for a seal on papers that fit no other request. */
export default defineForm('uf_qtyysq', {}).outline(sealEssentials).workflow('8a8ad0f850f002af0150f0314bb30724', '其他用印申请', {
  '8a8acee2728da75101728df0b27604fe': {},
  '8a8acee2776b1b7b01776bc7e40c1639': {},
  '8a8acee282f852950182f873a95102ee': {},
  '8a8acee282fd0ddc0182fd5927770b59': {},
  '8a8acee28317170e01831bd8ce1b428a': {},
  '8a8ad094506969530150ef17dfbc7045': {},
  '8a8ad094506969530150ef17dfcb7052': {},
  '8a8ad094506969530150eff165190873': {},
})
