export const activity = {
  meeting: '8a8ad0a039b8615c0139b9a1bd380312',
  advertising: '8a8ad0a039b8615c0139b9a1bd380311',
  opening: '8a8ad0944029a75a01402efd7a407618',
  store: '8a8ad0a039b8615c0139b9a1bd380313',
  otherStore: '8a8ad09d3c1a4f84013c3895ae9e7aaf',
}

/** The kinds of meeting, by the number of attendees up to which uploaded pictures count. */
export const meetingType = {
  upTo30: '8a8ad0a039b8615c0139b9a24cf5031a',
  upTo10: '8a8ad0a039b8615c0139b9a24cf5031b',
  anySize: '8a8acee270b9a21d0170be271aac1902',
}

/** The nature of a meeting that comes with a forecast of sales. */
export const withForecast = '8a8ad094528c6a5e0152f792a6260a42'
export const newcomer = '8a8ad09449837417014984612fe5075d'
export const signedFor = '8a8ad09448ba3de20148bec97d410230'
