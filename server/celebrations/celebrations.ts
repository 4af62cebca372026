import { isolateName } from '@/util/isolateName'
import type { Leagues } from '../leagues/contract'
import type { LeagueTeam } from '../leagues/types'
import type { Season } from '../season/types'

export interface Celebration {
  readonly event: string
  readonly color: string
  readonly title: string
  readonly text: string
  /** The next step for the user; null if there is none. */
  readonly advice: { readonly text: string; readonly page: string } | null
  /** Text of the close button, if the usual one doesn't fit. */
  readonly farewell?: string
}

// The app has no celebrations for later weeks.
const LAST_WEEK = 17

/** The last week whose games are over. */
const lastWeekOf = (season: Season) => {
  const { isCompleted, week } = season.week(season.currentWeek())
  return isCompleted ? week : week - 1
}

/** Possible celebrations for a team's last completed week; the first one that `holds` is shown. */
const occasionsOf = (season: Season, leagues: Leagues, leagueId: string, team: LeagueTeam) => {
  const league = leagues.league(leagueId)
  const { startWeek, endWeek, playoffTeams, regularSeasonEndWeek } = league.calendar
  const week = lastWeekOf(season)
  if (!league.isDrafted || week < startWeek || week > Math.min(endWeek, LAST_WEEK)) return []

  // Standings take long to compute, so they are only read after weeks that decide a place.
  const standing =
    week >= regularSeasonEndWeek
      ? leagues.standings(leagueId).find(({ teamId }) => teamId === team.id)
      : undefined
  const game = leagues
    .matchups(leagueId, week)
    .find(({ awayTeamId, homeTeamId }) => [awayTeamId, homeTeamId].includes(team.id))
  const opponentId = game?.homeTeamId === team.id ? game.awayTeamId : game?.homeTeamId
  const total = (teamId: string) =>
    game?.weeks.reduce((sum, one) => sum + leagues.points(leagueId, teamId, one), 0) ?? 0
  // A matchup over two weeks is decided after the second.
  const isDecided = opponentId && game?.weeks.at(-1) === week
  const margin = isDecided ? total(team.id) - total(opponentId) : 0
  const opponent = opponentId ? isolateName(leagues.team(leagueId, opponentId).name) : ''
  const own = isolateName(team.name)
  const score = `${Math.abs(margin).toFixed(2)} points`
  // A starter without projected points can't play: the manager has neglected the lineup.
  const isInactive = leagues
    .teamReview(leagueId, team.id, week)
    .players.some(({ isStarter, projected }) => isStarter && projected === 0)

  return [
    {
      holds: week === endWeek && standing?.place === 1,
      event: 'LEAGUE_CHAMPION',
      color: '#013369',
      title: 'Champions',
      text: `${own} rule ${isolateName(league.name)}. You’re the champion until next year.`,
      advice: null,
    },
    {
      holds: week === regularSeasonEndWeek && (standing?.playoffSeed ?? Infinity) <= playoffTeams,
      event: 'MADE_PLAYOFFS',
      color: '#0088A3',
      title: 'You’re in the playoffs',
      text: `${own} are the No. ${standing?.playoffSeed} seed. Win every week from here to take the title.`,
      advice: null,
    },
    {
      holds: margin > 0,
      event: `WIN_WEEK_${week}`,
      color: '',
      title: `You won week ${week}`,
      text: `${own} beat ${opponent} by ${score}.`,
      advice: null,
    },
    {
      holds: margin < 0 && Boolean(standing?.place),
      event: `LOSS_WEEK_${week}`,
      color: '#454545',
      title: 'That was the season',
      text: `${opponent} won the last matchup by ${score}. ${own} finish No. ${standing?.place}.`,
      advice: null,
      farewell: 'UNTIL NEXT YEAR',
    },
    {
      holds: margin < 0 && isInactive,
      event: `LOSS_INACTIVE_WEEK_${week}`,
      color: '#454545',
      title: 'You left points on the bench',
      text: `One of your starters didn’t play, and ${opponent} won by ${score}. Check your lineup.`,
      advice: { text: 'HOW LINEUPS LOCK', page: 'help' },
    },
    {
      holds: margin < 0,
      event: `LOSS_WEEK_${week}`,
      color: '#454545',
      title: 'Shake it off',
      text: `${opponent} won week ${week} by ${score}. Look for a free agent who can turn it around.`,
      advice: { text: 'HOW TO ADD PLAYERS', page: 'players' },
    },
  ]
}

/** Celebrations that users haven't seen yet. */
export const createCelebrations = (season: Season, leagues: Leagues) => {
  const seen = new Set<string>()
  const idOf = (userId: string, leagueId: string, event: string) =>
    [userId, leagueId, event].join('/')

  const areGamesOn = () => {
    const { hasStarted, isCompleted } = season.week(season.currentWeek())
    return hasStarted && !isCompleted
  }

  /** Whether the user managed the team before the last week's games. */
  const hasPlayed = ({ joinedAt }: LeagueTeam, userId: string) =>
    (joinedAt?.[userId] ?? 0) < season.week(lastWeekOf(season)).firstKickoff

  return {
    /**
     * A week's celebration is shown until the user has seen it or the next week's games begin;
     * `isForced` shows it at any time.
     */
    pending: (userId: string, leagueId: string, isForced: boolean): Celebration | undefined => {
      const team = leagues.teamOf(leagueId, userId)
      if (!team) return undefined
      const isDue = !areGamesOn() && hasPlayed(team, userId)
      if (!isDue && !isForced) return undefined
      const occasion = occasionsOf(season, leagues, leagueId, team).find(({ holds }) => holds)
      const isNew = occasion && !seen.has(idOf(userId, leagueId, occasion.event))
      return isNew || isForced ? occasion : undefined
    },

    confirm: (userId: string, leagueId: string, event: string) => {
      seen.add(idOf(userId, leagueId, event))
    },
  }
}
