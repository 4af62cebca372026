import { HOUR } from '@/util/durations'
import type { Season } from '../../season/types'
import { MAIN_USER } from '../owners'
import { BENCH } from '../rosters/slots'
import { isKeptIn } from '../rosters/undroppable'
import type { League } from '../types'
import { waiverRun } from './waiverRuns'
import type { Waivers } from './waivers'

/** The evening before the last waiver run, after the other teams have made their claims. */
export const lastTuesdayEvening = (season: Season) => {
  const week = season.currentWeek()
  const isRunOver = season.now() >= waiverRun(season, week)
  return waiverRun(season, isRunOver ? week : Math.max(1, week - 1)) - 12 * HOUR
}

interface Market {
  readonly season: Season
  readonly leagues: readonly League[]
  readonly waivers: Waivers
}

/**
 * The main user offers enough for one player and too little for another, so that there is a won and
 * a lost claim.
 */
export const openClaims = ({ season, leagues, waivers }: Market, at: number) => {
  const league = leagues.find(({ settings }) => settings.waiverType === 'season budget')
  const own = league?.teams.find(({ ownerUserId }) => ownerUserId === MAIN_USER.userId)
  if (!league || !own || at > season.now()) return

  const highestOffers = new Map<string, number>()
  for (const { addPlayerId, budget, outcome } of waivers.of(league.id)) {
    if (outcome) continue
    highestOffers.set(addPlayerId, Math.max(budget, highestOffers.get(addPlayerId) ?? 0))
  }
  const spare = Object.entries(own.rosters[season.weekAt(at)] ?? {})
    .filter(([, slotId]) => slotId === BENCH)
    .flatMap(([playerId]) => season.player(playerId) ?? [])
    .filter((player) => !isKeptIn(league, player))
    .sort((one, other) => one.rating - other.rating)

  const wanted = [...highestOffers].slice(0, 2)
  for (const [index, [addPlayerId, highest]] of wanted.entries()) {
    const budget = index === 0 ? highest + 2 : highest - 1
    waivers.claim(league, own, { addPlayerId, dropPlayerId: spare[index]?.id ?? null, budget }, at)
  }
}
