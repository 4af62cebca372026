import { range } from '@/util/values'
import type { Season } from '../season/types'
import { bestLineup, type DraftPick, draftTeams } from './lineups'
import type { Scorebook } from './scorebook'
import type { League } from './types'
import { putOnWaivers } from './waiverRuns'

/** Gives every team the players that it has picked, with the same lineup for each week to come. */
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
    for (const week of range(startWeek, endWeek)) team.rosters[week] = { ...lineup }
    team.optimizedAt = league.draftAt
  }
  league.draftedPlayerIds = picks.map(({ playerId }) => playerId)
  league.isDrafted = true
}

/** The service drafts for everybody. */
export const draftPlayers = (league: League, season: Season, scorebook: Scorebook) => {
  const worth = scorebook.worth(league, league.calendar.startWeek)
  handOutPlayers(league, season, scorebook, draftTeams(league, season.players, worth))
}

/** Whoever was not drafted can only be claimed at first, if the league wants it so. */
export const putRestOnWaivers = (league: League, season: Season, at: number) => {
  if (league.settings.postDraftWaivers !== '1') return
  const drafted = new Set(league.draftedPlayerIds)
  const others = season.players.map(({ id }) => id).filter((id) => !drafted.has(id))
  putOnWaivers(season, league, others, at)
}
