type Arguments<Args> = { readonly [Name in keyof Args]: string | number | boolean | undefined }

const contentOf = (args: object) =>
  JSON.stringify(Object.entries(args).sort(([a], [b]) => (a < b ? -1 : 1)))

/** Simultaneous calls with equal arguments share one run. Later calls start a new one. */
export const synchronizedPromise = <Args extends Arguments<Args>, Result>(
  start: (args: Args) => Promise<Result>,
) => {
  const running = new Map<string, Promise<Result>>()
  return (args: Args): Promise<Result> => {
    const key = contentOf(args)
    const run = running.get(key) ?? start(args).finally(() => running.delete(key))
    running.set(key, run)
    return run
  }
}

/** Runs tasks one at a time, in the order of the calls. A failed task doesn't stop the next one. */
export const createQueue = () => {
  let last: Promise<unknown> = Promise.resolve()
  return <Result>(run: () => Promise<Result>): Promise<Result> => {
    const own = last.then(run, run)
    last = own
    return own
  }
}

/** Settles like `pending`, but fails after `ms` milliseconds. */
export const timeout = <Result>(
  pending: Promise<Result>,
  ms: number,
  message = 'Operation timed out',
): Promise<Result> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(message)), ms)
    pending.then(resolve, reject).finally(() => clearTimeout(timer))
  })

export const pause = (ms: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, ms))
