import { daysBetween, defineForm, field, type PageOf } from '@/flow'

const plan = defineForm('uf_prom_plan', {
  reqdate: field.date('申请日期'),
  effectdate: field.date('生效日期'),
  enddate: field.date('失效日期'),
}).outline({ content: field.longText('促销内容'), amount: field.money('促销预算') })

/** Only warns: the plan can be submitted with any dates. */
function compareDateInterval({ formData: { reqdate, effectdate, enddate }, toast }: PageOf<typeof plan>) {
  if (!effectdate || !enddate) return
  const days = daysBetween(effectdate, enddate)
  if (reqdate > effectdate) toast('申请日期不能大于生效日期!')
  else if (days < 0) toast('生效日期不能大于失效日期！')
  else if (days <= 7) toast('失效日期与生效日期间隔较短,请确认是否已选好！若已选好，请忽略此提示！')
}

/** A promotion plan and the days on which it is valid. */
export default plan.workflow('8a8ad0a03f8421ea013f846b0c71007f', '促销计划申请', {
  '8a8ad094401b4d8801401f080cbf0223': {
    edit: ['effectdate', 'enddate'],
    watchers: { reqdate: compareDateInterval, effectdate: compareDateInterval, enddate: compareDateInterval },
  },
  '8a8ad0455271d5ce0152915ef8d2112b': {},
  '8a8ad0455271d5ce015291676e7a1174': {},
  '8a8ad0455271d5ce01529168b80411c6': {},
  '8a8ad0455271d5ce0152916b5886122d': {},
  '8a8ad0455271d5ce0152916f653d1285': {},
  '8a8ad0455271d5ce01529170744e12bf': {},
  '8a8ad094401b4d8801401ed45619001e': {},
  '8a8ad094401b4d8801401efcc25d013c': {},
  '8a8ad094401b4d8801401f04bbfd01a7': {},
  '8a8ad094401b4d8801401f07537101f8': {},
  '8a8ad094401b4d8801401f08a92e024e': {},
  '8a8ad094401b4d8801401f098ecb0279': {},
  '8a8ad0944089b2250140a00a99cb57b9': {},
  '8a8ad0944089b2250140a01528fb57db': {},
  '8a8ad0944089b2250140a01794cb57fc': {},
  '8a8ad0944089b2250140a019885d582e': {},
  '8a8ad0944089b2250140a01af8c65851': {},
  '8a8ad0944089b2250140a01b745f5875': {},
  '8a8ad0944089b2250140a01d17705899': {},
  '8a8ad0944089b2250140a01dbf2958bc': {},
  '8a8ad0944089b2250140a01ec2ed58df': {},
  '8a8ad0944089b2250140a01fc0585914': {},
  '8a8ad0944089b2250140a020be6f5939': {},
  '8a8ad0944089b2250140a02431eb5974': {},
  '8a8ad0a03f88ea49013f8a1e1ac10c25': {},
})
