import { onlyReads } from '../config/paths'

/** Ends a rule without being a fault: refused, cancelled, overtaken by a newer run, or a call that failed and said so. */
export class Ended extends Error {}
/** The server could not answer, or refused. */
export class Failed extends Ended {
  constructor(
    endpoint: string,
    /** It may have done its work all the same. */
    readonly unsure: boolean,
    /** Why, for the approver. */
    readonly words = '网络或服务暂时异常',
  ) {
    super(endpoint)
  }
}
/** The reply looked like a success, but an update was not carried out, or a look-up found no use. Nobody has told the approver yet. */
export class Unusable extends Failed {
  constructor(endpoint: string) {
    super(endpoint, false, `数据${onlyReads(endpoint) ? '查询' : '更新'}失败，请稍后再试`)
  }
}
/** The server answers, but without the request: somebody has withdrawn or deleted it. */
export class Missing extends Failed {
  constructor() {
    super('getBusinessInfo', false, '该流程已不存在，可能已被撤回或删除')
  }
}
/** With a message when nothing newer takes its place, so that the approver must know. */
export class Overtaken extends Ended {}
export const changedMeanwhile = '表单内容在处理期间有修改，请重新操作'

const passing =
  (passes: (failure: Failed) => boolean) =>
  <X>(answer: Promise<X>, otherwise: X) =>
    answer.catch((failure: unknown) => {
      if (failure instanceof Failed && passes(failure)) return otherwise
      throw failure
    })

/** For a look-up that only fills or shows: refused or without a reply, it stops nothing. */
export const onAnyFailure = passing(() => true)
/** For a check that lets a request pass when the server refuses to answer it. Without a reply the rule ends, and holds the request up. */
export const onRefusalOnly = passing(({ unsure }) => !unsure)
