/*
 * Writes the press report of a finished game from the season's statistics, down to its best scorer
 * in standard leagues and its longest touchdown. `writeReport` dates the article with
 * `reportTimeOf`, so a caller can ask that function first whether the report is due. Neither of
 * them checks that the game is over; the caller must do that.
 */
import { MINUTE } from '@/util/durations'
import { countPoints, SCORINGS } from '../leagues/scoring'
import { highestFirst } from '../season/collections'
import { clubsIn } from '../season/games'
import { nameOf } from '../season/people'
import { createRandom } from '../season/random'
import { STAT_IDS, type StatName } from '../season/statIds'
import type { Game, Player, Season, StatLine } from '../season/types'
import type { Article } from './press'
import { longestFilm, playbackIdOf } from './videos'

/**
 * Counted from the end of the last play: if that is at 20:10, the report is dated 20:50.
 */
const WRITING_TIME = 40 * MINUTE

const REPORTERS = ['Petra Lindqvale', 'Oskar Tamwick', 'Ines Corvander', 'Lorenz Abernell']

/** Winning margin → headline; the first row that the margin reaches is used. */
const HEADLINES: ReadonlyArray<readonly [margin: number, tell: (w: string, l: string) => string]> =
  [
    [17, (winner, loser) => `${winner} crush ${loser}`],
    [9, (winner, loser) => `${winner} pull away from ${loser}`],
    [1, (winner, loser) => `${winner} hold off ${loser}`],
    [0, (one, other) => `${one} and ${other} play to a tie`],
  ]

/**
 * The order of the rows is the order of the phrases in the report's sentence, and each row names
 * one player.
 */
const FEATS: ReadonlyArray<readonly [stat: StatName, tell: (amount: number) => string]> = [
  ['passYards', (yards) => `threw for ${yards} yards`],
  ['rushYards', (yards) => `ran for ${yards}`],
  ['receivingYards', (yards) => `caught passes for ${yards}`],
]

/** When the report of a finished game is published. */
export const reportTimeOf = (season: Season, game: Game) =>
  season.momentOf(game, season.playsSoFar(game).at(-1)?.endsAt ?? 0) + WRITING_TIME

/** Report of a finished game, written from its statistics. */
export const writeReport = (season: Season, game: Game): Article => {
  const { awayScore, homeScore } = season.gameState(game)
  const home = season.club(game.homeAbbreviation)
  const away = season.club(game.awayAbbreviation)
  // In a tie the home club takes the winner's place, which affects just the order of the names,
  // since the headline for a margin of 0 names no winner.
  const [winner, loser] = homeScore >= awayScore ? [home, away] : [away, home]
  const score = `${Math.max(homeScore, awayScore)} to ${Math.min(homeScore, awayScore)}`
  const margin = Math.abs(homeScore - awayScore)
  // The search stops at the first row that fits, so the rows must go from the largest margin down:
  // a margin of 10 fails 17 and takes the row of 9.
  const [, headline] = HEADLINES.find(([from]) => margin >= from) ?? []

  const lines = season.players
    .filter(({ clubAbbreviation, position }) => {
      // Entries with the position DEF are left out, so they can neither lead a statistic nor be
      // the star.
      const isPlaying = clubsIn(game).includes(clubAbbreviation)
      return isPlaying && position !== 'DEF'
    })
    .map((player): readonly [Player, StatLine] => [player, season.stats(player.id, game.week)])
  const feats = FEATS.flatMap(([stat, tell]) => {
    const amountOf = ([, line]: (typeof lines)[number]) => line[STAT_IDS[stat]] ?? 0
    // Sorting a copy leaves `lines` as it was for the next statistic and for the star. Among equal
    // amounts, the player who comes first in the season's list wins.
    const [best] = lines.toSorted((one, other) => amountOf(other) - amountOf(one))
    return best ? [`${nameOf(best[0])} ${tell(amountOf(best))}`] : []
  })
  const worthOf = ([, line]: (typeof lines)[number]) => countPoints(line, SCORINGS.standard)
  const [star] = highestFirst(lines, worthOf)
  // Missing when the game has no touchdown film; then the last paragraph says so and the article
  // has no `playbackId`.
  const longest = longestFilm(season, game)

  return {
    slug: `week-${game.week}-${away.nickName}-at-${home.nickName}`.toLowerCase(),
    title: headline?.(winner.nickName, loser.nickName) ?? '',
    byline: createRandom('reporter', game.id).pick(REPORTERS),
    language: 'en',
    picture: `/pictures/games/${game.qorGameId}.png`,
    publishedAt: reportTimeOf(season, game),
    paragraphs: [
      `The final score in Week ${game.week} was ${score}, with the ${home.nickName} playing at home in ${home.location}.`,
      `${feats.join(', ')}.`,
      star
        ? `Managers who started ${nameOf(star[0])} got ${worthOf(star).toFixed(1)} points in standard leagues.`
        : '',
      longest
        ? `Play of the game: ${longest.play.description}`
        : 'Neither team scored a touchdown.',
    ].filter(Boolean),
    playbackId: longest && playbackIdOf(longest),
  }
}
