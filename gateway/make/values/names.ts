/* Whom and what the company deals with. */

export type Names = readonly string[]
export const list = (names: string): Names => names.split(' ')

/** The lists that run side by side with a list, itself among them. */
export const sisters = new Map<Names, Names[]>()
/** A list for each column of these lines; a request takes all its values from one line. */
function columns(lines: string): Names[] {
  const rows = lines.trim().split(/\n\s*/).map(list)
  const lists = rows[0]!.map((_, n) => rows.map(row => row[n]!))
  for (const one of lists) sisters.set(one, lists)
  return lists
}
type Columns = [Names, Names, Names, Names, Names, Names, Names]

export const [suppliers, supplierCodes, banks, branches, accounts] = columns(`
  上海申达化工原料有限公司 100268 中国农业银行 中国农业银行上海浦东支行 6200348810027
  常州立新包装制品有限公司 100305 中国工商银行 中国工商银行常州新北支行 6200560120047
  苏州恒泰机电设备有限公司 100417 苏州农村商业银行 苏州农村商业银行吴江支行 6200710930256
  杭州远景物流有限公司 100452 中国建设银行 中国建设银行杭州滨江支行 6200330170815
  南通华建树脂有限公司 100509 中国银行 中国银行南通开发区支行 6200481260932
  四川攀岭钛业有限公司 100573 交通银行 交通银行成都高新支行 6200511640378
  佛山彩丰颜料有限公司 100641 招商银行 招商银行佛山顺德支行 6200757020461`) as Columns

export const [regions, areas, provinces, cities, districts, customers, customerCodes, stores, projects, developers, addresses, factories] =
  columns(`
  华东大区 江苏省区 江苏省 南京市 江宁区 南京金陵建材有限公司 C320118 南京江宁旗舰店 南京紫金学府外墙工程 南京紫金置业有限公司 南京市江宁区双龙大道118号 上海工厂
  华东大区 浙江省区 浙江省 杭州市 滨江区 杭州安居装饰材料有限公司 C330246 杭州滨江专卖店 滨江花园二期外墙工程 杭州滨晖置业有限公司 杭州市滨江区江南大道260号 上海工厂
  华南大区 广东省区 广东省 广州市 番禺区 广州粤海装饰材料商行 C440372 广州番禺体验店 番禺中心医院改扩建工程 广州南珠城建有限公司 广州市番禺区迎宾路66号 广州工厂
  华南大区 福建省区 福建省 厦门市 湖里区 厦门鹭江涂料经营部 C350085 厦门湖里专卖店 湖里实验学校翻新项目 厦门海晟建设有限公司 厦门市湖里区金山路39号 广州工厂
  华北大区 山东省区 山东省 济南市 历城区 济南泉城家居建材有限公司 C370159 济南历城专卖店 历城万和广场地坪工程 济南万和地产有限公司 济南市历城区工业北路88号 上海工厂
  西南大区 四川省区 四川省 成都市 武侯区 成都锦绣建材经营部 C510431 成都武侯旗舰店 高新区人才公寓涂装项目 成都天府安居有限公司 成都市武侯区武兴四路9号 成都工厂`) as [
    ...Columns,
    ...Columns,
  ]

export const [products, productCodes, sizes, units, productKinds] = columns(`
  净味内墙乳胶漆 NQ-3100 18L/桶 桶 内墙涂料
  弹性外墙涂料 WQ-5200 20kg/桶 桶 外墙涂料
  抗碱封闭底漆 DQ-1080 18L/桶 桶 底漆
  水性木器清漆 MQ-7300 5L/罐 罐 木器漆
  聚氨酯防水涂料 FS-6010 20kg/桶 桶 防水涂料
  天然真石漆 ZS-8600 30kg/桶 桶 外墙涂料
  耐水腻子粉 NZ-2050 20kg/袋 袋 辅材`) as Columns

export const [materials, materialCodes] = columns(`
  金红石型钛白粉 M10021
  苯丙乳液 M10145
  重质碳酸钙 M10308
  羟乙基纤维素 M10412
  18L马口铁桶 M20036`) as Columns

export const [assets, assetCodes, assetKinds] = columns(`
  高速分散机 SB-0218 生产设备
  自动灌装机 SB-0342 生产设备
  电动叉车 SB-0507 运输设备
  分光测色仪 YQ-0126 检测仪器
  笔记本电脑 BG-1873 办公设备`) as Columns

export const [companies, companyCodes] = columns(`
  恒澜达涂料有限公司 1000
  恒澜达防水科技有限公司 1200
  恒澜达涂料（成都）有限公司 2000
  恒澜达涂料（广州）有限公司 3000`) as Columns

export const [colours, colourCodes] = columns(`
  象牙白 Y-0102
  浅灰 N-0415
  米黄 Y-0236
  天青 B-0721`) as Columns

export const yesOrNo = list('是 否')
