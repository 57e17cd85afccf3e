import type { Sample } from '@gateway/sample'

const smallChange = '8a8ad0205ad5f647015ae97bd04f1613'
const materialcode = '30010286'
const usual = { issmallchange: 'formula-no' }

const header = { rowindex: 0, factoryid: '1100', basicamount: 1000, issuccess: 'S', version: '01', issuccess1: 'S', version1: '01' }
const line = { rowindex: 0, materialname: '弹性外墙涂料基料', issuccess: 'S', sversion: '01' }
const component = {
  factory: '1100',
  protype: 'L',
  unit: 'KG',
  comtext: '',
  partsloss: '0.5',
  aternative: '',
  aternativepriority: '',
  aternativepolicy: '',
  possibility: '',
}
const emulsion = {
  ...component,
  serialnum: '1',
  no: '0010',
  comno: '10020031',
  comdescribe: '弹性乳液 50%',
  materialname: '弹性乳液',
  chdm: 'RY-031',
  comamount: 380,
}
const pigment = {
  ...component,
  serialnum: '2',
  no: '0020',
  comno: '10030008',
  comdescribe: '金红石型',
  materialname: '钛白粉',
  chdm: 'TB-008',
  comamount: 180,
}

export const sample: Sample = {
  forLookups: ['uf_factorybom.rowindex', 'uf_sformula.rowindex'],
  lookupsOnlyFill: { except: ['8a8ad0b9690b7e48016925150ac61918'] },
  main: {
    title: '弹性外墙涂料配方调整',
    reason: '更换乳液供应商，用量相应调整',
    materialcode,
    materialcode1: '30010287',
    relateflow: 'emulsion-change',
    issmallchange: smallChange,
  },
  tables: { uf_factorybom: [header, { ...header, rowindex: 1, factoryid: '1200' }], uf_sformula: [line], uf_bom2: [emulsion, pigment] },
  refused: {
    '8a8ad0944d37ba55014d4d61f1060101': { main: usual },
    '8a8ad0f86503d72201650afb43af545f': { tables: { uf_bom2: [emulsion, { ...pigment, related: '' }] } },
    '8a8ad0f86503d722016509c456b95027': { tables: { uf_factorybom: [{ ...header, basicamount: 50 }] } },
    '8a8ad0f86627f4860166379ac7c7180d': { tables: { uf_bom2: [emulsion, { ...pigment, comno: materialcode }] } },
    // The button lets this transfer arrive.
    '8a8ad0b9690b7e48016925150ac61918': { tables: { uf_sformula: [{ ...line, issuccess: '', sversion: '' }] } },
  },
  choices: {
    industry: { architectural: '建筑涂料' },
    issmallchange: { [smallChange]: '是', 'formula-no': '否' },
    sfgl: { 'formula-no': '否', '8a8ad0f8644639a50164494773105c79': '是' },
    'uf_sformula.yesno': { '8a8acea860905fb70160ac91de1b0efe': '是', 'formula-no': '否' },
    'uf_bom2.related': { 'costing-full': '完全相关', 'costing-none': '不相关' },
  },
  others: {
    requestbase: [{ id: 'emulsion-change', requestname: '弹性乳液供应商变更申请', isfinished: 1 }],
    selectitem: [
      { id: 'formula-factory-east', typeid: '8a8ad094567d00740156c57c53ee38f4', objdesc: '1100', objname: '华东工厂' },
      { id: 'formula-factory-south', typeid: '8a8ad094567d00740156c57c53ee38f4', objdesc: '1200', objname: '华南工厂' },
    ],
  },
}
