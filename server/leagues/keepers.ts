import { dayEndsAt } from '@/util/dates'
import type { Drafts } from '../draft/drafts'
import type { Season } from '../season/types'
import type { LeagueReads } from './contract'
import { ROOM_OPENS_BEFORE } from './drafts/draftTimes'
import { LeagueRuleError } from './LeagueRuleError'
import { manages } from './membership'
import type { League, LeagueTeam, TeamAct } from './types'

export const mostKeepers = ({ settings }: League) => Number(settings.numKeeperPlayers)

/** Such as "up to 3 players". */
export const keeperCount = (league: League) => {
  const most = mostKeepers(league)
  return most === 1 ? 'one player' : `up to ${most} players`
}

/**
 * Ids of the players whom a team can keep for the next draft: those of last season, or of this one
 * once the league has drafted.
 */
export const keepablePlayers = (
  { calendar, formerPlayerIds = {}, isDrafted }: League,
  { id, rosters }: LeagueTeam,
): readonly string[] =>
  isDrafted ? Object.keys(rosters[calendar.endWeek] ?? {}) : (formerPlayerIds[id] ?? [])

/** Ids of the players whom the manager has chosen; undefined without a choice. */
export const chosenKeepers = (league: League, team: LeagueTeam) => {
  const playerIds = keepablePlayers(league, team)
  return team.keeperIds?.filter((id) => playerIds.includes(id)).slice(0, mostKeepers(league))
}

const refuse = (message: string) => new LeagueRuleError('keepers', message)

/** The choice of the players whom teams keep from one season to the next. */
export const createKeepers = (
  season: Season,
  reads: Pick<LeagueReads, 'league' | 'team'>,
  drafts: Pick<Drafts, 'room'>,
) => {
  /** The draft room shows the keepers, so they lock when it opens. */
  const roomOpensAt = ({ draftAt, id, isAlwaysDrafting, settings }: League) => {
    if (isAlwaysDrafting) return drafts.room(id) ? season.now() : Infinity
    if (draftAt === null) return Infinity
    return settings.draftType === 'live' ? draftAt - ROOM_OPENS_BEFORE : draftAt
  }

  /** Infinity if the next draft has no date. */
  const locksAt = (league: League): number => {
    const { isDrafted, settings } = league
    const { keeperLockDate, keeperLockType } = settings
    const day = keeperLockType === 'other_date' && keeperLockDate
    const end = day ? dayEndsAt(day) : Infinity
    return isDrafted ? end : Math.min(end, roomOpensAt(league))
  }

  return {
    locksAt: (leagueId: string) => locksAt(reads.league(leagueId)),
    /** Whether one of the teams has players to choose from now. */
    canChoose: (league: League, teams: readonly LeagueTeam[] = league.teams) =>
      mostKeepers(league) > 0 &&
      season.now() < locksAt(league) &&
      teams.some((team) => keepablePlayers(league, team).length > 0),
    /** Replaces the team's earlier choice. */
    choose: ({
      leagueId,
      playerIds,
      teamId,
      userId,
    }: TeamAct & { playerIds: readonly string[] }) => {
      const league = reads.league(leagueId)
      const team = reads.team(leagueId, teamId)
      const chosen = [...new Set(playerIds)]
      if (!manages(team, userId)) throw refuse('Only the team’s managers can choose its keepers.')
      if (season.now() >= locksAt(league)) throw refuse('Your keepers are locked.')
      if (chosen.length > mostKeepers(league)) {
        throw refuse(`You can keep ${keeperCount(league)}.`)
      }
      if (!chosen.every((id) => keepablePlayers(league, team).includes(id))) {
        throw refuse('You can only keep players from your own team.')
      }
      team.keeperIds = chosen
    },
  }
}

export type Keepers = ReturnType<typeof createKeepers>
