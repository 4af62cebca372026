import { useState } from 'react'
import { usePaging } from '@/components/pagedList/usePaging'
import { useShown } from '@/navigation/useShown'
import type { Home } from './getHome'

/** Listed at first, and each time the user comes to their end. */
const STORIES = 10

interface Source extends Pick<Home, 'areStoriesComplete' | 'contentItems'> {
  readonly loadStories: (offset?: number) => Promise<boolean>
}

/**
 * The stories of the day: below so tall a header the list would draw all that are held. None are
 * listed before the offers above them are there, too, which would push them down. They load with
 * each new `round`.
 */
export const useStories = (source: Source, round: number) => {
  const { areStoriesComplete, contentItems } = source
  const [count, setCount] = useState(0)
  const { loadFirst, loadNext, paging } = usePaging(async (offset?: number) => {
    const hasCome = await source.loadStories(offset)
    setCount((listed) => listed || STORIES)
    return hasCome
  })
  useShown(round > 0, loadFirst, [round])

  const listMore = () => {
    const held = contentItems.length
    // Beyond those held, so that the next page's first stories are listed as soon as they come.
    setCount(Math.min(count, held) + STORIES)
    if (count >= held && !areStoriesComplete) loadNext(held)
  }
  return {
    hasFailed: paging.failed !== null,
    isLoading: paging.loading !== null,
    items: contentItems.slice(0, count),
    listMore,
    tryAgain: paging.failed === 'next' ? listMore : loadFirst,
  }
}
