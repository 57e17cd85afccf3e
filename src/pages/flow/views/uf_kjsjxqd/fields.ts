import { assumed, field } from '@/flow'

const equipment = field.yesNo('是否有特殊设备', 'staff')

/** One table of requirements for each category of project. */
export const fields = {
  xmlb: field.select('项目类别'),
  uf_bgkjsjl: field.table('办公空间设计', {
    jzxz: field.select('建筑性质'),
    jzxztxt: field.text('建筑性质说明'),
    bgdj: field.select('办公等级'),
    bgdjtxt: field.text('办公等级说明'),
    tssb: equipment,
    tssbtxt: field.text('特殊设备说明'),
  }),
  uf_jzgykjsj: field.table('居住公寓空间设计', {
    syxz: field.select('使用性质'),
    syxztxt: field.text('使用性质说明'),
    tssb: equipment,
    tsxbtxt: field.text('特殊设备说明'),
    xcblnr: field.select('现场保留内容'),
    xcblnrtxt: field.text('保留内容说明'),
  }),
  uf_cyjdkjsj: field.table('餐饮酒店空间设计', {
    syxz: field.select('使用性质'),
    syxztxt: field.text('使用性质说明'),
    cygnqy: field.select('餐饮功能区域'),
    cygnqytxt: field.text('功能区域说明'),
    jdxq: field.select('酒店需求'),
    jdxqtxt: field.text('酒店需求说明'),
    tssb: equipment,
    tssbtxt: field.text('特殊设备说明'),
  }),
  uf_zsztkjsj: field.table('展示展厅空间设计', assumed({ area: field.number('面积（平方米）'), requirement: field.longText('设计要求') })),
  uf_hdzhkjsj: field.table('活动展会空间设计', {
    zhmd: field.select('展会目的'),
    zhmdtxt: field.text('展会目的说明'),
    kkfs: field.select('开口方式'),
    kkfstxt: field.text('开口方式说明'),
  }),
  uf_zddpkj: field.table('终端店铺空间设计', {
    dpdj: field.select('店铺等级'),
    dpdjtxt: field.text('店铺等级说明'),
    jhkyrq: field.select('计划开业日期'),
    jhkyrqtxt: field.text('开业日期说明'),
    dpwz: field.select('店铺位置'),
    dpwztxt: field.text('店铺位置说明'),
    dmxs: field.select('店面形式'),
    dmxstxt: field.text('店面形式说明'),
    xfss: field.select('消防设施'),
    xfsstxt: field.text('消防设施说明'),
  }),
  uf_zdwldpmbsj: field.table('终端物料及店铺模板设计', {
    xgyy: field.select('修改原因'),
    xgyytxt: field.text('修改原因说明'),
    yydplb: field.select('应用店铺类别'),
    yydplbtxt: field.text('店铺类别说明'),
    fzzq: field.select('放置周期'),
    fzzqtxt: field.text('放置周期说明'),
    dcdw: field.select('档次定位'),
    dcdwtxt: field.text('档次定位说明'),
    xqlx: field.select('需求类型'),
    xqlxtxt: field.text('需求类型说明'),
  }),
}
