import { pathsOf } from './api'

/** What the pages of attendance, requests, travel and finance call; it loads with them. */
export const selfServiceApi = pathsOf([
  // Attendance
  'getUsermonthAttendInfoByNew',
  'getUserDayAttendInfoByNew',
  // Requests
  'getSelectItemByTypeid',
  'saveFlowAttend',
  'submitFlowAttend',
  'saveFlowOvertime',
  'submitFlowOvertime',
  'saveFlowLeave',
  'submitFlowLeave',
  'appointRegister',
  'goOutApply',
  'itemSlip',
  'spotChecksSubmit',
  'getObjidnameByFacAndMod',
  'businessUnderTaking',
  // Travel
  'submitFlowAirchange',
  'submitFlowTxr',
  'getTmcPlatformStat',
  'getCompanyCode',
  'unVerifyCount',
  'listVerifyPage',
  'getAllStandardByUserno',
  'getChargeStandard',
  'checkDidiRegister',
  'checkXcRegister',
  'didiCarUrl',
  'fjHotelUrl',
  'xcHotelUrl',
  'hzHotelUrl',
  'tcHotelUrl',
  'xcFlightUrl',
  'fjFlightUrl',
  // Finance
  'getInvoiceTitles',
  'listReimbursement',
])
