import { onAnyFailure } from '@/flow'
import { filingDeadline } from '../shared/filingDeadline'
import { rowChecks } from './checks'
import { demand, overtime, type Page, startsOf } from './fields'

/** The level of the applicant, and in each row that of its own person. One that the server can't tell stays as it is. */
async function setDefault({ formData, rows, valueList }: Page) {
  const records = [formData, ...rows('uf_kq_jbhdzib')].filter(({ reqman }) => reqman)
  const asked = valueList(ask => records.map(({ reqman }) => ask.securityLevel(reqman)))
  const levels = await onAnyFailure(asked, [])
  for (const [n, record] of records.entries()) record.seclevel = levels[n] || record.seclevel
}

const inTime = (told: 'each' | 'first') => (page: Page) => filingDeadline(page, startsOf(page), { demand, told })

/** Overtime that was worked, with a row for each stretch. */
export default overtime
  .workflow('8a8ad0a03942cfc901394e324eac4074', '加班核对单', {
    verification: { task: '核对加班，并检查是否按时提交', doAfterGetData: setDefault, submitBefore: inTime('first') },
  })
  .workflow('overtime-approval', '加班审批', {
    'first-verification': { task: '第一次核对加班时间', submitBefore: inTime('each') },
    'second-verification': { task: '第二次核对加班时间', submitBefore: inTime('each') },
    approval: {
      task: '修改并审批加班的起止时间和时长',
      edit: ['uf_kq_jbhdzib.beintime', 'uf_kq_jbhdzib.endtime', 'uf_kq_jbhdzib.jbsc1'],
      submitBefore: rowChecks,
    },
  })
  .layouts({ any: {} })
