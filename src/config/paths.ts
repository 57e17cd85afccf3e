/** The gateway's paths by their names. A gateway that names them otherwise is fitted here. */
export const pathsOf = <Name extends string>(list: readonly Name[]) =>
  Object.fromEntries(list.map(name => [name, `/${name}`])) as Record<Name, string>

/** The apartment service's paths, under `apartmentPath`. */
export const apartmentApi = { getRoomDetail: '/gygl/RecordController/getRoomDetail' }

const reading = /^(get|list|query|count)/
const alsoReading = [
  'slideSubmitCheck',
  'personalsignatureInfo',
  'personalPageList',
  'thirdMsgList',
  'unVerifyCount',
  'obtainCollegeStudentGroup',
  'haveAppointmentCurrentTime',
]
/** They begin a session, send a text message, use up its code, or allot a room. */
const notReading = /^get(Token|SmsCode|VerifyCode|RoomDetail)/

/** Whether a call changes nothing on the server, so that it may be sent again at any time. Add a name here that tells otherwise. */
export const onlyReads = (path: string): boolean => {
  const name = path.split('/').at(-1)!
  return (reading.test(name) && !notReading.test(name)) || alsoReading.includes(name)
}
