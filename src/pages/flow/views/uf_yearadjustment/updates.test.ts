import { today } from '@/flow'
import form from '.'
import { testUpdates } from '../updates.server'
import { amountKeys } from './months'

const live = { secondmemu: 'rent', versionid: '', year: today().slice(0, 4) }
const province = { table: 'uf_yearprovince_data', where: { province: 'unit', ...live } }
const amounts = { ...Object.fromEntries(amountKeys.map((key, n) => [key, n])), june: null }
const replacing = { params: ['unit', 'rent', amounts], before: { june: 100 }, after: amounts }

testUpdates(form, {
  setDepartmentBudget: { table: 'uf_yearmanagefee_1_data', where: { department: 'unit', ...live }, ...replacing },
  setSharedBudget: { table: 'uf_yearmanagefee_2_data', where: { department: 'unit', ...live }, ...replacing },
  setProvinceBudget: { ...province, ...replacing },
  addSupplement: { ...province, params: ['unit', 'rent', '500'], before: { groupover: 1000 }, after: { groupover: 1500 } },
})
