import { defineForm, field } from '@/flow'

const reading = { hide: ['manfromgm', 'arrivedate'] } as const

/** A sales region asks for a training visit on new materials for home furnishing. */
export default defineForm('uf_home_fur_mat_train', {
  title: field.text('标题'),
  flowno: field.text('流程编号'),
  reqdate: field.date('填报日期'),
  scheduleman: field.person('计划填报人'),
  reqdept: field.department('填报部门'),
  reqdeptone: field.department('大区'),
  reqdepttwo: field.department('省区'),
  reqdeptthree: field.department('分部'),
  accountmanager: field.person('大客户经理'),
  mayarrivedtime: field.date('预计到场时间'),
  demandtype: field.checks('需求类别', '8a8acee279c619140179c67adc362052'),
  areaprovinceteam: field.longText('大区及省区团队'),
  customerteamtrain: field.longText('客户团队培训'),
  projassist: field.longText('项目协助'),
  otherdemand: field.longText('其它需求'),
  manfromgm: field.person('人员指派'),
  arrivedate: field.date('到达日期'),
}).workflow('8a8acee279c619140179c69a622d2861', '家居新材料培训', {
  '8a8acee279c619140179c6a5d7f929ad': reading,
  '8a8acee279c619140179c6a7d4a229d2': reading,
  // Somebody is assigned.
  '8a8acee279c619140179c6a890322a22': { hide: ['arrivedate'], edit: ['reqdept', 'manfromgm!'] },
  // His arrival.
  '8a8acee279c619140179c6a921e62a35': { hide: ['manfromgm'], edit: ['arrivedate!'] },
  '8a8acee279c619140179c6ad2ecf2b24': { hide: ['manfromgm'] },
  '8a8acee279c619140179c6ae55ba2b6b': { hide: ['manfromgm'] },
  '8a8acee279c619140179c6bdcec42d66': { hide: ['manfromgm'] },
})
