import { useState } from 'react'
import { usePaging } from '@/components/pagedList/usePaging'
import { useShown } from '@/loading/useShown'
import type { Home } from './getHome'
import { getContentItemKey } from './homeContent'

/** Number of stories to add each time the user reaches the end. */
const STORIES = 10

interface Source extends Pick<Home, 'areStoriesComplete' | 'contentItems'> {
  readonly loadStories: (offset?: number) => Promise<boolean>
}

interface Scrolled {
  readonly contentOffset: { readonly y: number }
  readonly layoutMeasurement: { readonly height: number }
}

/**
 * Home's stories. They load after the leagues, with each new `round`, like the sections above: if
 * the stories came first, those sections would push them down. The list gets a few at a time,
 * because below its tall header it would draw all of them at once.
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

  // While the user reads further down, newer stories stay hidden, since they would move the text.
  const [firstOfReader, setFirstOfReader] = useState<string>()
  const first = contentItems.findIndex((item) => getContentItemKey(item) === firstOfReader)
  const listed = contentItems.slice(Math.max(0, first))

  const listMore = () => {
    const held = listed.length
    // The count can exceed the loaded stories, so that the next ones appear as soon as they load.
    setCount(Math.min(count, held) + STORIES)
    if (count >= held && !areStoriesComplete) loadNext(contentItems.length)
  }
  return {
    hasFailed: paging.failed !== null,
    isLoading: paging.loading !== null,
    items: listed.slice(0, count),
    listMore,
    /** Keeps the list stable while the user is below the first view. */
    onScroll({ contentOffset, layoutMeasurement }: Scrolled) {
      const isReading = contentOffset.y > layoutMeasurement.height
      setFirstOfReader(isReading && listed[0] ? getContentItemKey(listed[0]) : undefined)
    },
    tryAgain: paging.failed === 'next' ? listMore : loadFirst,
  }
}
