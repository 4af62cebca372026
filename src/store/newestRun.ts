import { perStore } from './perStore'

/** One run of an operation. `outcome` is set as soon as the run has begun. */
interface Run {
  outcome?: Promise<boolean>
}

/** Name of the loaded data → its newest run. A list's next pages don't count. */
const newestRunsOf = perStore<Run>()

/**
 * Registers a run, so that its reply can be ignored once it is outdated. `filled` names the data
 * that it loads. Older runs for the same data become outdated, unless the new run loads a list's
 * next page. A next page becomes outdated together with the first page.
 */
export const enterRun = (getState: object, filled: string | undefined, isNextPage = false) => {
  const own: Run = {}
  if (!filled) return { own, newerOutcome: () => undefined }
  const newestRuns = newestRunsOf(getState)
  const begun = (isNextPage && newestRuns.get(filled)) || own
  newestRuns.set(filled, begun)
  return {
    own,
    /** The outcome of the newer run, if this one is outdated. */
    newerOutcome: () => {
      const newest = newestRuns.get(filled)
      return newest === begun ? undefined : newest?.outcome
    },
  }
}
