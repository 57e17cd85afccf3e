/** One safety inspection of a piece of equipment. */
export interface Inspection {
  equipname: string
  imgsrc?: string
  equiptype: string
  checkmanname: string
  checkdate: string
  [more: string]: string | undefined
}

/** The check table's fields: key, label, and what of the record they show. */
export const checkFields = [
  ['checkperson', '检查人', 'checkmanname'],
  ['checkdepartment', '检查部门', 'checkdeptname'],
  ['checkdate', '检查日期', 'checkdate'],
  ['checkeddevice', '受检设备', 'equip'],
  ['devicetype', '设备类型', 'equiptype'],
  ['devicecode', '设备编码', 'equipid'],
  ['devicename', '设备名称', 'equipname'],
  ['factory', '工厂', 'factory'],
  ['shop', '车间', 'workshop'],
  ['area', '区域', 'area'],
  ['checkresult', '检查结果', 'result'],
  ['checkinfo', '检查信息', 'checkinfo'],
  ['remarks', '备注', 'remark'],
  ['advice', '机电车间意见', 'opinion'],
  ['addition1', '相关附件', ''],
] as const
