import type { Season } from '../../season/types'
import { chosenKeepers, keepablePlayers, mostKeepers } from '../keepers'
import { bestLineup, type DraftPick, draftTeams } from '../rosters/lineups'
import { startAfresh } from '../rosters/lineupsAhead'
import type { Scorebook } from '../scorebook'
import { INITIAL_VALUES } from '../settings/rules/ruleTable'
import type { League } from '../types'
import { putOnWaivers } from '../waivers/waiverRuns'

/** Gives each team its drafted players, with the same lineup for all weeks. */
export const handOutPlayers = (
  league: League,
  season: Season,
  scorebook: Scorebook,
  picks: readonly DraftPick[],
) => {
  const { startWeek, endWeek } = league.calendar
  const worth = scorebook.worth(league, startWeek)
  for (const team of league.teams) {
    const own = picks.filter(({ teamId }) => teamId === team.id)
    const players = own.flatMap(({ playerId }) => season.player(playerId) ?? [])
    const lineup = bestLineup(league, players, worth)
    startAfresh(team, [startWeek, endWeek], lineup)
    team.optimizedAt = league.draftAt
    delete team.keeperIds
  }
  // Like the managers' choices, the day on which the keepers locked was for this draft.
  const { keeperLockDate, keeperLockType } = INITIAL_VALUES
  league.settings = { ...league.settings, keeperLockDate, keeperLockType }
  league.draftedPlayerIds = picks.map(({ playerId }) => playerId)
  league.isDrafted = true
}

/** Drafts for all teams at once. Teams whose manager hasn't chosen any keepers keep the best. */
export const draftPlayers = (league: League, season: Season, scorebook: Scorebook) => {
  const worth = scorebook.worth(league, league.calendar.startWeek)
  const kept = league.teams.flatMap((team) => {
    const playerIds = chosenKeepers(league, team) ?? keepablePlayers(league, team)
    return playerIds
      .slice(0, mostKeepers(league))
      .map((playerId) => ({ playerId, teamId: team.id }))
  })
  handOutPlayers(league, season, scorebook, draftTeams(league, season.players, worth, kept))
}

/** If the league's rules say so, undrafted players are on waivers at first. */
export const putRestOnWaivers = (league: League, season: Season, at: number) => {
  if (league.settings.postDraftWaivers !== '1') return
  const drafted = new Set(league.draftedPlayerIds)
  const others = season.players.map(({ id }) => id).filter((id) => !drafted.has(id))
  putOnWaivers(season, league, others, at)
}
