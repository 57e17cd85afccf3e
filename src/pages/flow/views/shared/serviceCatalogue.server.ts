import { optionsUnder } from '@gateway/sample'
import { catalogue } from './serviceCatalogue'

export const catalogueOptions = [
  ...optionsUnder(catalogue, '', { 'itss-systems': '应用系统', 'itss-infrastructure': '基础设施' }),
  ...optionsUnder(catalogue, 'itss-systems', { 'itss-sap': 'SAP', 'itss-warehouse': '仓储系统' }),
  ...optionsUnder(catalogue, 'itss-infrastructure', { 'itss-network': '网络' }),
  ...optionsUnder(catalogue, 'itss-sap', { 'itss-sales': '销售分销', 'itss-materials': '物料管理' }),
  ...optionsUnder(catalogue, 'itss-warehouse', { 'itss-scanning': '扫码出入库' }),
  ...optionsUnder(catalogue, 'itss-network', { 'itss-remote': '远程接入' }),
]

export const sampleEntry = {
  servicearea: 'itss-systems',
  servicebelong: 'itss-sap',
  servicemodule: 'itss-sales',
}
