import { field } from '@/flow'

export const vehicle = {
  caradtype: field.select('车体广告类型'),
  caradline: field.text('车辆线路'),
  carplace: field.text('车体位置'),
  adspecific: field.text('车体广告规格'),
  caramount: field.money('车体广告金额'),
}
export const outdoor = {
  outeradtype: field.select('户外广告类型'),
  outnewsbz: field.text('户外广告标准'),
  outnewsarea: field.text('户外广告面积'),
  outeraddress: field.text('投放地点'),
  numadvise: field.text('建议投放数量'),
  numadviseare: field.text('建议投放面积'),
  outeradspecific: field.text('户外广告规格'),
  islight: field.select('是否亮灯'),
  lighttime: field.text('亮灯时间'),
  outamount: field.money('户外广告金额'),
}
export const newspaper = {
  papername: field.text('报纸名称'),
  newscirculation: field.text('报纸发行量'),
  newsadspecific: field.text('报纸广告规格'),
  page: field.text('报纸版面'),
  newsadtype: field.select('报纸广告类型'),
  newscolor: field.select('报纸广告色彩'),
  adcontent: field.longText('报纸广告内容'),
  paperamount: field.money('报纸广告金额'),
}
export const magazine = {
  magcirculation: field.text('杂志发行量'),
  magadspecific: field.text('杂志广告规格'),
  journal: field.text('刊期'),
  magpage: field.text('杂志版面'),
  magadplace: field.text('杂志广告位置'),
  magcolor: field.select('杂志广告色彩'),
  magadcontent: field.longText('杂志广告内容'),
  magazinename: field.text('杂志名称'),
  magamount: field.money('杂志广告金额'),
}
export const broadcast = {
  radioname: field.text('电台/电视台名称'),
  tvadtype: field.select('广播电视广告类型'),
  tvcontent: field.longText('播出内容'),
  tvplace: field.text('播出时段'),
  tvmemuname: field.text('栏目名称'),
  tvobject: field.text('受众对象'),
  tvamount: field.money('广播电视广告金额'),
}

export const fields = {
  puttype: field.select('投放类型'),
  ...vehicle,
  ...outdoor,
  ...newspaper,
  ...magazine,
  ...broadcast,
  uf_adputon_ext: field.table('广告效果图', { ggw1: field.text('效果图一栏'), ggw2: field.text('效果图二栏') }),
  ggw1_fj111: field.richText('SFA广告效果图一栏', { saved: false }),
  ggw1_fj222: field.richText('SFA广告效果图二栏', { saved: false }),
}
