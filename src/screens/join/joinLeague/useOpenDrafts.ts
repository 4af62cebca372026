import { useState } from 'react'
import type { JoinableLeague } from '@/domain/league/types'
import { useLoad } from '@/loading/useLoad'
import { useStillWanted } from '@/loading/useStillWanted'
import { type DraftChoice, type DraftFormat, dayOf } from './draftChoice'

interface Days {
  readonly days: readonly string[]
  readonly format: DraftFormat
}

interface Loads {
  readonly loadDraftDays: (format: DraftFormat) => Promise<readonly string[] | undefined>
  readonly loadPublicDrafts: (drafts: {
    readonly day: string
    readonly format: DraftFormat
  }) => Promise<readonly JoinableLeague[] | undefined>
}

/** Loads the days with drafts of the chosen format, and the leagues of the chosen day. */
export const useOpenDrafts = (isFocused: boolean, choice: DraftChoice, loads: Loads) => {
  const { format, isAutodraft } = choice
  const isShown = isFocused && !isAutodraft
  const ask = useStillWanted()
  // The days of the last format stay visible until the new ones have loaded.
  const [offer, setOffer] = useState<Days>()
  const [found, setFound] = useState<Readonly<Record<string, readonly JoinableLeague[]>>>({})

  const loadDays = async () => {
    const isWanted = ask()
    const days = await loads.loadDraftDays(format)
    if (days && isWanted()) setOffer({ days, format })
    return days !== undefined
  }
  const ofDays = useLoad(isShown, loadDays, [format])

  const days = offer?.days ?? []
  const hasDays = offer?.format === format
  const day = dayOf(choice, days)
  const key = `${format}${day}`
  const leagues = hasDays ? found[key] : undefined

  const loadLeagues = async () => {
    const drafts = await loads.loadPublicDrafts({ day, format })
    if (drafts) setFound((held) => ({ ...held, [key]: drafts }))
    return drafts !== undefined
  }
  const lacksLeagues = hasDays && day !== '' && !leagues
  const ofLeagues = useLoad(isShown && lacksLeagues, loadLeagues, [key])

  const load = hasDays ? ofLeagues : ofDays
  const isMissing = !hasDays || lacksLeagues
  const hasFailed = isMissing && load.status === 'failed'
  const isOffered = leagues?.some(({ id }) => id === choice.leagueId)
  return {
    /** The user's choice, without a day or league that is no longer available. */
    chosen: { ...choice, day, leagueId: isOffered ? choice.leagueId : '' },
    days,
    /** Makes the day's leagues load again. */
    forgetLeagues: () => setFound(({ [key]: _outdated, ...others }) => others),
    hasDays,
    isLoading: isMissing && !hasFailed,
    leagues: leagues ?? [],
    /** Only set if a load has failed. */
    retry: hasFailed ? load.reload : undefined,
  }
}
