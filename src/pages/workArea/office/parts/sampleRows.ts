import type { RequestRow } from '@/utils/replies'
import { $Img } from '@/config/images'

const title = '新制度流程发布提醒 WH202 公司级文化主题活动策划组织流程（2020年12月修订） '
const numbered = 3
const marked = [1, 3, 8]

/** What a list of requests looks like, without the gateway. */
export const sampleRows: RequestRow[] = Array.from({ length: 9 }, (_, n) => n + 1).map(id => ({
  requestid: String(id),
  requestname: (id <= numbered ? id : '') + title,
  workflowid: '',
  workflowname: '',
  currentnode: '',
  requestnode: '发起',
  creator: '苏晚晴',
  receivedate: '2020-12-30',
  userimage: $Img.headImg,
  tag: marked.includes(id) ? 'NEW' : undefined,
}))
