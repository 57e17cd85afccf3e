import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { biaoti: '包装桶采购专项审计方案', neirong: '<p>拟对近两年包装桶的招标、定价和验收开展审计，现场工作三周。</p>' },
  choices: { sjsplx: { 'audit-plan': '审计方案', 'audit-notice': '审计通知', 'audit-report': '审计报告' } },
}
