import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '化学工程专业大四学生，实习六个月' } }
