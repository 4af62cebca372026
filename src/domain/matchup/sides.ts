/*
 * Arranges matchups from one user's or one team's point of view: who the opponent is, which side
 * to show as away, and in what order to list a week. Teams are resolved through the league, and
 * the user's own are recognized by manager or co-manager. Swapping sides works on copies, so the
 * held matchups keep the order in which they came.
 */
import { playoffBracket } from '@/domain/constants'
import { isTeamManagerOrCoManager } from '@/domain/league/roles'
import { getLeague, getTeam, type HeldLeagues } from '@/domain/league/selectors'
import { isWeekInPlayoffs } from '@/domain/league/weekSelectors'
import { getLeagueWeekMatchups, getTeamWeekMatchup } from './selectors'
import type { MatchupState, VuzazadMatchup } from './types'

interface InStore {
  readonly leagueState: HeldLeagues
  readonly matchupState: Pick<MatchupState, 'teamMatchups'>
}

interface OfTeam extends InStore {
  readonly id: VuzazadMatchup['id']
}

/**
 * Without the check for an empty id, an undefined team would match the empty side of a bye week.
 */
export const isTeamInMatchup = ({
  matchup,
  teamId,
}: {
  readonly matchup: Pick<VuzazadMatchup, 'awayTeamId' | 'homeTeamId'>
  readonly teamId: string | undefined
}) => Boolean(teamId) && [matchup.awayTeamId, matchup.homeTeamId].includes(teamId)

/** A team's matchup and opponent in the week; undefined until loaded. */
export const getMatchup = ({ id, leagueState, matchupState }: OfTeam) => {
  const league = getLeague({ leagueId: id.leagueId, leagueState })
  const matchup = getTeamWeekMatchup({ id, matchupState })
  const { awayTeamId, homeTeamId } = matchup ?? {}
  // For team 1 in a matchup with 2 away and 1 at home, the away team isn't team 1, so it is the
  // opponent. In a bye week, or without a matchup, this is undefined.
  const opponentTeamId = awayTeamId === id.teamId ? homeTeamId : awayTeamId
  return {
    league,
    matchup,
    matchupTeam: getTeam({ league, teamId: id.teamId }),
    opponentTeam: getTeam({ league, teamId: opponentTeamId }),
  }
}

/**
 * Swaps the two team ids only; `id` and `matchupId` stay, so the copy can still be traced to the
 * held matchup.
 */
const mirrored = (matchup: VuzazadMatchup): VuzazadMatchup => ({
  ...matchup,
  awayTeamId: matchup.homeTeamId,
  homeTeamId: matchup.awayTeamId,
})

interface OfUser {
  readonly leagueId: string
  readonly leagueState: HeldLeagues
  readonly userId: string
}

/**
 * Looks up the league once and returns a test for team ids, which `getMatchups` then applies to
 * each matchup.
 */
const isManagedBy = ({ leagueId, leagueState, userId }: OfUser) => {
  const league = getLeague({ leagueId, leagueState })
  return (teamId: string | undefined) =>
    isTeamManagerOrCoManager({ team: getTeam({ league, teamId }), userId })
}

/** A team's matchup for its card. The user's own team is always the away team. */
export const getMatchupHomeAwayTeam = ({
  id,
  leagueState,
  matchupState,
  userId,
}: OfTeam & { readonly userId: string }) => {
  const held = getTeamWeekMatchup({ id, matchupState })
  if (!held) return { awayTeam: null, homeTeam: null, matchup: null }
  const { leagueId } = id
  // Only the home side needs checking: if the user's team is already away, or neither team is
  // theirs, the held order is right.
  const isHome = isManagedBy({ leagueId, leagueState, userId })(held.homeTeamId)
  const matchup = isHome ? mirrored(held) : held
  const league = getLeague({ leagueId, leagueState })
  return {
    awayTeam: getTeam({ league, teamId: matchup.awayTeamId }) ?? null,
    homeTeam: getTeam({ league, teamId: matchup.homeTeamId }) ?? null,
    matchup,
  }
}

/** A week's matchups, sorted: the user's own, the championship bracket, the others. */
export const getMatchups = ({
  leagueId,
  leagueState,
  matchupState,
  userId,
  week,
}: OfUser & InStore & { readonly week: number }): readonly VuzazadMatchup[] => {
  const isOwn = isManagedBy({ leagueId, leagueState, userId })
  const matchups = getLeagueWeekMatchups({ leagueId, matchupState, week })
  // Filled from the front, so if a user has two matchups in a week, the later one in the list
  // comes first.
  const own: VuzazadMatchup[] = []
  const others: VuzazadMatchup[] = []
  for (const matchup of matchups) {
    // The home side is checked first, so if the user manages both teams, the sides are swapped
    // here just as in `getMatchupHomeAwayTeam`.
    if (isOwn(matchup.homeTeamId)) own.unshift(mirrored(matchup))
    else if (isOwn(matchup.awayTeamId)) own.unshift(matchup)
    else others.push(matchup)
  }
  if (!isWeekInPlayoffs({ leagueId, leagueState, week })) return [...own, ...others]
  const isForTitle = ({ bracketType }: VuzazadMatchup) =>
    bracketType === playoffBracket.championship
  // Two filters split the others without reordering either group: 3-4 championship, 5-6
  // consolation and 7-8 championship become 3-4, 7-8, 5-6.
  return [...own, ...others.filter(isForTitle), ...others.filter((matchup) => !isForTitle(matchup))]
}
