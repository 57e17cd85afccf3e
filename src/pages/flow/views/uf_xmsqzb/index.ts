import { defineForm } from '@/flow'

/** An application concerning a project. */
export default defineForm('uf_xmsqzb', {}).outline().workflow('8a8ad0455e74f8f9015e849418723317', '项目申请', {
  '8a8ad0455e74f8f9015e8480aeca0435': {},
  '8a8ad0455e74f8f9015e8480ff75048b': {},
  '8a8ad0455eb30010015eb67d723a61be': {},
  '8a8ad0455f2eac9a015f320ffaf22416': {},
  '8a8ad0455f2eac9a015f321bc61a5849': {},
})
