/** The server's option lists of a talk's reservation. */
export const timeSlots = '8a8acee27f53b720017f9c37be3e41d2'
export const recruitmentSeries = '8a8acee27f53b720017f9c3dc1fb41ed'
