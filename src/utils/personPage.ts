import { navigateTo } from '@/runtime'

/** Opens a colleague's page; nothing without his id. */
export function toPersonDetail(id?: string) {
  if (id) void navigateTo(`/pages/mailList/personnelDetails/personnelDetails?${new URLSearchParams({ id })}`)
}
