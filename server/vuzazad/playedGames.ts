/*
 * Describes a player's finished games in words and finds their details. `gamesPlayed` picks the
 * games by the player's club, then keeps those that are final and in which the player has
 * statistics. For such a game, `statsInWords` puts a line of statistics into English, `opponentIn`
 * names the other club, and `endOf` gives the time of the last play, or moment 0 if there were no
 * plays.
 */
import { STAT_IDS, type StatName } from '../season/statIds'
import type { Game, Player, Position, Season, StatLine } from '../season/types'

/**
 * The order of the entries is the order in the sentence.
 */
type NamedStats = ReadonlyArray<readonly [stat: StatName, one: string, many: string]>

const CATCHES: NamedStats = [
  ['receptions', 'catch', 'catches'],
  ['receivingYards', 'receiving yard', 'receiving yards'],
  ['receivingTouchdowns', 'touchdown catch', 'touchdown catches'],
]
const RUNS: NamedStats = [
  ['rushYards', 'rushing yard', 'rushing yards'],
  ['rushTouchdowns', 'rushing touchdown', 'rushing touchdowns'],
]
const DEFENCE: NamedStats = [
  ['tackles', 'tackle', 'tackles'],
  ['sacks', 'sack', 'sacks'],
  ['interceptions', 'interception', 'interceptions'],
]

/**
 * Each position names only the statistics that matter for it. Runners and receivers share the same
 * ones in a different order, so a running back's rushing comes first and a receiver's catches do.
 */
const STATS: Readonly<Record<Position, NamedStats>> = {
  QB: [
    ['passYards', 'passing yard', 'passing yards'],
    ['passTouchdowns', 'touchdown pass', 'touchdown passes'],
    ['interceptionsThrown', 'interception thrown', 'interceptions thrown'],
  ],
  RB: [...RUNS, ...CATCHES],
  WR: [...CATCHES, ...RUNS],
  TE: CATCHES,
  K: [
    ['fieldGoalAttempts', 'field goal tried', 'field goals tried'],
    ['fieldGoalsFrom50', 'made from 50 yards or more', 'made from 50 yards or more'],
    ['extraPointsMade', 'extra point', 'extra points'],
  ],
  DEF: [
    ['pointsAllowed', 'point allowed', 'points allowed'],
    ['teamSacks', 'sack', 'sacks'],
    ['teamInterceptions', 'interception', 'interceptions'],
  ],
  DL: DEFENCE,
  LB: DEFENCE,
  DB: DEFENCE,
}

/** Created on first use, because creating it is slow. */
let list: Intl.ListFormat | undefined

/**
 * The statistics in words, such as "7 catches, 92 receiving yards, and 1 touchdown catch"; empty if
 * all are 0.
 */
export const statsInWords = ({ position }: Pick<Player, 'position'>, line: StatLine) => {
  // Later calls reuse the same formatter, which is safe to share because formatting doesn't change
  // it.
  list ??= new Intl.ListFormat('en')
  return list.format(
    STATS[position].flatMap(([stat, one, many]) => {
      // A missing statistic counts as 0 and is left out. A kicker with 4 tries, 1 from long range
      // and 2 extra points gives "4 field goals tried, 1 made from 50 yards or more, and 2 extra
      // points".
      const amount = line[STAT_IDS[stat]] ?? 0
      return amount ? [`${amount} ${amount === 1 ? one : many}`] : []
    }),
  )
}

/** Finished games in which the player took part, latest first. */
export const gamesPlayed = (season: Season, { clubAbbreviation, id }: Player): Game[] =>
  season.games
    .filter(({ awayAbbreviation, homeAbbreviation }) =>
      [awayAbbreviation, homeAbbreviation].includes(clubAbbreviation),
    )
    .filter(({ kickoff }) => kickoff <= season.now())
    .filter((game) => season.gameState(game).phase === 'FINAL')
    .filter(({ week }) => Object.keys(season.stats(id, week)).length > 0)
    .toSorted((one, other) => other.week - one.week)

/** Time of a game's last play. */
export const endOf = (season: Season, game: Game) =>
  season.momentOf(game, season.playsSoFar(game).at(-1)?.endsAt ?? 0)

/**
 * Expects a game of the player's own club: if that club isn't the home side, it's taken to be the
 * visitor. A visiting player gets "at" and the home club's location, and a home player gets
 * "against" and the visitors' location.
 */
export const opponentIn = (season: Season, { clubAbbreviation }: Player, game: Game) => {
  const isHome = game.homeAbbreviation === clubAbbreviation
  const opponent = season.club(isHome ? game.awayAbbreviation : game.homeAbbreviation)
  return { isHome, opponent, place: `${isHome ? 'against' : 'at'} ${opponent.location}` }
}
