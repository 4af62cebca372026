/*
 * Hands on the outcome of a promise, and gives `memoizeSuccess` a form with named options.
 */
import { type Equality, memoizeSuccess } from '@/util/memoize'

/** A new promise that settles like `pending`. */
export const forwardedPromise = <Result>(pending: Promise<Result>): Promise<Result> =>
  new Promise((resolve, reject) => {
    // Without the second handler, a failure would leave the new promise pending forever.
    pending.then(resolve, reject)
  })

export const memoizeSuccessWithTimeout = <Arguments extends readonly unknown[], Result>({
  func,
  equalityCheck,
  cacheDuration,
}: {
  readonly func: (...values: Arguments) => Result
  readonly equalityCheck?: Equality
  readonly cacheDuration?: number
}) => memoizeSuccess(func, equalityCheck, cacheDuration)
