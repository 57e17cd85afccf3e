import { randomId } from '@/device/random'

export const guid = () => randomId().replace(/^(.{8})(.{4}).(.{3}).(.{3})/, '$1-$2-4$3-a$4-')
