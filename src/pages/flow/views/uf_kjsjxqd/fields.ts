import { beside, decisive, field } from '@/flow'

const equipment = field.yesNo('是否有特殊设备', 'staff')

/** One table of requirements for each category of project. The known option of a choice is the one that needs words. */
export const fields = {
  xmlb: field.select('项目类别'),
  uf_bgkjsjl: field.table('办公空间设计', {
    jzxz: field.select('建筑性质', beside('8a8acee275f5e2a40175f7e3fb523e42')),
    jzxztxt: field.text('建筑性质说明'),
    bgdj: field.select('办公等级', beside('8a8acee275f5e2a40175f7e721c53ee8')),
    bgdjtxt: field.text('办公等级说明'),
    tssb: equipment,
    tssbtxt: field.text('特殊设备说明'),
  }),
  uf_jzgykjsj: field.table('居住公寓空间设计', {
    syxz: field.select('使用性质', beside('8a8acee275f5e2a40175f815799e50e0')),
    syxztxt: field.text('使用性质说明'),
    tssb: equipment,
    tsxbtxt: field.text('特殊设备说明'),
    xcblnr: field.select('现场保留内容', beside('8a8acee275f5e2a40175f7efb24f4363')),
    xcblnrtxt: field.text('保留内容说明'),
  }),
  uf_cyjdkjsj: field.table('餐饮酒店空间设计', {
    syxz: field.select('使用性质', beside('8a8acee2760468a30176086e08657af4')),
    syxztxt: field.text('使用性质说明'),
    cygnqy: field.select('餐饮功能区域', beside('8a8acee275f86a350175f9611aa249b5')),
    cygnqytxt: field.text('功能区域说明'),
    jdxq: field.select('酒店需求', beside('8a8acee275f86a350175f8de1da20bc7')),
    jdxqtxt: field.text('酒店需求说明'),
    tssb: equipment,
    tssbtxt: field.text('特殊设备说明'),
  }),
  uf_zsztkjsj: field.table('展示展厅空间设计', decisive({ area: field.number('面积（平方米）'), requirement: field.longText('设计要求') })),
  uf_hdzhkjsj: field.table('活动展会空间设计', {
    zhmd: field.select('展会目的', beside('8a8acee275f86a350175f908868d1888')),
    zhmdtxt: field.text('展会目的说明'),
    kkfs: field.select('开口方式', beside('8a8acee275f86a350175f90a1d191912')),
    kkfstxt: field.text('开口方式说明'),
  }),
  uf_zddpkj: field.table('终端店铺空间设计', {
    dpdj: field.select('店铺等级', beside('8a8acee275f86a350175f93295612ff9')),
    dpdjtxt: field.text('店铺等级说明'),
    jhkyrq: field.select('计划开业日期', beside('8a8acee275f86a350175f93851ac347b')),
    jhkyrqtxt: field.text('开业日期说明'),
    dpwz: field.select('店铺位置', beside('8a8acee275f86a350175f93a0f6935ed')),
    dpwztxt: field.text('店铺位置说明'),
    dmxs: field.select('店面形式', beside('8a8acee275f86a350175f940753f37b0')),
    dmxstxt: field.text('店面形式说明'),
    xfss: field.select('消防设施', beside('8a8acee275f86a350175f942061137e6')),
    xfsstxt: field.text('消防设施说明'),
  }),
  uf_zdwldpmbsj: field.table('终端物料及店铺模板设计', {
    xgyy: field.select('修改原因', beside('8a8acee275f86a350175f9504e053b2d')),
    xgyytxt: field.text('修改原因说明'),
    yydplb: field.select('应用店铺类别', beside('8a8acee275f86a350175f951b3a23c08')),
    yydplbtxt: field.text('店铺类别说明'),
    fzzq: field.select('放置周期', beside('8a8acee275f86a350175f95545983d98')),
    fzzqtxt: field.text('放置周期说明'),
    dcdw: field.select('档次定位', beside('8a8acee275f86a350175f95877fe4026')),
    dcdwtxt: field.text('档次定位说明'),
    xqlx: field.select('需求类型', beside('8a8acee275f86a350175f95a329f4065')),
    xqlxtxt: field.text('需求类型说明'),
  }),
}
