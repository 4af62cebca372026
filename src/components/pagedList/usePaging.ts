import { useState } from 'react'
import { createPaging, NOTHING_LOADS } from '@/util/paging'

/**
 * Loads a list page by page, and tells how that stands. `load` gets no page for the first one,
 * unless that comes in a size of its own, and says whether it worked.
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
