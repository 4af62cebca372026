import { RequestError } from '../http/RequestError'
import { categoryOf, fits } from '../leagues/slots'
import { range } from '../season/collections'
import type { League, Player } from '../season/types'
import type { GameCall } from './call'
import type { Figures } from './playerFigures'
import { playersInLeague } from './playerRecords'

export interface Search {
  /** Any of the names in STATUSES, or a team's id. */
  readonly status: string
  /** A roster slot's id: those who may fill it. */
  readonly slotId?: string | undefined
  readonly category?: string | undefined
  readonly name?: string | undefined
}

interface Standing {
  readonly ownerTeamId: string | null
  readonly isOnWaivers: boolean
  readonly isWatched: boolean
}

const STATUSES: Readonly<Record<string, (standing: Standing) => boolean>> = {
  all: () => true,
  available: ({ ownerTeamId }) => !ownerTeamId,
  free: ({ isOnWaivers, ownerTeamId }) => !ownerTeamId && !isOnWaivers,
  rostered: ({ ownerTeamId }) => ownerTeamId !== null,
  waivers: ({ isOnWaivers, ownerTeamId }) => !ownerTeamId && isOnWaivers,
  watchlist: ({ isWatched }) => isWatched,
}

const watchedBy = ({ actingUser, choices, leagues }: GameCall, league: League) => {
  const team = leagues.teamOf(league.id, actingUser()?.userId ?? '')
  return team ? choices.ofTeam(league.id, team.id).watchedPlayerIds : []
}

/** The players of a league whom a search means, in no particular order. */
export const findPlayers = (
  call: GameCall,
  league: League,
  week: number,
  { category, name = '', slotId, status }: Search,
): Player[] => {
  const { leagues, season } = call
  // Whoever asks for the best players needs no account.
  const watched = status === 'watchlist' ? watchedBy(call, league) : []
  const isInTeam = ({ ownerTeamId }: Standing) => ownerTeamId === status
  const hasStatus = STATUSES[status] ?? isInTeam
  const wanted = name.trim().toLowerCase()

  return playersInLeague(call, league, week)
    .flatMap((id) => season.player(id) ?? [])
    .filter((player) => !slotId || fits(player, slotId))
    .filter((player) => !category || categoryOf(player.position) === category)
    .filter((player) => `${player.firstName} ${player.lastName}`.toLowerCase().includes(wanted))
    .filter(({ id }) =>
      hasStatus({
        ownerTeamId: leagues.ownerOf(league.id, id, week),
        isOnWaivers: (league.waivers[id] ?? 0) > season.now(),
        isWatched: watched.includes(id),
      }),
    )
}

/** The statistic of some weeks that a list is sorted by. */
export interface Measure {
  readonly type: string
  readonly statId: string
  readonly week?: number | undefined
}

/** The measure that a version-2 request carries as JSON text. */
export const readMeasure = ({ fields }: GameCall, field: string): Measure => {
  const text = fields.maybe(field) ?? '{}'
  try {
    const { statId, type, week }: Readonly<Record<string, unknown>> = JSON.parse(text)
    const known = { type: String(type ?? 'projectedStats'), statId: String(statId ?? 'pts') }
    return { ...known, week: week ? Number(week) : undefined }
  } catch {
    throw new RequestError(400, field, `"${field}" could not be read.`, field)
  }
}

const WEEKS_BACK: Readonly<Record<string, number>> = { twoWeekStats: 2, fourWeekStats: 4 }

const weeksOf = (current: number, { type, week }: Measure) => {
  const back = WEEKS_BACK[type]
  if (back) return range(Math.max(1, current - back), current - 1)
  return week ? [week] : undefined
}

const ADVANCED_STATS: Readonly<Record<string, string>> = {
  advancedStat_targets: 'targets',
  advancedStat_brivio_targets: 'brivioTargets',
  advancedStat_brivio_touches: 'brivioTouches',
  advancedStat_brivio_g2g: 'brivioGoalToGo',
}

/** How much a player has of it; the first of a ranking has the most. */
export const measured = ({ season }: GameCall, figures: Figures, measure: Measure) => {
  const current = season.currentWeek()
  const weeks = weeksOf(current, measure)
  const { statId, type } = measure

  const readers: Readonly<Record<string, (playerId: string) => number | undefined>> = {
    advanced: (playerId) =>
      (weeks ?? range(1, current)).reduce((sum, week) => {
        const line = season.advancedStats(playerId, week)
        return sum + (line[ADVANCED_STATS[statId] ?? ''] ?? 0)
      }, 0),
    projectedStats: (playerId) => figures.line('projectedStats', playerId, weeks)[statId],
    ranks: (playerId) => -figures.place(statId, playerId),
    researchStats: (playerId) => figures.demand(playerId)[statId],
  }
  const read = readers[type] ?? ((playerId) => figures.line('stats', playerId, weeks)[statId])
  return (playerId: string) => read(playerId) ?? 0
}

/** By that measure, the most first. */
export const sorted = (players: readonly Player[], measure: (playerId: string) => number) => {
  const amounts = new Map(players.map(({ id }) => [id, measure(id)]))
  return players.toSorted((one, other) => (amounts.get(other.id) ?? 0) - (amounts.get(one.id) ?? 0))
}
