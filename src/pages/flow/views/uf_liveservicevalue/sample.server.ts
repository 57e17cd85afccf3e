import type { Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'

export const sample: Sample = {
  main: {
    projectaddress: '滨河西路9号',
    ifquestion: yesNoLists.standard.yes,
    question: '北立面腻子层未干透',
    servicedetaill: '检查基层，示范真石漆喷涂。',
    solution: '北立面暂停三天，复测含水率后再上底漆。',
  },
  choices: { servicetype: { guidance: '施工指导', briefing: '技术交底' }, teamno: { hongda: '宏达涂装施工队' } },
  words: { '^名称$': ['宁波安居装饰工程有限公司', '成都锦绣建材经营部'] },
}
