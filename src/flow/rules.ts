import { orElse } from './ended'
import type { Page } from './page'

type Flags<K> = Record<'show' | 'require' | 'edit', (keys: K | readonly K[], when?: boolean) => void>
type Common = 'refuse' | 'refuseIf' | 'confirm' | 'toast' | 'find' | 'value' | 'userInfo' | 'opinionOf' | 'hideHistory' | 'opening'
/** The page of any form that has these fields, and texts beside them: what a rule asks for that several forms share. */
export type PageWith<K extends string, Texts extends string = never> = { formData: Record<K | Texts, string> } & Flags<K> &
  Pick<Page<{}>, Common>

/** Chooses an option together with its name, which stays empty when the server refuses to tell it. */
export async function choose<K extends string>(page: PageWith<NoInfer<K>, `${NoInfer<K>}_name`>, key: K, option: string) {
  const name = await orElse(page.value.optionName(option), '')
  Object.assign(page.formData, { [key]: option, [`${key}_name`]: name })
}
