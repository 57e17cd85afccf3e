import { currentReviewer, orElse, type PageWith, type Shared } from '@/flow'

/** Notes who handles the node, and the level of his superior. When the server refuses to tell that, the stored level stays. */
export const recordAuditor =
  <S extends string>(level: S, ranking: 'higherLevelM' | 'higherLevelM2'): Shared<PageWith<'curauditor' | S>> =>
  page =>
    orElse(Promise.resolve(currentReviewer('curauditor', level, ranking)(page)), undefined)
