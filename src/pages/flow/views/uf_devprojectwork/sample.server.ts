import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { areaFlagNames, companyProject } from '../shared/research'

const projectno = 'YF-0318'

export const sample: Sample = {
  main: { reason: '小试已完成，申请进入中试。' },
  refused: { 'project-engineers': { main: { projectname: 'floorCoatProject' } } },
  choices: {
    areaflag: areaFlagNames,
    projectname: { stainProofProject: '抗污易洁内墙漆开发项目', floorCoatProject: '水性地坪漆开发项目' },
  },
  others: {
    uf_newproductdev: [{ projectno }],
    uf_devprojectinfo: {
      columns: ['engineerarea', 'engineerhead', 'engineerdept'],
      rows: [
        { requestid: 'stainProofProject', projectno, areaflag: companyProject, engineercompany: personId(31), engineerdept1: personId(32) },
        // Its approver is still to be named.
        { requestid: 'floorCoatProject', projectno, areaflag: companyProject, engineercompany: personId(33) },
      ],
    },
  },
}
