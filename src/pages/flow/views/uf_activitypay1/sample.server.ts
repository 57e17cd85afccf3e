import type { Sample } from '@gateway/sample'
import { sfaPhotoIds } from '../shared/stores.server'
import { activity, meetingType, newcomer, signedFor, withForecast } from './options'

const construction = 'jiaxing-store-construction'
const noMeeting = { meetingtype: '', meetingxz: '', meetingnum: '' }
const advertising = { ...noMeeting, activitytype: activity.advertising, title: '建材市场户外大牌费用核销' }
const opening = { ...noMeeting, activitytype: activity.opening, title: '嘉兴专卖店开业庆典费用核销' }
const store = { ...noMeeting, activitytype: activity.store, title: '嘉兴专卖店装修费用核销', relatedflow: construction }
const unsigned = { signstatus: 'unsigned', signer: '', signtime: '' }

export const sample: Sample = {
  lookupsOnlyFill: { except: ['8a8ad094476b70c501477543ae3a1998', '8a8ad09453086b5701532cfe41074db1'] },
  main: {
    title: '油漆工产品推介会费用核销',
    reason: '活动已按方案完成，照片和发票齐全',
    hxamount: 8480,
    meetingnum: 28,
    isnewhumres: '',
    sqspdflow: '',
    isnew: '1',
    relatedflow: '',
    hxjl: '',
    hyattach2: sfaPhotoIds('meeting', 2),
    checkattch2: sfaPhotoIds('sign-in', 1),
    invoiceattach2: sfaPhotoIds('invoice', 1),
    hyzjattch2: sfaPhotoIds('summary', 1),
    groupattch2: sfaPhotoIds('group', 1),
    hyxcbzzp: sfaPhotoIds('venue', 2),
    productname: '净味全效内墙漆',
    bigcate: '内墙漆',
    productlevel: '中高档',
    productsize: '18L',
    money: 96000,
    amount: 200,
    policy: '现场订货满二十桶赠一桶',
  },
  tables: {
    uf_activitypay_ext: [
      {
        sfaysxgt1: sfaPhotoIds('near', 2),
        sfaysxgt2: sfaPhotoIds('far', 1),
        sfakyqdhd1: sfaPhotoIds('ribbon', 2),
        sfakyqdhd2: sfaPhotoIds('guests', 1),
        sfajd1: sfaPhotoIds('showroom', 2),
        sfajd2: sfaPhotoIds('shopfront', 1),
      },
    ],
    uf_hxfpb: [{ notaxje: 8000, taxfate: '6%', tax: 480, sumtax: 8480, invoicexm: '市场推广服务费' }],
    uf_forcastdetail: [],
  },
  layouts: {
    '8a8ad0a03a7190d3013a770e00812516': { main: advertising },
    '8a8ad09446cd040f0146d06ca0e60166': { main: opening },
    '8a8ad094476b70c50147720b763a0f7c': { main: store },
    '8a8ad094476b70c50147720faf280fd2': { main: { ...store, activitytype: activity.otherStore, isnew: '0' } },
    '8a8ad094476b70c501477543ae3a1998': { main: advertising },
    '8a8ad094479f4ac80147a8d670d74d7e': { main: { meetingnum: 60, meetingxz: withForecast } },
    '8a8ad09453086b5701532ba907544b06': { main: { ...opening, scjlscore1: '', scjlscore2: '', scjlscore3: '' } },
    '8a8ad09453086b5701532cf614024d5e': { main: { meetingtype: meetingType.upTo10, meetingnum: 10 } },
    '8a8ad09453086b5701532cfe41074db1': { main: { ...opening, cwscore1: '', cwscore2: '', cwscore3: '' } },
  },
  refused: {
    '8a8ad094476b70c501477543ae3a1998': { main: { ...advertising, ...unsigned } },
    '8a8ad09453086b5701532cfe41074db1': { main: { ...opening, ...unsigned, cwscore1: 90, cwscore2: 85, cwscore3: 92 } },
  },
  choices: {
    activitytype: {
      [activity.meeting]: '会议',
      [activity.advertising]: '广告',
      [activity.opening]: '开业庆典',
      [activity.store]: '建店',
      [activity.otherStore]: '门店翻新',
    },
    meetingtype: { [meetingType.upTo30]: '油漆工会议', [meetingType.upTo10]: '经销商订货会', [meetingType.anySize]: '线上会议' },
    meetingxz: { training: '培训交流', [withForecast]: '订货促销' },
    isnewhumres: { [newcomer]: '是' },
    relatedflow: { [construction]: '嘉兴专卖店建店申请' },
    signstatus: { [signedFor]: '已签收', unsigned: '未签收' },
  },
  others: { uf_storeconstruction: [{ requestid: construction }] },
}
