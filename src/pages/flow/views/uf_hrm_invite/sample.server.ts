import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    neednum: 2,
    arrivedate: inDays(30),
    reason: '两名员工调往新工厂，需补充人手',
    injob: '6',
    notjob: '2',
    jobmemo: '负责本岗位日常业务，跟进涂料产品相关项目',
    needcertif: '大专以上学历，两年以上涂料或建材行业经验',
  },
  refused: { '8a8ad0a03975991a013975ad29900070': { main: { injob: '8', notjob: '0' } } },
}
