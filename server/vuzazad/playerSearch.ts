import { isRecord, range } from '@/util/values'
import { createFields, readJson } from '../http/fields'
import { RequestError } from '../http/RequestError'
import { categoryOf, fits } from '../leagues/slots'
import { LAST_WEEK } from '../season/calendar'
import { addLines } from '../season/statistics'
import type { League, Player, StatLine } from '../season/types'
import type { GameCall } from './call'
import type { Figures } from './playerFigures'
import { playersInLeague } from './playerRecords'

interface Search {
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

// Whatever a request can name is looked up in a map: in a record "constructor" would be found too.
const STATUSES = new Map<string, (standing: Standing) => boolean>([
  ['all', () => true],
  ['available', ({ ownerTeamId }) => !ownerTeamId],
  ['free', ({ isOnWaivers, ownerTeamId }) => !ownerTeamId && !isOnWaivers],
  ['rostered', ({ ownerTeamId }) => ownerTeamId !== null],
  ['waivers', ({ isOnWaivers, ownerTeamId }) => !ownerTeamId && isOnWaivers],
  ['watchlist', ({ isWatched }) => isWatched],
])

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
  const hasStatus = STATUSES.get(status) ?? isInTeam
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
interface Measure {
  readonly type: string
  readonly statId: string
  readonly week?: number | undefined
}

/** The measure that a version-2 request carries as JSON text. */
export const readMeasure = ({ fields }: GameCall, field: string): Measure => {
  const sent = readJson(fields.maybe(field) ?? '{}')
  if (!isRecord(sent)) {
    throw new RequestError(400, field, `"${field}" could not be read.`, field)
  }
  const measure = createFields(sent)
  return {
    type: measure.maybe('type') ?? 'projectedStats',
    statId: measure.maybe('statId') ?? 'pts',
    week: measure.maybe('week') ? measure.integer('week', 1, [1, LAST_WEEK]) : undefined,
  }
}

const WEEKS_BACK = new Map([
  ['twoWeekStats', 2],
  ['fourWeekStats', 4],
])

const weeksOf = (current: number, { type, week }: Measure) => {
  const back = WEEKS_BACK.get(type)
  if (back) return range(Math.max(1, current - back), current - 1)
  return week ? [week] : undefined
}

const ADVANCED_STATS = new Map([
  ['advancedStat_targets', 'targets'],
  ['advancedStat_brivio_targets', 'brivioTargets'],
  ['advancedStat_brivio_touches', 'brivioTouches'],
  ['advancedStat_brivio_g2g', 'brivioGoalToGo'],
])

/** How much a player has of it; the first of a ranking has the most. */
export const measured = ({ season }: GameCall, figures: Figures, measure: Measure) => {
  const current = season.currentWeek()
  const weeks = weeksOf(current, measure)
  const { statId, type } = measure

  const stat = type === 'advanced' ? (ADVANCED_STATS.get(statId) ?? '') : statId
  const played = (playerId: string) => figures.line('stats', playerId, weeks)

  const lines = new Map<string, (playerId: string) => StatLine>([
    [
      'advanced',
      (playerId) =>
        addLines((weeks ?? range(1, current)).map((week) => season.advancedStats(playerId, week))),
    ],
    ['projectedStats', (playerId) => figures.line('projectedStats', playerId, weeks)],
    ['ranks', (playerId) => ({ [stat]: -figures.place(stat, playerId) })],
    ['researchStats', figures.demand],
  ])
  const lineOf = lines.get(type) ?? played
  return (playerId: string) => {
    const line = lineOf(playerId)
    return Object.hasOwn(line, stat) ? (line[stat] ?? 0) : 0
  }
}

/** By that measure, the most first. */
export const sorted = (players: readonly Player[], measure: (playerId: string) => number) => {
  const amounts = new Map(players.map(({ id }) => [id, measure(id)]))
  return players.toSorted((one, other) => (amounts.get(other.id) ?? 0) - (amounts.get(one.id) ?? 0))
}
