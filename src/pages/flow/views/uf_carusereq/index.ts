import { askAnew, beside, defineForm, field, onAnyFailure, type PageOf } from '@/flow'
import { details, needsOf, places, tripList } from './trips'

const carUse = defineForm('uf_carusereq', {
  jiesongaddress: field.select('接送地点', beside(places.station)),
  jstype: field.select('接送类型', tripList),
  trainstation: field.text('动车站'),
  traintime: field.dateTime('动车时间'),
  trainaddress: field.text('往返地点'),
  airstation: field.text('机场'),
  flyno: field.text('航班号'),
  flyldtime: field.dateTime('落地时间'),
  flysddd: field.text('送达地点'),
  flycftime: field.dateTime('出发时间'),
  flycfdd: field.text('出发地点'),
  flyqftime: field.dateTime('起飞时间'),
  jshotel: field.text('酒店'),
  hoteljstime: field.dateTime('接送时间'),
  hotelsddd: field.text('往返地点'),
  ycfwms: field.longText('用车服务描述'),
  driver: field.person('司机'),
  tel: field.text('司机电话'),
  beizhu: field.longText('备注'),
}).outline()
type Page = PageOf<typeof carUse>

const usualLabels = Object.fromEntries(details.map(key => [key, carUse.fields[key].label]))

function showTrip({ formData, show, label }: Page) {
  const { shown, labels } = needsOf(formData)
  for (const key of details) show(key, shown.includes(key))
  label({ ...usualLabels, ...labels })
}

function requireTrip({ formData, require }: Page) {
  const { required } = needsOf(formData)
  for (const key of details) require(key, required.includes(key))
}

async function offerTrips({ formData, opening, setOptions, loadOptions }: Page) {
  // By itself the field would offer the top of its list, which are the places.
  if (opening) setOptions('jstype', [])
  await onAnyFailure(loadOptions('jstype', formData.jiesongaddress), undefined)
}

async function driverWatch(page: Page) {
  const { formData, find } = page
  const asked = formData.driver && onAnyFailure(find.person(formData.driver), undefined)
  const [driver] = (await askAnew(page, 'tel', asked, formData)) ?? []
  if (driver) formData.tel = driver.tel2
}

/** Orders a company car to fetch somebody or take him somewhere. */
export default carUse.workflow('4028807327d62d810127d7620b7a05ce', '用车申请', {
  '*': { watch: showTrip },
  // The details of the trip.
  '8a8acee279ad573a0179ae9e44922265': { edit: details, doAfterGetData: offerTrips, watch: requireTrip },
  // Place and kind of trip.
  '8a8acee279ad573a0179b1861f365060': { edit: ['jiesongaddress', 'jstype'], watch: offerTrips },
  // A driver is assigned.
  '8a8acee279ad573a0179ae8df7451f10': { edit: ['driver'], watchers: { driver: driverWatch } },
  '8a8acee279ad573a0179ae8f77601f57': {},
  '8a8acee279ad573a0179b194388b5216': {},
})
