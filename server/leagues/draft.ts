import { range } from '@/util/values'
import type { Season } from '../season/types'
import { bestLineup, draftTeams } from './lineups'
import type { Scorebook } from './scorebook'
import type { League } from './types'

/** Gives every team its players, with the same lineup for each week to come. */
export const draftPlayers = (league: League, season: Season, scorebook: Scorebook) => {
  const { startWeek, endWeek } = league.calendar
  const worth = scorebook.worth(league, startWeek)
  const picks = draftTeams(league, season.players, worth)
  for (const team of league.teams) {
    const own = picks.filter(({ teamId }) => teamId === team.id)
    const players = own.flatMap(({ playerId }) => season.player(playerId) ?? [])
    const lineup = bestLineup(league, players, worth)
    for (const week of range(startWeek, endWeek)) team.rosters[week] = { ...lineup }
    team.optimizedAt = league.draftAt
  }
  league.draftedPlayerIds = picks.map(({ playerId }) => playerId)
  league.isDrafted = true
}
