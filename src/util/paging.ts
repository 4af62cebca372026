/** Loading state of a list that loads page by page. */
export interface Paging {
  readonly loading: 'first' | 'next' | null
  readonly failed: 'first' | 'next' | null
}

export const NOTHING_LOADS: Paging = { loading: null, failed: null }

/** Loads a page; resolves with whether it worked. */
type Load = () => Promise<boolean>

/**
 * Loads a list's pages. The first page can be requested at any time, and the newest request counts.
 * A next page loads only when nothing else does. `tell` gets each change of the loading state.
 */
export const createPaging = (tell: (paging: Paging) => void) => {
  let paging = NOTHING_LOADS
  let latest = 0

  const change = (now: Paging) => {
    paging = now
    tell(now)
  }

  const load = async (page: 'first' | 'next', run: Load) => {
    const own = ++latest
    change({ loading: page, failed: null })
    const hasCome = await run()
    if (own === latest) change(hasCome ? NOTHING_LOADS : { loading: null, failed: page })
    return hasCome
  }

  return {
    loadFirst: (run: Load) => load('first', run),
    // If the first page has failed, it has to load before a next one.
    loadNext: async (run: Load) => {
      if (!paging.loading && paging.failed !== 'first') await load('next', run)
    },
  }
}
