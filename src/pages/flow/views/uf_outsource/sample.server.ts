import type { Sample } from '@gateway/sample'

export const sample: Sample = { words: { 供应商: ['上海云帆软件有限公司', '杭州数联信息技术有限公司'] } }
