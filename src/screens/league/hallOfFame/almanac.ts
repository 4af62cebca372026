/*
 * Reads the selected league's almanac from the store and gives it a known shape: feats by season,
 * and the games that the league was played in. The constants describe the fields once, for the
 * conversion and for the exported types. `almanacSelector` returns a new object on every call; the
 * work behind it is in two memoized functions, one for the feats and one for the games.
 */
import { getSelectedLeague } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { amount, text } from '@/util/conversions'
import { memoize } from '@/util/memoize'
import { always, type Shaped, shapeMap, shapeRecord, valueAt } from '@/util/shapeRecord'
import { doesExist } from '@/util/values'

/**
 * The team shapes build on this one, so a field added here also appears in champions, team seasons
 * and team weeks, and in their types.
 */
const TEAM = {
  teamImageUrl: always(text),
  teamManagerName: always(text),
  teamName: always(text),
}
const CHAMPION = { ...TEAM, teamRecord: always(text) }
const TEAM_SEASON = { ...TEAM, pts: always(amount) }
const TEAM_WEEK = { ...TEAM_SEASON, week: always(amount) }
const PLAYER_WEEK = {
  playerFirstName: always(text),
  playerLastName: always(text),
  playerPosition: always(text),
  playerTeamAbbr: always(text),
  pts: always(amount),
  qorGlobalEntityId: always(text),
  /** The vuzazad team that had the player. */
  teamName: always(text),
  week: always(amount),
}

export type AlmanacTeam = Shaped<typeof TEAM>
export type Champion = Shaped<typeof CHAMPION>
export type BestTeamSeason = Shaped<typeof TEAM_SEASON>
export type BestTeamWeek = Shaped<typeof TEAM_WEEK>
export type BestPlayerWeek = Shaped<typeof PLAYER_WEEK>

/** Champions and highest scores by season. The store holds them as the server sent them. */
const getFeats = memoize((almanac: unknown) => ({
  bestPlayerWeeks: shapeMap(valueAt(almanac, 'bestPlayerWeeks'), (feat) =>
    shapeRecord(PLAYER_WEEK, feat),
  ),
  bestTeamSeasons: shapeMap(valueAt(almanac, 'bestTeamSeasons'), (feat) =>
    shapeRecord(TEAM_SEASON, feat),
  ),
  bestTeamWeeks: shapeMap(valueAt(almanac, 'bestTeamWeeks'), (feat) =>
    shapeRecord(TEAM_WEEK, feat),
  ),
  champions: shapeMap(valueAt(almanac, 'champions'), (feat) => shapeRecord(CHAMPION, feat)),
}))

type Games = RootState['leagueState']['gameSeasonMap']

/**
 * The ids become text to look them up in the map, and their order is kept. A game that the map
 * lacks is left out, so ids 1 and 2 with only game 2 in the map give one season. Anything but an
 * array gives an empty list.
 */
const getSeasons = memoize((gameIds: unknown, games: Games) =>
  Array.isArray(gameIds) ? gameIds.map((gameId) => games?.[String(gameId)]).filter(doesExist) : [],
)

/** The champions, highest scores and seasons of the selected league. */
export const almanacSelector = (state: Pick<RootState, 'leagueState' | 'selectedState'>) => {
  // Undefined without a selected league or before its almanac is in the store; `seasons` is empty
  // then.
  const almanac = getSelectedLeague(state)?.almanac
  return {
    ...getFeats(almanac),
    seasons: getSeasons(almanac?.gameIds, state.leagueState.gameSeasonMap),
  }
}
