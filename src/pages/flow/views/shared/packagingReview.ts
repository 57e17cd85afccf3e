import { beside, each, field, type Field } from '@/flow'

/* What the reviews of a package's design, of its copy and of changes to its technical data have in common. */

export const notFeasible = '8a8ad0944a9e9c72014ae63e923a3040'
/** The same verdict in the list that some items of the label have. */
export const labelNotFeasible = '8a8ad0944a9e9c72014ae63fa5ae3046'
/** In the design review this verdict has to be explained. */
export const needsRemark = '8a8ad0944a9e9c72014ae63e923a3041'

/** Whom a request may ask to review it. The technical review has two options, which each form reads in its own way. */
export const departments = {
  trade: '8a8ad0944ae6957f014b291f2c311bf8',
  securities: '8a8ad0944cbfba2c014cc4f448b76ed8',
  legal: '8a8ad0944ae6957f014b291f2c311bf9',
  research: '8a8ad0944de79247014dea6216180880',
  technical: '8a8ad0944cbfba2c014cc01b56670a0c',
  secondTechnical: '8a8ad0944cbfba2c014cc01b56670a0b',
  quality: '8a8ad0944ae6957f014b291f2c311bfb',
}

/** The verdicts that can't be submitted, for fields that share the list. */
export const refusing = <K extends string>(keys: readonly K[], verdict = notFeasible) => each(keys, verdict)

/** As against the remark beside it. */
export const isVerdict = ({ type }: Field) => type === 'selector'

/** A verdict on one point, and the remark beside it. Its list is the one of the verdict that can't be submitted. */
export const point = <V extends string, R extends string>(verdict: V, remark: R, about: string, refused = notFeasible) =>
  ({ [verdict]: field.select(`${about}意见`, beside(refused)), [remark]: field.text(`${about}说明`) }) as Record<
    V,
    ReturnType<typeof field.select>
  > &
    Record<R, ReturnType<typeof field.text>>
