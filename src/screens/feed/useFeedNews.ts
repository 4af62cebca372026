import { useEffect, useEffectEvent } from 'react'
import { seasonMoment } from '@/navigation/seasonMoment'
import { useNews } from '@/navigation/useRepeatedLoad'

/** Loads new posts regularly, and at once when data is outdated, such as after a lost answer. */
export const useFeedNews: typeof useNews = (isShown, load, subject) => {
  const run = useEffectEvent(load)
  useNews(isShown, load, subject)
  useEffect(() => {
    if (isShown) return seasonMoment.subscribe(() => run())
  }, [isShown])
}
