import type { SortName } from '@/domain/stats/columns'
import { nameSearch } from '@/util/nameSearch'
import { valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { createFields, readJson } from '../http/fields'
import { RequestError } from '../http/RequestError'
import { categoryOf, fits } from '../leagues/rosters/slots'
import type { League } from '../leagues/types'
import { LAST_WEEK } from '../season/calendar'
import { nameOf } from '../season/people'
import type { Player } from '../season/types'
import type { GameCall } from './call'
import { type Figures, PERIODS } from './playerFigures'
import { isRankName } from './playerRanks'
import { playersInLeague } from './playerRecords'

interface Search {
  /** A key of `STATUSES`, or the id of a team. */
  readonly status: string
  /** Id of a roster slot that the players must fit. */
  readonly slotId?: string | undefined
  readonly category?: string | undefined
  readonly name?: string | undefined
}

interface Standing {
  readonly ownerTeamId: string | null
  readonly isOnWaivers: boolean
  readonly isWatched: boolean
}

// A map, because an object would also find "constructor" and the like.
const STATUSES = new Map<string, (standing: Standing) => boolean>([
  ['all', () => true],
  ['available', ({ ownerTeamId }) => !ownerTeamId],
  ['free', ({ isOnWaivers, ownerTeamId }) => !ownerTeamId && !isOnWaivers],
  ['rostered', ({ ownerTeamId }) => ownerTeamId !== null],
  ['waivers', ({ isOnWaivers, ownerTeamId }) => !ownerTeamId && isOnWaivers],
  ['watchlist', ({ isWatched }) => isWatched],
])

const watchedBy = ({ actingUser, leagues }: GameCall, league: League) =>
  leagues.teamOf(league.id, actingUser()?.userId ?? '')?.watchedPlayerIds ?? []

/** The players of a league who match a search, in no particular order. */
export const findPlayers = (
  call: GameCall,
  league: League,
  week: number,
  { category, name = '', slotId, status }: Search,
): Player[] => {
  const { leagues, season } = call
  // Only the watchlist needs a user.
  const watched = status === 'watchlist' ? watchedBy(call, league) : []
  const isInTeam = ({ ownerTeamId }: Standing) => ownerTeamId === status
  const hasStatus = STATUSES.get(status) ?? isInTeam
  const isSought = nameSearch(name)

  return playersInLeague(call, league, week)
    .flatMap((id) => season.player(id) ?? [])
    .filter((player) => !slotId || fits(player, slotId))
    .filter((player) => !category || categoryOf(player.position) === category)
    .filter((player) => isSought(nameOf(player)))
    .filter(({ id }) =>
      hasStatus({
        ownerTeamId: leagues.ownerOf(league.id, id, week),
        isOnWaivers: (league.waivers[id] ?? 0) > season.now(),
        isWatched: watched.includes(id),
      }),
    )
}

/** The statistic by which a list is sorted. */
interface Measure {
  readonly type: string
  readonly statId: string
  readonly season: string
  readonly week?: number | undefined
}

/** Reads a measure from a version-2 request, which sends it as JSON text. */
export const readMeasure = ({ fields, season }: GameCall, field: string): Measure => {
  const sent = readJson(fields.maybe(field) ?? '{}')
  if (!isRecord(sent)) {
    throw new RequestError(400, field, `"${field}" could not be read.`, field)
  }
  const measure = createFields(sent)
  return {
    type: measure.maybe('type') ?? 'projectedStats',
    statId: measure.maybe('statId') ?? 'pts',
    season: measure.maybe('season') ?? season.year,
    week: measure.maybe('week') ? measure.integer('week', 1, [1, LAST_WEEK]) : undefined,
  }
}

/** A name in players' records for each name in searches that begins with `Prefix`. */
type Names<Prefix extends string> = Readonly<
  Record<Extract<SortName, `${Prefix}_${string}`>, string>
>

const ADVANCED_STATS = new Map(
  Object.entries({
    advancedStat_targets: 'targets',
    advancedStat_reception_percentage: 'receptionPercentage',
    advancedStat_brivio_targets: 'brivioTargets',
    advancedStat_brivio_touches: 'brivioTouches',
    advancedStat_brivio_g2g: 'brivioGoalToGo',
  } satisfies Names<'advancedStat'>),
)
const FIGURES_AGAINST = new Map(
  Object.entries({
    fanPtsAgainst_pts: 'vuzazadPtsAgainst',
    fanPtsAgainst_rank: 'vuzazadRankAgainst',
  } satisfies Names<'fanPtsAgainst'>),
)

type AmountOf = (playerId: string) => unknown

/**
 * Returns a function that gives the value by which players are sorted. A player's own rank is
 * negative, so that the best rank is the highest value.
 */
export const measured = (
  { demand, season }: GameCall,
  figures: Figures,
  { season: year, statId, type, week }: Measure,
): AmountOf => {
  const weeks = week ? [week] : undefined
  const period = PERIODS.get(type)
  const advanced = ADVANCED_STATS.get(statId)
  const against = FIGURES_AGAINST.get(statId)

  // Advanced statistics have no periods, so lists of several weeks show the season's.
  if (advanced) return (id) => valueAt(figures.advanced(id, weeks), advanced)
  if (against) {
    // A finished season has no upcoming opponents.
    if (year !== season.year) return () => undefined
    const shown = week ?? season.currentWeek()
    return (id) => valueAt(figures.allowedBy(id, shown, week ? 'ofWeek' : 'soFar'), against)
  }
  if (isRankName(statId)) {
    return (id) => {
      const place = figures.place(statId, id, week)
      return place && -place
    }
  }
  if (type === 'researchStats') {
    const shown = week ?? season.currentWeek()
    return (id) => valueAt({ ...demand.ofWeek(id, shown), ...demand.ofSeason(id) }, statId)
  }
  if (period) {
    return (id) => figures.amount(period.kind, statId, id, figures.weeksIn(period, id))
  }
  const kind = type === 'projectedStats' ? 'projectedStats' : 'stats'
  return (id) => figures.amount(kind, statId, id, weeks)
}

/**
 * Players without a value come last in either order. Equal ones are sorted by `promise`, their
 * projected points, and then by how good they are.
 */
export const sorted = (
  players: readonly Player[],
  measure: AmountOf,
  { isRising = false, promise }: { isRising?: boolean; promise?: ReadonlyMap<string, number> } = {},
): Player[] =>
  players
    .map((player) => ({
      player,
      amount: measure(player.id) ?? null,
      promise: promise?.get(player.id) ?? 0,
    }))
    .sort((one, other) => {
      const better = other.promise - one.promise || other.player.rating - one.player.rating
      if (one.amount === null || other.amount === null) {
        return Number(one.amount === null) - Number(other.amount === null) || better
      }
      const more = Number(other.amount) - Number(one.amount)
      return (isRising ? -more : more) || better
    })
    .map(({ player }) => player)
