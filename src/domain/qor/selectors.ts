/*
 * Finds a week's real games, and the game or details of one club, in the slice's state. A lookup
 * goes from season and week to a list of ids, and from there to the games. The search by club id
 * goes through an index that is cached for each week's list, while the search by abbreviation
 * scans the games. The cache compares objects by identity, so the state must be replaced and never
 * changed in place.
 */
import { doesExist } from '@/util/values'
import { isPreGame } from './gameClock'
import type { QorGame, QorState, WeekOfGame } from './types'

/**
 * Season and week can be numbers or texts, since both become the same object key: 5 and "5" find
 * the same week.
 */
interface InWeek {
  readonly qorState: Pick<QorState, 'qorGames' | 'qorSchedule'>
  readonly season: number | string | null | undefined
  readonly week: number | string | null | undefined
}

/** Key of a week in `qorState.games`, such as "2024-reg-5". */
export const getWeekString = (week: WeekOfGame | null | undefined): string =>
  week ? [week.seasonValue, week.seasonType?.toLowerCase(), week.weekValue].join('-') : ''

/**
 * An empty season or week 0 gives undefined, just like a week that isn't in the schedule.
 */
const getGameIds = ({ qorState, season, week }: InWeek) =>
  season && week ? qorState.qorSchedule?.[season]?.[week] : undefined

/** The week's games, in the schedule's order. */
export const getCurrentWeekQorGames = (inWeek: InWeek): readonly QorGame[] =>
  (getGameIds(inWeek) ?? []).map((id) => inWeek.qorState.qorGames?.[id]).filter(doesExist)

const teamIdsOf = ({ awayTeam, homeTeam }: QorGame) =>
  [awayTeam?.qorTeamId, homeTeam?.qorTeamId].filter(doesExist)

/**
 * If a club is in two games of the list, the first one in the schedule's order wins.
 */
const indexByTeam = (games: readonly QorGame[]): ReadonlyMap<string, QorGame> => {
  const byTeam = new Map<string, QorGame>()
  for (const game of games) {
    for (const teamId of teamIdsOf(game)) if (!byTeam.has(teamId)) byTeam.set(teamId, game)
  }
  return byTeam
}

// A cache, because every player in every list needs their game at every poll.
const searchedWeeks = new WeakMap<
  readonly string[],
  { readonly qorGames: QorState['qorGames']; readonly byTeam: ReturnType<typeof indexByTeam> }
>()

/**
 * The index is stored under the week's own array of ids. Once a new schedule replaces that array,
 * the weak map lets the old index be collected with it.
 */
const getGamesByTeam = (inWeek: InWeek) => {
  const gameIds = getGameIds(inWeek)
  if (!gameIds) return undefined
  const { qorGames } = inWeek.qorState
  const held = searchedWeeks.get(gameIds)
  // A poll can change the games while the list of ids stays the same object, so a held index
  // counts only for the `qorGames` it was built from.
  if (held && held.qorGames === qorGames) return held.byTeam
  const byTeam = indexByTeam(getCurrentWeekQorGames(inWeek))
  // Holds one index per list: the one for the latest `qorGames` replaces the one before.
  searchedWeeks.set(gameIds, { qorGames, byTeam })
  return byTeam
}

export const getQorGameByTeamId = (
  inWeek: InWeek & { readonly qorTeamId: string | null | undefined },
): QorGame | null => (inWeek.qorTeamId && getGamesByTeam(inWeek)?.get(inWeek.qorTeamId)) || null

export const getQorTeam = ({
  qorState,
  qorTeamId,
}: {
  readonly qorState: Pick<QorState, 'qorTeams'>
  readonly qorTeamId: string | null | undefined
}) => (qorTeamId && qorState.qorTeams?.[qorTeamId]) || null

/** The club's game in the week. The abbreviation is case-sensitive. */
export const getQorGameByTeamAbbr = ({
  qorTeamAbbr,
  ...inWeek
}: InWeek & {
  readonly qorState: Pick<QorState, 'qorTeams'>
  readonly qorTeamAbbr: string | null | undefined
}): QorGame | null => {
  const isOfTeam = (qorTeamId: string) =>
    getQorTeam({ qorState: inWeek.qorState, qorTeamId })?.abbr === qorTeamAbbr
  // Needed before the search: a club that hasn't loaded has no abbreviation either, so undefined
  // would match it.
  if (!qorTeamAbbr) return null
  return getCurrentWeekQorGames(inWeek).find((game) => teamIdsOf(game).some(isOfTeam)) ?? null
}

/**
 * The check of the id comes first because a missing id and a missing game are both undefined, and
 * comparing them would give true.
 */
export const isHomeTeam = ({
  qorGame,
  qorTeamId,
}: {
  readonly qorGame: QorGame | null | undefined
  readonly qorTeamId: string | null | undefined
}): boolean => Boolean(qorTeamId) && qorGame?.homeTeam?.qorTeamId === qorTeamId

/** Also true for a week without games. */
export const isEveryGameStarted = (inWeek: InWeek): boolean =>
  !getCurrentWeekQorGames(inWeek).some(isPreGame)
