import type { Endpoints } from '../call'
import type { Database } from '../database'
import { numberFrom, oneOf } from '../make/chance'
import { pageOf } from '../paging'
import { inDays } from '../sample'

const machines: [name: string, type: string, workshop: string, area: string, points: string[], fault: string, remedy: string][] = [
  ['高速分散机', '生产设备', '制漆车间', '分散区', ['急停按钮', '防护罩', '静电接地'], '接地夹松动', '已更换接地夹并复测合格'],
  ['卧式砂磨机', '生产设备', '制漆车间', '研磨区', ['冷却水', '压力表', '机械密封'], '轻微渗漏', '备件已申购，本周内更换'],
  ['调漆釜', '压力容器', '制漆车间', '调漆区', ['釜盖', '温度计', '安全阀'], '校验标签到期', '已联系检验机构'],
  ['可燃气体报警器', '安全设施', '制漆车间', '溶剂暂存区', ['电源', '探头', '声光报警'], '报警灯不亮', '已更换报警灯'],
  ['自动灌装机', '生产设备', '灌装车间', '一号线', ['气源', '急停按钮', '安全光栅'], '响应迟缓', '已清洁并重新对光'],
  ['码垛机器人', '生产设备', '灌装车间', '二号线', ['围栏', '夹具', '门锁联动'], '偶尔失效', '停机检修，完成前不得使用'],
  ['电动叉车', '特种设备', '灌装车间', '成品区', ['制动', '货叉', '倒车警示'], '蜂鸣器无声', '已安排维修'],
  ['室内消火栓', '消防设施', '灌装车间', '东侧通道', ['水带', '水压', '取用通道'], '被托盘遮挡', '已现场清理并划线'],
]

/** The inspections of one day. Nothing of them is ever written here, so they follow from the date and never grow old. */
function inspectionsOn(db: Database, checkdate: string) {
  const inspectors = db.all(
    `select h.objname, f.objname as factory from humres h join orgunit o on o.id = h.orgid join orgunit f on f.id = o.pid
     where o.objname = '设备科' and h.mainstationdesc = '设备工程师'`,
  )
  return [...new Set(inspectors.map(({ factory }) => factory as string))].flatMap((factory, place) =>
    machines.map(([equip, equiptype, workshop, area, points, fault, remedy], n) => {
      const equipid = `SB-${place + 1}0${n + 1}`
      // Each day one machine is out of order.
      const abnormal = numberFrom(checkdate) % (3 * machines.length) === place * machines.length + n
      const found = (point: string) => (abnormal && point === points.at(-1) ? `<b style="color:#c82d34">${fault}</b>` : '正常')
      const own = inspectors.filter(inspector => inspector.factory === factory)
      return {
        equipname: `${factory}${equip}`,
        imgsrc: '/static/machine.svg',
        equiptype,
        checkmanname: oneOf(own, checkdate, n).objname as string,
        checkdate,
        checkdeptname: '设备科',
        equip,
        equipid,
        factory,
        workshop,
        area,
        result: abnormal ? '异常' : '正常',
        checkinfo: points.map(point => `${point}：${found(point)}`).join('<br>'),
        remark: abnormal ? '已挂牌并通知当班班长' : '',
        opinion: abnormal ? remedy : '',
      }
    }),
  )
}

function page<Row>(rows: Row[], asked: object) {
  const [size, skipped] = pageOf(asked)
  return rows.slice(skipped, skipped + size)
}

export const inspections: Endpoints = {
  getAbnormalThisMonth(asked, { db }) {
    const days = Array.from({ length: new Date().getDate() }, (_, ago) => inDays(-ago))
    const abnormal = days.flatMap(day => inspectionsOn(db, day)).filter(({ result }) => result === '异常')
    return page(abnormal, asked)
  },
  getTodaysInspection({ name = '', ...asked }, { db }) {
    const found = inspectionsOn(db, inDays(0)).filter(row =>
      [row.equipname, row.equiptype, row.equipid, row.checkmanname].some(text => text.includes(name)),
    )
    return page(found, asked)
  },
}
