import { idFrom } from '@gateway/make/chance'
import type { Sample } from '@gateway/sample'
import { unitId } from '@gateway/tables/company'
import { each } from '@/flow'
import { centres } from '../shared/ids'

const shanghai = unitId(4)
const at = (file: string) => `https://jobs.henglanda.example/candidates/2041/${file}`

export const sample: Sample = {
  forLookups: ['appviewurl', 'resumeurl', 'videourl', 'zjurl', 'photourl', 'fphotourl', 'diplomaurl'],
  lookupsOnlyFill: true,
  main: {
    name: '顾晨曦',
    post: idFrom('post', shanghai, '渠道专员'),
    reason: '五年建材渠道销售经验，初试、复试均已通过',
    issaleman: '8a8acee26d7bc114016d7fac00cd083a',
    zdxls: '负责苏南地区家装渠道开发',
    appviewurl: at('sheet'),
    resumeurl: at('resume'),
    videourl: at('video'),
    zjurl: at('interviews'),
    ...each(['jobapp', 'resume', 'introduct', 'quality', 'photo', 'fphoto', 'diploma'], ''),
  },
  tables: { uf_xmxl: [{ projectname: '苏州湖畔花园外墙涂装', amount: 860000 }] },
  layouts: {
    '8a8acee26be3f462016be43d8c9004ef': {
      main: { photourl: at('portrait.jpg'), fphotourl: at('photo.jpg'), diplomaurl: at('diploma.jpg') },
    },
    '8a8acee26d24932c016d41d747ca1603': { main: { systematic: 'research-centre' } },
  },
  choices: {
    systematic: {
      [centres.retail]: '零售中心',
      [centres.keyAccounts]: '大客户中心',
      'research-centre': '研发中心',
    },
    rechannel: { '8a8acee26bfdf7f1016bfeb7292a01af': '内部推荐', '8a8acee26bfdf7f1016bfeb7292a01b0': '外部推荐', 'job-site': '招聘网站' },
  },
}
