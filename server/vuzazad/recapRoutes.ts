/*
 * Builds the recap of a matchup in a finished week: a headline, a few sentences and the figures of
 * both teams. `matchupRecap` finds the matchup, turns each team into a `Reviewed` and orders the
 * two by `total`; `result` and `summary` write their text from that order. Two sums run side by
 * side: `points` belongs to the one week, `total` to all finished weeks of the matchup. The
 * headline compares totals, while the records show the week.
 */
import { isolateName } from '@/util/isolateName'
import { RequestError } from '../http/RequestError'
import type { PlayerReview, TeamReview } from '../leagues/recaps'
import type { LeagueTeam } from '../leagues/types'
import { nameOf } from '../season/people'
import { type GameCall, type GameRoute, weekOf } from './call'
import { notesOf } from './recapNotes'
import { leagueOfMember } from './rights'
import { rounded } from './rounded'

interface Reviewed extends TeamReview {
  readonly team: LeagueTeam
  /** The team's points so far in the whole matchup, which can last two weeks. */
  readonly total: number
}

const surplus = ({ points, projected }: PlayerReview) => points - projected

/**
 * Sorts a copy, so the review keeps its order of players. Among equals the one listed first stays
 * first.
 */
const byMost = (players: readonly PlayerReview[], measure: (player: PlayerReview) => number) =>
  players.toSorted((one, other) => measure(other) - measure(one))

const startersOf = ({ players }: TeamReview) => players.filter(({ isStarter }) => isStarter)

const playerRecord = (review: PlayerReview, differenceMaker: PlayerReview | undefined) => {
  const { acquisition, isStarter, player, points, projected } = review
  const notes = notesOf(review)
  return {
    id: player.id,
    name: nameOf(player),
    position: player.position,
    team_abbr: player.clubAbbreviation,
    qor_player_id: player.qorGlobalEntityId,
    points: rounded(points),
    projected_points: rounded(projected),
    starter: isStarter,
    difference_maker: review === differenceMaker,
    ...(notes && { notes }),
    acquisition_method: acquisition,
  }
}

const teamRecord = (review: Reviewed) => {
  // `playerRecord` recognises this player by identity, so it must be the same object as in
  // `review.players`. Without starters nobody is marked.
  const [differenceMaker] = byMost(startersOf(review), surplus)
  return {
    id: review.team.id,
    name: review.team.name,
    points: rounded(review.points),
    projected_points: rounded(review.projected),
    /** 0 for the best possible lineup, negative for any other. */
    coach_points: rounded(review.points - review.best),
    players: review.players.map((player) => playerRecord(player, differenceMaker)),
  }
}

const writtenName = ({ team }: Reviewed) => isolateName(team.name)

const result = (winner: Reviewed, loser: Reviewed, isOver: boolean) => {
  const [most, least] = [winner, loser].map(({ total }) => total.toFixed(2))
  const [first, second] = [winner, loser].map(writtenName)
  // Compares the rounded texts, so 100.004 and 100.001 count as level at 100.00.
  if (most === least) {
    return `${first} and ${second} ${isOver ? 'tied' : 'are level'} at ${most}`
  }
  return isOver
    ? `${first} beat ${second} ${most} to ${least}`
    : `${first} lead ${second} ${most} to ${least} with a week to go`
}

const summary = (winner: Reviewed, loser: Reviewed, isOver: boolean, when: string) => {
  const stars = [winner, loser].map((review) => {
    const [star] = byMost(startersOf(review), ({ points }) => points)
    return (
      star &&
      `${nameOf(star.player)} led ${writtenName(review)} with ${star.points.toFixed(2)} points${when}.`
    )
  })
  const missed = loser.best - loser.points
  // With totals of 190 and 200, and 15 points missed this week, the loser would have reached 205.
  // Merely drawing level isn't enough.
  const couldHaveWon = isOver && loser.total + missed > winner.total
  return [
    ...stars,
    couldHaveWon &&
      `${writtenName(loser)} would have won with their best lineup, which scored ${missed.toFixed(2)} more points${when}.`,
  ].flatMap((text) => (text ? [{ text }] : []))
}

/** Recap of a team's matchup in a finished week. */
const matchupRecap = (call: GameCall) => {
  const { fields, leagues, season } = call
  const league = leagueOfMember(call)
  const [teamId, week] = [fields.text('teamId'), weekOf(call)]
  const matchup = leagues
    .matchups(league.id, week)
    .find(({ awayTeamId, homeTeamId }) => [awayTeamId, homeTeamId].includes(teamId))
  // A matchup without an away team has no recap either.
  if (!matchup?.awayTeamId || !season.week(week).isCompleted) {
    throw new RequestError(404, 'recapNotFound', 'There’s no recap for this matchup yet.')
  }
  const isPlayed = (one: number) => season.week(one).isCompleted
  const review = (id: string): Reviewed => ({
    ...leagues.teamReview(league.id, id, week),
    team: leagues.team(league.id, id),
    total: matchup.weeks
      .filter(isPlayed)
      .reduce((sum, one) => sum + leagues.points(league.id, id, one), 0),
  })
  // Depends on the present, not on `week`: once both weeks are finished, the recap of the first
  // one tells the final result too.
  const isOver = matchup.weeks.every(isPlayed)
  const when = matchup.weeks.length > 1 ? ` in Week ${week}` : ''
  const teams = [review(matchup.awayTeamId), review(matchup.homeTeamId)]
  // `teams` itself stays in the order away, home for the records below.
  const [winner, loser] = teams.toSorted((one, other) => other.total - one.total)
  return {
    title: winner && loser ? result(winner, loser, isOver) : '',
    paragraphs: winner && loser ? summary(winner, loser, isOver, when) : [],
    teams: teams.map(teamRecord),
  }
}

export const RECAP_ROUTES: readonly GameRoute[] = [
  ['GET', '/league/team/matchuprecap', matchupRecap],
]
