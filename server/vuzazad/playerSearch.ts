import { valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { createFields, readJson } from '../http/fields'
import { RequestError } from '../http/RequestError'
import { categoryOf, fits } from '../leagues/slots'
import type { League } from '../leagues/types'
import { LAST_WEEK } from '../season/calendar'
import { nameOf } from '../season/people'
import type { Player } from '../season/types'
import type { GameCall } from './call'
import { type Figures, WEEKS_BACK, weeksBefore } from './playerFigures'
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
    .filter((player) => nameOf(player).toLowerCase().includes(wanted))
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

const weeksOf = (current: number, { type, week }: Measure) => {
  const back = WEEKS_BACK.get(type)
  if (back) return weeksBefore(current, back)
  return week ? [week] : undefined
}

/** What a search calls an advanced statistic, and what the players' records call it. */
const ADVANCED_STATS = new Map([
  ['advancedStat_targets', 'targets'],
  ['advancedStat_reception_percentage', 'receptionPercentage'],
  ['advancedStat_brivio_targets', 'brivioTargets'],
  ['advancedStat_brivio_touches', 'brivioTouches'],
  ['advancedStat_brivio_g2g', 'brivioGoalToGo'],
  ['fanPtsAgainst_pts', 'vuzazadPtsAgainst'],
  ['fanPtsAgainst_rank', 'vuzazadRankAgainst'],
])

/** How much a player has of it; the first of a ranking has the most. */
export const measured = ({ season }: GameCall, figures: Figures, measure: Measure) => {
  const { statId, type, week } = measure
  const current = season.currentWeek()
  const weeks = weeksOf(current, measure)
  const advanced = (playerId: string) => ({
    ...figures.advanced(playerId, weeks),
    ...figures.opponentOf(playerId, week ?? current),
  })

  const amounts = new Map<string, (playerId: string) => unknown>([
    ['advanced', (id) => valueAt(advanced(id), ADVANCED_STATS.get(statId) ?? statId)],
    ['projectedStats', (id) => figures.amount('projectedStats', statId, id, weeks)],
    ['ranks', (id) => -figures.place(statId, id)],
    ['researchStats', (id) => valueAt(figures.demand(id, week), statId)],
  ])
  const amountOf = amounts.get(type) ?? ((id) => figures.amount('stats', statId, id, weeks))
  return (playerId: string) => Number(amountOf(playerId)) || 0
}

/** By that measure, the most first. */
export const sorted = (players: readonly Player[], measure: (playerId: string) => number) => {
  const amounts = new Map(players.map(({ id }) => [id, measure(id)]))
  return players.toSorted((one, other) => (amounts.get(other.id) ?? 0) - (amounts.get(one.id) ?? 0))
}
