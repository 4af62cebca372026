/*
 * Prepares the data for the hall of fame. A view made by `createHallOfFameView` first reduces the
 * state to four slices and then passes them to `shapeView`, which joins the almanac, the league
 * and the current season. Standings of a single season take another path: `getStandingsData` looks
 * them up in the `history` that the view hands out.
 */
import { getCurrentSeason, hidesPlayerRank } from '@/domain/game/selectors'
import { getLeagueTeamImageUrl } from '@/domain/league/names'
import { getSeasonStats } from '@/domain/league/seasonStats'
import type { LeagueState } from '@/domain/league/types'
import { isOffseason } from '@/domain/league/weeks'
import { getSelectedLeague, getSelectedLeagueId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { almanacSelector } from './almanac'

/**
 * `shapeView` sees just these slices. To read another one there, add its name here; the `Slices`
 * type follows.
 */
const slicesOf = sliceReader('gameState', 'leagueState', 'selectedState', 'userState')

type Slices = ReturnType<typeof slicesOf>

const shapeView = ({ gameState, leagueState, selectedState, userState }: Slices) => {
  const league = getSelectedLeague({ leagueState, selectedState })
  const { seasons, ...feats } = almanacSelector({ leagueState, selectedState })
  const currentSeason = getCurrentSeason(gameState)
  // The league's own game counts as being played until the offseason. From then on it is one of
  // the past seasons.
  const isBeingPlayed = (gameId: string) =>
    gameId === league?.gameId && !isOffseason({ leagueSettings: league?.settings })
  // `filter` makes a new array, so `sort` doesn't reorder the memoized `seasons`.
  const pastSeasons = seasons
    .filter(({ gameId }) => !isBeingPlayed(gameId))
    .sort((one, other) => Number(one.season) - Number(other.season))
  // `seasonCount` includes a season that is being played, but `pastSeasons` doesn't. With games of
  // 2021 and 2022 and one of 2023 under way, `founded` is 2021, there are two past seasons and the
  // count is 3. A league without known games counts as one season, founded in the current one.
  return {
    currentSeason,
    feats,
    /** The league's first season. */
    founded: pastSeasons[0]?.season ?? currentSeason,
    hasAlmanac: Boolean(league?.almanac),
    hidePlayerRank: hidesPlayerRank(gameState),
    history: leagueState.leagueHistory,
    leagueId: getSelectedLeagueId(selectedState),
    leagueName: league?.name ?? '',
    /** Oldest first. */
    pastSeasons,
    seasonCount: seasons.length || 1,
    userId: getUserId(userState),
  }
}

export type HallOfFameView = ReturnType<typeof shapeView>

/**
 * Each call makes its own `getView`, so callers don't share what it keeps.
 */
export const createHallOfFameView = () => {
  const getView = keptView(shapeView)
  return (state: RootState) => getView(slicesOf(state))
}

/**
 * One shared object, so that a league without divisions or users gets the same reference each
 * time.
 */
const NONE = {}

/** A past season's standings and champion, or `undefined` until they are loaded. */
export const getStandingsData = (
  history: LeagueState['leagueHistory'],
  { gameId, leagueId }: { readonly gameId: string; readonly leagueId: string },
) => {
  // The empty object lets a missing history or game pass through as undefined instead of throwing.
  const { leagues, users } = history?.[gameId] ?? {}
  const league = leagues?.[leagueId]
  if (!league) return undefined
  // If several teams have place 1, the first in the order of the record's keys is taken.
  const champion = Object.values(league.teams).find((team) => getSeasonStats(team).place === 1)
  return {
    champion: champion && {
      teamLogoUrl: getLeagueTeamImageUrl(champion),
      teamName: champion.name ?? '',
    },
    table: { divisions: league.divisions ?? NONE, teams: league.teams, users: users ?? NONE },
  }
}
