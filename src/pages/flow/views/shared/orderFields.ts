import { field } from '@/flow'

/* Choices that several forms of orders and production have. */

export const factoryType = (label: string) => field.select(label, '8a8ad0945626a68f0156354be4eb496b')
export const division = (label: string) => field.record(label, '8a8ad0a03aaf506a013aaf847a063f54')
export const workshop = field.select('车间', '8a8ad09440626af601407a43e77a672f')
export const requestState = field.select('状态', '8a8ad09d410144130141078301bc0e5a')
