import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

export const sample: Sample = {
  main: {
    title: '新员工入住宿舍',
    checkinman: personId(3),
    outman: '',
    sfyf: '莆田市区是否有房',
    rzfj: '',
    reason: '新入职，家在外地',
    remark: '希望安排低楼层。',
  },
  layouts: { '8a8ad0a03933f02b013941837bc80148': { main: { rzdd: '8a8ad0de5dd4cee0015e2bc456bd34b3', sfyf: '' } } },
  choices: {
    rzdd: { '8a8ad0de5dd4cee0015e2bc456bd34b2': '莆田', '8a8ad0de5dd4cee0015e2bc456bd34b3': '邛崃', mingguang: '明光' },
  },
  others: { common_mesg: { columns: ['id', 'phone', 'content', 'inserttime', 'source'] } },
}
