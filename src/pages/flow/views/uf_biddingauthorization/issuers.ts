const maker = {
  introduction: '<p>是一家依法成立的涂料产品大型专业制造商，基于</p>',
  exclusive: '<p>__使用我公司制造的产品独家参与项目投标</p>',
  shared: '<p>__使用我公司制造的产品参与项目投标</p>',
}
const subsidiary = {
  introduction: '<p>是恒澜达涂料股份有限公司全资子公司，基于</p>',
  exclusive: '<p>__使用我公司提供的恒澜达品牌产品独家参与项目投标</p>',
  shared: '<p>__使用我公司提供的恒澜达品牌产品参与项目投标</p>',
}

/** The companies that issue letters: who signs for each, with which seal, and how its letter reads. */
export const issuers = [
  {
    id: '8a8ad0de62f7162f016323e9cb7303b0',
    signing: { corporation: '钱语舟', newsignettype: '8a8ad0205065c91801507472f3283f61', newsignettype_name: '四川恒澜达涂料有限公司公章' },
    wording: maker,
  },
  {
    id: '8a8ad0de62f7162f016323e9cb7303af',
    signing: {
      corporation: '沈柏川',
      newsignettype: '8a8ad0de60b0262b0160c3f54c8b3cef',
      newsignettype_name: '福建恒澜达建筑材料有限公司公章',
    },
    wording: subsidiary,
  },
  {
    id: '8a8ad0de62f7162f016323e9cb7303ae',
    signing: { corporation: '陆鸣', newsignettype: '8a8ad0205054ec7701505abe14ad5b7a', newsignettype_name: '恒澜达公章' },
    wording: maker,
  },
]
