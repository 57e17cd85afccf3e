import { orElse } from './ended'
import type { Page } from './page'

type Flags<K> = Record<'show' | 'require' | 'edit', (keys: K | readonly K[], when?: boolean) => void>
type Common = 'refuse' | 'refuseIf' | 'confirm' | 'toast' | 'find' | 'value' | 'userInfo' | 'opinionOf' | 'hideHistory' | 'opening'
/** The page of any form that has these fields, and texts beside them: what a rule asks for that several forms share. */
export type PageWith<K extends string, Texts extends string = never> = { formData: Record<K | Texts, string> } & Flags<K> &
  Pick<Page<{}, 'shared'>, Common>

/** Refuses while a field is empty. */
export const given =
  <K extends string>(key: K, message: string) =>
  ({ formData, refuseIf }: PageWith<K>) =>
    refuseIf(!formData[key], message)

/** Refuses when any of these fields holds the answer given here. */
export const refuseAnswers =
  <K extends string>(answers: Record<K, string>, message: string) =>
  ({ formData, refuseIf }: PageWith<K>) =>
    refuseIf(
      Object.entries(answers).some(([key, answer]) => formData[key as K] === answer),
      message,
    )

/** Sets a flag on the fields listed for the value and clears it on those listed for other values only. */
export function byValue<K extends string>(flag: (keys: K, when: boolean) => void, value: string, groups: Record<string, readonly K[]>) {
  for (const key of new Set(Object.values(groups).flat())) flag(key, groups[value]?.includes(key) ?? false)
}

/** Whoever handles the node now, with his superior. */
export const currentReviewer =
  <K extends string, S extends string>(reviewer: K, superior: S, as: 'superior' | 'superiorLevel' = 'superior') =>
  async ({ formData, userInfo, value }: PageWith<K | S, `${K}_name`>) => {
    Object.assign(formData, { [reviewer]: userInfo.id, [`${reviewer}_name`]: userInfo.objname })
    Object.assign(formData, { [superior]: await value[as](userInfo.id) })
  }

/** Shows the opinions given at earlier nodes; what the server refuses to tell stays as it is. */
export const nodeOpinions =
  <K extends string>(nodes: Record<K, string>) =>
  async ({ formData, opinionOf }: PageWith<K>) => {
    for (const key in nodes) formData[key] = await orElse(opinionOf(nodes[key]), formData[key])
  }

/** With the consenting answer the dates show, with any other the reason. */
export const opinionPair =
  <K extends string>(opinion: K, dates: readonly K[], reason: K) =>
  ({ formData, show }: PageWith<K>) => {
    const agreed = formData[opinion] === '2c91a0302da872f5012dad89f1fb1267'
    show(dates, agreed)
    show(reason, !agreed)
  }
