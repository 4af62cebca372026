import { useState } from 'react'
import { observed } from '@/util/observed'
import { createPaging, NOTHING_LOADS } from '@/util/paging'
import type { Home } from './getHome'
import { getContentItemKey } from './homeContent'
import { useRounds } from './rounds'

/** Number of stories to add each time the user reaches the end. */
const STORIES = 10

export interface StoriesSource extends Pick<Home, 'areStoriesComplete' | 'contentItems'> {
  readonly loadStories: (offset?: number) => Promise<boolean>
  /** False while only the first view is drawn. */
  readonly showsAll: boolean
}

interface Scrolled {
  readonly contentOffset: { readonly y: number }
  readonly layoutMeasurement: { readonly height: number }
}

/** The loading state isn't a React state, so that a load only draws the end of the list again. */
const createPages = () => {
  const paging = observed(NOTHING_LOADS)
  return { ...createPaging(paging.set), paging }
}

/**
 * Home's stories. They load after the leagues, in each new round, like the sections above: if the
 * stories came first, those sections would push them down. The list gets a few at a time,
 * because below its tall header it would draw all of them at once.
 */
export const useStories = (source: StoriesSource) => {
  const { areStoriesComplete, contentItems, showsAll } = source
  const [count, setCount] = useState(showsAll ? STORIES : 0)
  const [pages] = useState(createPages)
  const load = async (offset?: number) => {
    const hasCome = await source.loadStories(offset)
    setCount((listed) => listed || STORIES)
    return hasCome
  }
  const loadFirst = () => pages.loadFirst(load)
  useRounds(loadFirst)

  // While the user reads further down, newer stories stay hidden, since they would move the text.
  const [firstOfReader, setFirstOfReader] = useState<string>()
  const first = contentItems.findIndex((item) => getContentItemKey(item) === firstOfReader)
  const listed = contentItems.slice(Math.max(0, first))

  const listMore = () => {
    const held = listed.length
    // The count can exceed the loaded stories, so that the next ones appear as soon as they load.
    setCount(Math.min(count, held) + STORIES)
    if (count >= held && !areStoriesComplete) pages.loadNext(() => load(contentItems.length))
  }
  return {
    items: listed.slice(0, count),
    listMore,
    /** Keeps the list stable while the user is below the first view. */
    onScroll({ contentOffset, layoutMeasurement }: Scrolled) {
      const isReading = contentOffset.y > layoutMeasurement.height
      setFirstOfReader(isReading && listed[0] ? getContentItemKey(listed[0]) : undefined)
    },
    paging: pages.paging,
    tryAgain: () => (pages.paging.get().failed === 'next' ? listMore() : loadFirst()),
  }
}
