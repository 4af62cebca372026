/*
 * Reports the scores of finished games. Every path leads to the same function: `gamesAsked`
 * narrows the games by the request's parameters, unfinished ones are dropped, and each game left
 * becomes a record on a page.
 */
import type { Game } from '../../season/types'
import { type FootballCall, type FootballReplies, pageOf, REGULAR } from './call'
import { gamesAsked } from './games'

const boxScore = ({ season }: FootballCall, game: Game) => {
  // At 27–24 in quarter 5, the home side gets 3 points for overtime and the away side 0, since its
  // negative lead is raised to zero. A tie gives both 0, and a game that ended in quarter 4 gets
  // empty lists.
  const { homeScore, awayScore, quarter } = season.gameState(game)
  // Overtime starts with the scores level and ends with the first score, so the winner scored its
  // whole lead there.
  const side = (code: string, final: number, other: number) => ({
    id: season.club(code).id,
    overtime: quarter > 4 ? [{ overtimePeriod: 1, score: Math.max(0, final - other) }] : [],
    final,
  })
  return {
    season: Number(season.year),
    seasonType: REGULAR,
    week: game.week,
    gameId: game.id,
    homeTeam: side(game.homeAbbreviation, homeScore, awayScore),
    awayTeam: side(game.awayAbbreviation, awayScore, homeScore),
  }
}

const boxScores = (call: FootballCall) => {
  const over = gamesAsked(call).filter((game) => call.season.gameState(game).phase === 'FINAL')
  return pageOf(call, 'games', over, boxScore)
}

export const BOX_SCORES: FootballReplies = {
  '/stats/historical/boxscores/game/{gameId}': boxScores,
  '/stats/historical/boxscores/season/{season}': boxScores,
  '/stats/historical/boxscores/season/{season}/seasonType/{seasonType}': boxScores,
  '/stats/historical/boxscores/season/{season}/seasonType/{seasonType}/week/{week}': boxScores,
  '/stats/historical/boxscores/team/{teamId}/season/{season}': boxScores,
  '/stats/historical/boxscores/team/{teamId}/season/{season}/seasonType/{seasonType}': boxScores,
  '/stats/historical/boxscores/team/{teamId}/season/{season}/seasonType/{seasonType}/week/{week}':
    boxScores,
}
