import table from '../../src/config/phone.json'

interface Permission {
  android?: string[]
  /** What iOS tells the user when it asks him. */
  ios?: Record<string, string>
  entitlements?: Record<string, string>
}
export type Table = Omit<typeof table, 'permissions'> & { permissions: Record<string, Permission> }

export const app: Table = table

export const androidPermissions = ({ permissions }: Table) => Object.values(permissions).flatMap(({ android = [] }) => android)
const merged = (key: 'ios' | 'entitlements', { permissions }: Table): Record<string, string> =>
  Object.assign({}, ...Object.values(permissions).map(permission => permission[key]))
export const usageTexts = (from: Table) => merged('ios', from)
export const entitlements = (from: Table) => merged('entitlements', from)
