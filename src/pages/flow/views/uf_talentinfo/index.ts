import { asMarkup, assumed, defineForm, field, isYes, onAnyFailure, type PageOf } from '@/flow'
import { centres } from '../shared/ids'
import type * as lookups from './lookups.server'

const candidate = defineForm('uf_talentinfo', {
  name: field.text('候选人姓名'),
  reqdate: field.date('申请日期'),
  ...assumed({ post: field.post('应聘岗位') }),
  systematic: field.record('所属中心'),
  rechannel: field.select('招聘渠道'),
  referee: field.person('推荐人'),
  issaleman: field.yesNo('是否业务员', 'staff'),
  zdxls: field.text('重点销售经历'),
  uf_xmxl: field.table('项目经历', assumed({ projectname: field.text('项目名称'), amount: field.money('销售金额') })),
  uf_eva_quality: field.table('面试测评', {}),
  jobapp: field.richText('人员信息采集表'),
  resume: field.richText('简历'),
  introduct: field.richText('自我介绍'),
  quality: field.richText('测评明细'),
  photo: field.richText('证件照'),
  fphoto: field.richText('生活照'),
  diploma: field.richText('毕业证'),
  ...assumed({ shuom: field.longText('说明', { saved: false }) }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof candidate>

/* This markup is saved, and the computer shows it, too: so its form is fixed. Candidates write these addresses themselves. */
const isWebAddress = (address: string) => /^https?:\/\//i.test(address)
const quoted = (address: string) => `'${asMarkup(address).replaceAll("'", '&#39;')}'`

async function linkDocuments({ formData, returned, find, clear }: Page) {
  const [record] = await onAnyFailure(find.documents(), [])
  if (!record) return
  const documents = [
    ['jobapp', record.appviewurl, '人员信息采集表展'],
    ['resume', record.resumeurl, '简历信息展示'],
    ['introduct', record.videourl, '的自我介绍', record.name],
    ['quality', record.zjurl, '各面试官详细测评明细'],
    ['photo', record.photourl],
    ['fphoto', record.fphotourl],
    ['diploma', record.diplomaurl],
  ] as const
  for (const [key, address, text, whose = ''] of documents) {
    const end = text ? `${text}</a>` : ' width="128" height="128" id="ext-gen126">'
    if (isWebAddress(address))
      formData[key] = (text ? `<a href=${quoted(address)}>${asMarkup(whose)}` : `<img src=${quoted(address)}`) + end
    // What the candidate has taken back since is not to show on. What was never made here has no address to go by, and stays.
    else if (returned && !address && formData[key].endsWith(end)) clear(key)
  }
}

/** The retail centre and that for key accounts. */
const salesCentres = [centres.retail, centres.keyAccounts]

function showSales({ formData, show }: Page) {
  const sells = salesCentres.includes(formData.systematic)
  show('issaleman', sells)
  show(['zdxls', 'uf_xmxl'], sells && isYes(formData.issaleman))
}

/** A candidate's record on its way through the interviews. */
export default candidate.workflow('8a8acee26be3f462016be43ea9ea050b', '候选人信息审批', {
  '*': { hide: ['uf_eva_quality'], doAfterGetData: [showSales, linkDocuments] },
  '8a8acee26be3f462016be43d111f04c0': {},
  '8a8acee26be3f462016be43d8c9004ef': {},
  '8a8acee26d24932c016d41d747ca1603': {},
  '8a8acee26d24932c016d41d83ee41681': {},
  '8a8acee2732be5ca01732c7f99b02c67': {},
  '8a8acee2732be5ca01732c7ffa6b2caa': {},
  '8a8acee2732be5ca01732c80869a2ced': {},
  '8a8acee2732be5ca01732c81a4a12d30': {},
  '8a8acee274bfe7040174c433d0965349': {},
  '8a8acee277244dc3017738f5fbda6c2c': {},
  '8a8acee277244dc3017738f659956c85': {},
  '8a8acee277244dc3017738f6b4536cde': {},
  '8a8acee277244dc3017738f6f20f6d5b': {},
})
