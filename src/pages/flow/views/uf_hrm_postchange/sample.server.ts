import { idFrom } from '@gateway/make/chance'
import { inDays, type Sample } from '@gateway/sample'
import { personId, unitId } from '@gateway/tables/company'
import { each } from '@/flow'
import { officeStaff } from '../shared/staffing'
import { openStates } from '../shared/staffing.server'

const [marketing, eastChina, shanghai, jiangsu] = [unitId(2), unitId(3), unitId(4), unitId(5)]
const employee = personId(21)
const first = `${inDays(40).slice(0, 8)}01`
const fifteenth = `${inDays(40).slice(0, 8)}15`
const consent = '2c91a0302da872f5012dad89f1fb1267'
const opinions = { [consent]: '同意', 'post-change-refused': '不同意' }
const ideas = ['higheridea', 'outdeptidea', 'outleadidea', 'indeptidea', 'inleadidea', 'humanidea', 'hleadidea', 'headidea']

export const sample: Sample = {
  lookupsOnlyFill: { except: ['8a8acee280885fc801808fca5dc51357'] },
  main: {
    zczmxzcs: 2,
    title: '业务代表转岗申请',
    reason: '家庭迁居上海，申请转任上海办事处渠道专员',
    changeman: employee,
    oldpost: idFrom('post', jiangsu, '业务代表'),
    olddept: jiangsu,
    oldregion: jiangsu,
    region: eastChina,
    newpost: idFrom('post', shanghai, '渠道专员'),
    newdept: eastChina,
    newregion: shanghai,
    newplace: 'workplace-shanghai',
    seclevel: 30,
    higherlevel: '50',
    glaqjyk: '',
    outleaddate: '',
    glxlb: '非管理',
    newrank: 'S2',
    newzjxl: '销售序列',
    yglxb: '劳动合同',
    newygtype: '正式员工',
    newpayarea: '1',
    hleadrank: 'S2',
    hleadsalary: '9500',
    jnd: '墙面漆施工指导',
    tbysd: '转岗前通过调色培训',
    khxxbg: '12家经销商的对接人改为接任的业务代表',
    hqmxzc: '笔记本电脑、测色仪',
    ...each(['higherdate', 'outdeptdate', 'indeptdate', 'humandate', 'hleaddate'], first),
    ...each(['indeptend', 'humanend', 'hleadend'], inDays(130)),
    ...each(['higherreason', 'outdeptreason', 'outleadreason', 'indeptreason', 'inleadreason', 'hleadreason'], ''),
  },
  layouts: {
    '8a8acee280885fc801808fca5dc51357': { main: { newplace: '8a8ad0de6aaa361f016ad42157810989' } },
    '8a8ad0de69fb3c63016a25a751fe700f': { main: { higheridea: '', higherdate: '' } },
    '8a8ad0205c15b6b8015c43b749a623c0': { main: { outdeptidea: '', outdeptdate: '' } },
    '8a8acee272a3736a0172a6496e9a2745': { main: { indeptidea: '', indeptdate: '', indeptend: '' } },
    '8a8ad0205c15b6b8015c43b80e6b393a': { main: { indeptidea: '', indeptdate: '', indeptend: '' } },
    '8a8ad0205c15b6b8015c43b9264e5b3a': { main: { headidea: '', hleaddate: '', hleadend: '' } },
    '8a8ad0205c15b6b8015c43b9502b604a': { main: { rysxa: officeStaff, outleaddate: first } },
  },
  refused: {
    '8a8acee280885fc801808fca5dc51357': { main: { newdept: marketing, newregion: jiangsu } },
    '8a8acee272a3736a0172a6496e9a2745': { main: { higherdate: fifteenth } },
    '8a8ad0205c15b6b8015c43b8f07f54be': { main: { humandate: fifteenth } },
  },
  choices: {
    ...each(ideas, opinions),
    ...each(['rysxa', 'rysxb'], { 'sales-staff': '销售人员', [officeStaff]: '后勤人员' }),
    newplace: { 'workplace-shanghai': '上海', 'workplace-chengdu': '成都', '8a8ad0de6aaa361f016ad42157810989': '驻外' },
    province: { 'post-zhejiang': '浙江省', 'post-jiangsu': '江苏省' },
    city: { 'post-jiaxing': '嘉兴市', 'post-suzhou': '苏州市' },
    stafftype: { 'post-regular': '正式员工' },
    newlevel: { 'post-specialist': '专员级' },
    gsxzbgh: { 'post-flexible': '不定时工时' },
    jnsfbg: { '8a8acee27d74c44c017db1c570b213e3': '是', 'skills-stay': '否' },
    jnzt: { 'skills-certified': '已认证' },
    khzsjbg: { '8a8acee278d35eea0178d9761e916960': '客户信息变更', '8a8acee278d35eea0178d9761e916961': '客户归属变更' },
  },
  others: {
    v_project: openStates.slice(0, 2).map(state => ({ areamanage: employee, state })),
    uf_positive: [{ finaldept: jiangsu, requestid: 'regularised-in-jiangsu' }],
    requestbase: [{ id: 'regularised-in-jiangsu', requestname: '江苏省区业务代表转正', isdelete: 0 }],
  },
}
