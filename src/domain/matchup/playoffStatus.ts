/*
 * Words a team's playoff status from its matchup in a given week. `getPlayoffStatusForTeam` finds
 * the matchup and settings in the store, then leaves the wording to `getPlayoffStatusForMatchup`.
 */
import { playoffBracket } from '../constants'
import type { SeasonState } from '../game/selectors'
import { getLeagueSettings, type HeldLeagues } from '../league/selectors'
import type { LeagueSettings } from '../league/types'
import { isPlayoffs, type SeasonClock } from '../league/weeks'
import { getTeamWeekMatchup } from './selectors'
import type { MatchupState, VuzazadMatchup } from './types'

/** A team's status in the playoffs, from its matchup in the week; "" outside the playoffs. */
export const getPlayoffStatusForMatchup = ({
  game,
  leagueSettings,
  matchup,
}: {
  readonly game: SeasonClock | null | undefined
  readonly leagueSettings: LeagueSettings | null | undefined
  readonly matchup: VuzazadMatchup | null | undefined
}) => {
  // This has to come before the check for a matchup; otherwise a team without one would be "Out of
  // Playoffs" during the regular season.
  if (!isPlayoffs({ leagueSettings, state: game })) return ''
  if (!matchup) return 'Out of Playoffs'
  // A matchup with any other bracket type, or with none, counts as consolation.
  return matchup.bracketType === playoffBracket.championship ? 'Playoffs' : 'Consolation'
}

/** Returns null outside the playoffs and until the week's matchups have loaded. */
export const getPlayoffStatusForTeam = ({
  gameState,
  leagueId,
  leagueState,
  matchupState,
  season,
  teamId,
  week,
}: {
  readonly gameState: SeasonState
  readonly leagueId: string
  readonly leagueState: HeldLeagues
  readonly matchupState: Pick<MatchupState, 'teamMatchups'>
  readonly season: string
  readonly teamId: string
  readonly week: number | null | undefined
}) => {
  // Separates a week that hasn't loaded, which gives null, from a loaded week without this team,
  // which gives "Out of Playoffs" during the playoffs.
  if (!week || !matchupState.teamMatchups?.[leagueId]?.[week]) return null
  const matchup = getTeamWeekMatchup({ id: { leagueId, season, teamId, week }, matchupState })
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  return getPlayoffStatusForMatchup({ game: gameState.vuzazad, leagueSettings, matchup }) || null
}
