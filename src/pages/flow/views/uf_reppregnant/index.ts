import { defineForm } from '@/flow'

/** An employee reports her pregnancy. */
export default defineForm('uf_reppregnant', {}).outline().workflow('8a8ad020582cd89d01589033aec31b73', '怀孕报备')
