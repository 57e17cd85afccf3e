export const seals = { 'seal-company': '公章', 'seal-contract': '合同专用章', 'seal-legal': '法人章', 'seal-finance': '财务专用章' }
export const sealCategories = { 'seal-certificate': '证明类', 'seal-letter': '函件类', 'seal-filing': '申报类' }
export const takenOut = { 'seal-stays': '否', 'seal-taken': '是' }
