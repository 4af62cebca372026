import { useRef, useState } from 'react'
import { whenDrawn } from '@/platform/system/idle'
import { useIsInFront } from '@/platform/system/useIsInFront'
import type { Manner } from '@/store/asyncAction'
import { useSeasonMoment } from './seasonMoment'
import { type Subject, useShown } from './useShown'

/** How long what is loaded counts as it stands. */
export interface Freshness {
  /** In milliseconds; 0 asks at each look. */
  readonly maxAge?: number
  /** When one of these is another one, it is old at once. */
  readonly changes?: Subject
  /** The store holds it already: it is in view at once, and is asked for quietly. */
  readonly isKnown?: boolean
}

interface Loading {
  /** Whatever part still lacks isn't on its way any more. */
  readonly hasEnded: boolean
  /** What is held is in view meanwhile, for whoever pulls it down. */
  readonly isRefreshing: boolean
  readonly refresh: () => Promise<boolean>
  /** Begins anew, for whoever wants to try again. */
  readonly reload: () => Promise<boolean>
  readonly status: 'loading' | 'loaded' | 'failed'
  /** Asks anew without a sign of it. */
  readonly update: () => Promise<boolean>
}

type UseLoad = (
  isShown: boolean,
  /**
   * Says whether it worked; asked quietly, it keeps its failure to itself. Who has it loaded anew
   * doesn't want what was answered a moment ago.
   */
  load: (manner?: Manner, isAnew?: boolean) => Promise<boolean>,
  subject?: Subject,
  freshness?: Freshness,
) => Loading

const NOT_YET = { hasLoaded: false, hasWorked: false, subject: '' }
const NOTHING = { at: 0, changes: '', subject: '' }

/**
 * Loads when a screen comes into view, and anew when what it shows is of something else. What was
 * loaded before stays in view, and is brought up to date quietly once it is too old: when the screen
 * or the app comes back, and when the season has moved on.
 */
export const useLoad: UseLoad = (isShown, load, subject = [], freshness = {}) => {
  const { changes = [], isKnown = false, maxAge = 0 } = freshness
  const shown = JSON.stringify(subject)
  const moment = useSeasonMoment()
  const isInFront = useIsInFront()
  const isHeld = maxAge === Number.POSITIVE_INFINITY
  const reasons = isHeld ? [] : [moment, ...changes]
  const present = JSON.stringify(reasons)
  const newest = useRef(NOTHING)
  const [ended, setEnded] = useState(NOT_YET)
  const [isRefreshing, setRefreshing] = useState(false)
  const { hasLoaded, hasWorked } = ended
  const hasEnded = ended.subject === shown

  // A load goes on behind an error view, and its end counts when the screen comes back.
  const run = async (manner?: Manner, isAnew?: boolean) => {
    const own = { at: Date.now(), changes: present, subject: shown }
    newest.current = own
    // To ask takes time, too, and what is held comes first.
    if (manner === 'quietly') await whenDrawn()
    const outcome = await load(manner, isAnew)
    if (newest.current === own) {
      setEnded((last) => ({
        hasLoaded: outcome || (last.hasLoaded && last.subject === shown),
        hasWorked: outcome,
        subject: shown,
      }))
      setRefreshing(false)
    }
    return outcome
  }
  const reload = () => {
    setEnded(NOT_YET)
    return run()
  }
  const refresh = () => {
    setRefreshing(true)
    return run(undefined, true)
  }
  const update = () => run('quietly', true)

  const bringUpToDate = () => {
    const last = newest.current
    const isOld = Date.now() - last.at >= maxAge || last.changes !== present
    const isNew = last.subject !== shown || (hasEnded && !hasLoaded)
    if (isNew && isKnown) run('quietly')
    else if (isNew) reload()
    else if (hasEnded && (isOld || !hasWorked)) update()
  }
  useShown(isShown && isInFront, bringUpToDate, [...subject, ...reasons])

  const outcome = hasWorked ? 'loaded' : 'failed'
  const soFar = isKnown ? 'loaded' : 'loading'
  const status = hasEnded ? outcome : soFar
  return { hasEnded, isRefreshing, refresh, reload, status, update }
}

const HELD: Freshness = { maxAge: Number.POSITIVE_INFINITY }

/** The same for what a user works with: it stays as it was when he began. */
export const useLoadOnce = (...[isShown, load, subject]: Parameters<UseLoad>) =>
  useLoad(isShown, load, subject, HELD)
