import { pathsOf } from './api'

/** The paths of the office services; they load with their pages. */
export const officeApi = pathsOf([
  // Contracts and their signing
  'listLeaderContractTodo',
  'getContractDetailById',
  'getContractApproveRecordsById',
  'saveLeaderApprove',
  'getElectrSignInfo',
  'getElectrSignInfoByRequestid',
  'resendUnsignedMessages',
  // Schedules
  'getScheduleinfoList',
  'getScheduleinfoDetail',
  'getMyScheduleByDate',
  'saveScheduleinfo',
  'scheduleDp',
  'scheduleReply',
  'thumbsUpSet',
  // Safety inspections
  'getAbnormalThisMonth',
  'getTodaysInspection',
  // Talks
  'obtainCollegeStudentGroup',
  'getMyReservation',
  'getMyEvaluation',
  'getMyPavilionSayingsByYydx',
  'getEmployeeOtherInfo',
  'haveAppointmentCurrentTime',
  'submitFlowPavilionRoom',
])
