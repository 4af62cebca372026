import { useState } from 'react'
import { createPaging, NOTHING_LOADS } from '@/util/paging'

/**
 * Loads a list page by page. `load` gets the page that `loadFirst` or `loadNext` was called with,
 * and resolves with whether it succeeded.
 */
export const usePaging = <Page>(load: (page?: Page) => Promise<boolean>) => {
  const [paging, setPaging] = useState(NOTHING_LOADS)
  const [pages] = useState(() => createPaging(setPaging))
  return {
    loadFirst: (page?: Page) => pages.loadFirst(() => load(page)),
    loadNext: (page: Page) => pages.loadNext(() => load(page)),
    paging,
  }
}
