import { showWhen } from '@/flow'
import { sfaPhotoLinks } from '../shared/stores'
import { keys, type Page, photoLinks } from './fields'
import { activity, meetingType, newcomer, withForecast } from './options'

/* What an approver sees of an activity. All of it starts hidden. */

type Rule = (page: Page) => unknown
type Kind = 'meeting' | 'advertising' | 'opening' | 'store'
/** A field of picture ids, beside which stands one for their links. */
type Group<Links = keyof typeof photoLinks> = Links extends `${infer Ids}_fj` ? Ids : never

function showLinks(page: Page, group: Group, ids = '') {
  if (!ids) return
  const { formData, show } = page
  const key = `${group}_fj` as const
  formData[key] = sfaPhotoLinks(page, ids, photoLinks[key].label)
  show(key)
}

/** Shows the invoices. */
export const showAndHideUfHxfpb = ({ show }: Page) => show('uf_hxfpb')
/** Shows a meeting's evidence. */
const showAndHideSfa = ({ show }: Page) => show(keys.meetingEvidence)
/** Shows the scores of an opening ceremony. */
export const showAndHideKyqdPfTable = ({ show }: Page) => show(keys.scores)

/** Uploaded pictures count beside those of the SFA system for a small meeting, or by special leave. */
function showAndHideNosfa({ formData: { meetingtype, meetingnum, isnewhumres, sqspdflow }, show }: Page) {
  const isSmall =
    (meetingtype === meetingType.upTo30 && Number(meetingnum) <= 30) || (meetingtype === meetingType.upTo10 && Number(meetingnum) <= 10)
  show(['hyattach', 'checkattch'], isSmall || meetingtype === meetingType.anySize || isnewhumres === newcomer || !!sqspdflow)
}

function linkMeetingPhotos(page: Page) {
  const { formData, show } = page
  for (const group of ['hyattach2', 'checkattch2', 'invoiceattach2', 'hyzjattch2', 'groupattch2', 'hyxcbzzp'] as const) {
    showLinks(page, group, formData[group])
    if (formData[group]) show(group, false)
  }
}

const when =
  (holds: (formData: Page['formData']) => boolean, ...rules: Rule[]) =>
  (page: Page) => {
    if (holds(page.formData)) for (const rule of rules) rule(page)
  }
const attended = (...rules: Rule[]) => when(({ meetingnum }) => !!meetingnum, ...rules)

export const meetingFields = [showAndHideUfHxfpb, showAndHideSfa]
export const anyMeeting = [...meetingFields, attended(linkMeetingPhotos)]
export const meetingBySize = [showAndHideUfHxfpb, attended(showAndHideSfa, showAndHideNosfa, linkMeetingPhotos)]

/** The pictures of the other activities stand in the first row of the extension table. */
const linkPhotos =
  (...groups: (Group & `sfa${string}`)[]) =>
  (page: Page) => {
    const [row] = page.rows('uf_activitypay_ext')
    for (const group of groups) showLinks(page, group, row?.[group])
  }
const sinceSfa = (rule: Rule) => when(({ applydate }) => applydate >= '2015-06-01', rule)

/** Links an advertisement's pictures. */
export const showAndHideQygg = sinceSfa(linkPhotos('sfaysxgt1', 'sfaysxgt2'))
/** Links an opening ceremony's pictures. */
export const showAndHideKyqd = sinceSfa(linkPhotos('sfakyqdhd1', 'sfakyqdhd2'))
/** Links a store's pictures, where it has one of these marks. */
export const showAndHideJdhx = (...marks: string[]) => when(({ isnew }) => marks.includes(isnew), linkPhotos('sfajd1', 'sfajd2'))

export const forecastByNature = showWhen('meetingxz', withForecast, keys.forecast)
/** Shows the forecast of sales by the nature of the meeting, or by its kind. */
export const showAndHideYymbyg = ({ formData: { meetingxz, meetingtype }, show }: Page) =>
  show(keys.forecast, meetingxz === withForecast || meetingtype === meetingType.upTo10)

/** Runs the rules of the request's kind of activity. */
export const byActivity = ({ meeting = [], advertising = [], opening = [], store = [] }: Partial<Record<Kind, Rule[]>>) => [
  when(({ activitytype }) => activitytype === activity.meeting, ...meeting),
  when(({ activitytype }) => activitytype === activity.advertising, ...advertising),
  when(({ activitytype }) => activitytype === activity.opening, ...opening),
  when(({ activitytype }) => activitytype === activity.store || activitytype === activity.otherStore, ...store),
]
