import { useState } from 'react'
import { usePaging } from '@/components/pagedList/usePaging'
import { useShown } from '@/navigation/useShown'
import type { Home } from './getHome'
import { getContentItemKey } from './homeContent'

/** Listed at first, and each time the user comes to their end. */
const STORIES = 10

interface Source extends Pick<Home, 'areStoriesComplete' | 'contentItems'> {
  readonly loadStories: (offset?: number) => Promise<boolean>
}

/** In points. */
interface Scrolled {
  readonly contentOffset: { readonly y: number }
  readonly layoutMeasurement: { readonly height: number }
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

  // Newer ones would push away what is being read.
  const [firstOfReader, setFirstOfReader] = useState<string>()
  const first = contentItems.findIndex((item) => getContentItemKey(item) === firstOfReader)
  const listed = contentItems.slice(Math.max(0, first))

  const listMore = () => {
    const held = listed.length
    // Beyond those held, so that the next page's first stories are listed as soon as they come.
    setCount(Math.min(count, held) + STORIES)
    if (count >= held && !areStoriesComplete) loadNext(contentItems.length)
  }
  return {
    hasFailed: paging.failed !== null,
    isLoading: paging.loading !== null,
    items: listed.slice(0, count),
    listMore,
    /** Whoever is further down than the first view keeps his place until he comes back to it. */
    onScroll({ contentOffset, layoutMeasurement }: Scrolled) {
      const isReading = contentOffset.y > layoutMeasurement.height
      setFirstOfReader(isReading && listed[0] ? getContentItemKey(listed[0]) : undefined)
    },
    tryAgain: paging.failed === 'next' ? listMore : loadFirst,
  }
}
