import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const projects = { 'served-flats': '高新区人才公寓项目', 'served-school': '东湖学校翻新项目' }
const applier = personId(5)

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    linkytbapply: 'flats-service',
    areamanage: '',
    applyno: '',
    projectname: '',
    projectno: '',
    auxiliary: '',
    reason: '服务申请已批准，安排人员到场',
  },
  choices: { projectname: projects, projectno: projects },
  others: {
    requestbase: [
      { id: 'flats-service', requestname: '人才公寓现场服务申请', isfinished: 1 },
      { id: 'school-service', requestname: '东湖学校现场服务申请', isfinished: 1 },
    ],
    uf_project_service: [
      {
        id: 'flats-service-record',
        requestid: 'flats-service',
        applier,
        applyno: 'FW202400041',
        projectname: 'served-flats',
        secondarysteel: '镀锌角钢龙骨',
      },
      {
        id: 'school-service-record',
        requestid: 'school-service',
        applier,
        applyno: 'FW202400056',
        projectname: 'served-school',
        secondarysteel: '铝合金挂件',
      },
    ],
    v_project: Object.entries(projects).map(([requestid, projectname]) => ({ requestid, projectname })),
  },
}
