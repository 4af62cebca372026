import { useRef, useState } from 'react'
import { currentConnection } from '@/platform/network/connectivity'
import { steadyNow } from '@/platform/storage/steadyClock'
import { whenDrawn } from '@/platform/system/idle'
import { useIsInFront } from '@/platform/system/useIsInFront'
import type { Manner } from '@/store/asyncAction'
import { MINUTE } from '@/util/durations'
import { objectEqualityCheck } from '@/util/memoize'
import { useSeasonMoment } from './seasonMoment'
import { usePolling } from './useRepeatedLoad'
import { type Subject, useShown } from './useShown'

/** How long loaded data counts as up to date. */
export interface Freshness {
  /** In milliseconds; 0 loads the data whenever the screen comes into view. */
  readonly maxAge?: number
  /** A change of one of these makes the data outdated at once. */
  readonly changes?: Subject
  /** The store has the data already: it shows at once, and is updated in the background. */
  readonly isKnown?: boolean
}

interface Loading {
  /** The load has ended. Parts that are still missing won't come. */
  readonly hasEnded: boolean
  /** The user has pulled down to refresh. The data stays in view meanwhile. */
  readonly isRefreshing: boolean
  readonly refresh: () => Promise<boolean>
  /** Starts again from the loading state, for "Try again" buttons. */
  readonly reload: () => Promise<boolean>
  readonly status: 'loading' | 'loaded' | 'failed'
  /** Loads again in the background. */
  readonly update: () => Promise<boolean>
}

export interface LoadManner extends Manner {
  /** The data is updated because of its age, not because something has happened. */
  readonly byTimer?: boolean
}

type UseLoad = (
  isShown: boolean,
  /** Resolves with whether it worked. */
  load: (manner: LoadManner) => Promise<boolean>,
  subject?: Subject,
  freshness?: Freshness,
) => Loading

/**
 * Data in view is updated after this time, since the app isn't told what other managers do.
 * A longer `maxAge` prevents this.
 */
const OLDEST_IN_VIEW = 5 * MINUTE

/**
 * In ms. The pause before another try if a failed update has made the status "failed", and the
 * shortest one between two automatic updates.
 */
const RETRY_AFTER = 30_000

const NOT_YET = { hasLoaded: false, hasWorked: false, subject: '' }
const NOTHING = { at: 0, changes: '', subject: '' }

/**
 * Loads the data of a screen when it comes into view, and when its subject changes. Outdated data
 * stays in view while it is updated: when the screen or the app comes back, when the season has
 * moved on, and after five minutes in view.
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

  // A load continues behind an error view; its result shows when the screen is back. If the update
  // after five minutes in view fails, the screen keeps its data.
  const run = async (manner: LoadManner = {}) => {
    const own = { at: steadyNow(), changes: present, subject: shown }
    newest.current = own
    // Sending a request takes time, so the known data is drawn first.
    if (manner.quietly) await whenDrawn()
    const outcome = await load(manner)
    // The pause before another try starts now.
    if (!outcome) own.at = steadyNow()
    if (newest.current === own) {
      setEnded((last) => {
        const next = {
          hasLoaded: outcome || (last.hasLoaded && last.subject === shown),
          hasWorked: outcome || (manner.byTimer === true && last.hasWorked),
          subject: shown,
        }
        // After an update like the last one, the screen isn't drawn again.
        return objectEqualityCheck(last, next) ? last : next
      })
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
    return run({ fresh: true })
  }
  const update = () => run({ fresh: true, quietly: true })

  const bringUpToDate = () => {
    const last = newest.current
    const isOld = steadyNow() - last.at >= maxAge || last.changes !== present
    const isNew = last.subject !== shown || (hasEnded && !hasLoaded)
    if (isNew && isKnown) run({ quietly: true })
    else if (isNew) reload()
    else if (hasEnded && (isOld || !hasWorked)) update()
  }
  const isInView = isShown && isInFront
  useShown(isInView, bringUpToDate, [...subject, ...reasons])

  const lifetime = hasLoaded && !hasWorked ? RETRY_AFTER : OLDEST_IN_VIEW
  const untilOld = () => newest.current.at + lifetime - steadyNow()
  const updateOldData = async () => {
    // Offline, this update is skipped, so that no error covers the data. It is updated once the
    // connection is back.
    if (untilOld() <= 0 && (await currentConnection()).isConnected) {
      await run({ byTimer: true, fresh: true, quietly: true })
    }
    return Math.max(untilOld(), RETRY_AFTER)
  }
  usePolling(isInView && hasEnded && maxAge <= OLDEST_IN_VIEW, updateOldData, [lifetime])

  const outcome = hasWorked ? 'loaded' : 'failed'
  const soFar = isKnown ? 'loaded' : 'loading'
  const status = hasEnded ? outcome : soFar
  return { hasEnded, isRefreshing, refresh, reload, status, update }
}

const HELD: Freshness = { maxAge: Number.POSITIVE_INFINITY }

/** Like `useLoad`, but loaded data stays as it is, for example while the user edits it. */
export const useLoadOnce = (...[isShown, load, subject]: Parameters<UseLoad>) =>
  useLoad(isShown, load, subject, HELD)
