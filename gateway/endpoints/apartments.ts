import { type Endpoints, Refusal } from '../call'
import { numberFrom } from '../make/chance'

/** In the place of the apartment service: it houses the company's own people, and one request always gets the same room. */
export const apartments: Endpoints = {
  getRoomDetail({ flowno = '', name = '' }, { db }) {
    if (!flowno || !name) throw new Refusal('缺少流程编号或入住人姓名')
    const newcomer = db.get(
      'select id, objname as name, tel2 as phone, extrefobjfield12Desc as dept, genderDesc as gender from v_person where objname = ?',
      String(name),
    )
    if (!newcomer) throw new Refusal('暂无可分配的房间', 200, { state: 'F' })
    const { id, gender, ...known } = newcomer
    const n = numberFrom('room', String(flowno))
    const roommate = db.all(
      "select objname || '-' || objno as name, tel2 as phone from humres where genderdesc = ? and id <> ? order by objno limit ? offset ?",
      gender,
      id,
      1 + (n % 3),
      10 + (n % 30),
    )
    return { ...known, code: `${gender === '女' ? 'B' : 'A'}-${2 + (n % 5)}0${1 + (n % 9)}`, roommate }
  },
}
