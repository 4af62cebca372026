import { observed } from '@/util/observed'

const signOuts = observed(0)

export const tellSignOut = () => signOuts.set(signOuts.get() + 1)

/**
 * Settles like `work`, but fails as soon as the user signs out. So the failure is known before the
 * next user signs in, who must not be told about it.
 */
export const untilSignOut = <Result>(work: Promise<Result>): Promise<Result> =>
  new Promise((resolve, reject) => {
    const leave = signOuts.subscribe(() => reject(new Error('The user has signed out')))
    work.then(resolve, reject).finally(leave)
  })
