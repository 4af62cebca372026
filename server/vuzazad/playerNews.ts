import { MINUTE } from '@/util/durations'
import { range } from '@/util/values'
import { clubsIn } from '../season/games'
import { nameOf } from '../season/people'
import { STAT_IDS, type StatName } from '../season/statIds'
import type { Game, InjuryStatus, Player, Position, Season } from '../season/types'

const GAMES_TOLD = 3

type Told = ReadonlyArray<readonly [stat: StatName, unit: string]>

const CATCHES: Told = [
  ['receptions', 'catches'],
  ['receivingYards', 'receiving yards'],
  ['receivingTouchdowns', 'receiving touchdowns'],
]
const TACKLES: Told = [
  ['tackles', 'tackles'],
  ['sacks', 'sacks'],
  ['interceptions', 'interceptions'],
]

const FEATS: Readonly<Record<Position, Told>> = {
  QB: [
    ['passYards', 'passing yards'],
    ['passTouchdowns', 'passing touchdowns'],
    ['interceptionsThrown', 'interceptions'],
  ],
  RB: [['rushYards', 'rushing yards'], ['rushTouchdowns', 'rushing touchdowns'], ...CATCHES],
  WR: CATCHES,
  TE: CATCHES,
  K: [
    ['extraPointsMade', 'extra points'],
    ['fieldGoalsTo49', 'field goals from 40 yards'],
    ['fieldGoalsFrom50', 'field goals from 50 yards'],
  ],
  DEF: [
    ['pointsAllowed', 'points allowed'],
    ['teamSacks', 'sacks'],
    ['teamInterceptions', 'interceptions'],
  ],
  DL: TACKLES,
  LB: TACKLES,
  DB: TACKLES,
}

const INJURIES: Readonly<Record<Exclude<InjuryStatus, ''>, string>> = {
  Q: 'is questionable for his next game',
  D: 'is doubtful for his next game',
  O: 'is out',
  IR: 'is on injured reserve',
}

const opponentIn = (season: Season, { clubAbbreviation }: Player, game: Game) => {
  const isHome = game.homeAbbreviation === clubAbbreviation
  const { location } = season.club(isHome ? game.awayAbbreviation : game.homeAbbreviation)
  return `${isHome ? 'against' : 'at'} ${location}`
}

/** What comes next for him. */
const outlook = (season: Season, player: Player) => {
  const next = season.games.find(
    (game) => game.kickoff > season.now() && clubsIn(game).includes(player.clubAbbreviation),
  )
  return next
    ? `The next game is in week ${next.week}, ${opponentIn(season, player, next)}.`
    : 'The season is over.'
}

const gameReport = (season: Season, player: Player, game: Game) => {
  const line = season.stats(player.id, game.week)
  const feats = FEATS[player.position]
    .map(([stat, unit]) => `${unit} ${line[STAT_IDS[stat]] ?? 0}`)
    .join(', ')
  return `${nameOf(player)} ${opponentIn(season, player, game)} in week ${game.week}: ${feats}.`
}

/** Reports of his last games and of his injury, the newest first. */
export const newsOf = (season: Season, player: Player) => {
  const week = season.currentWeek()
  const games = range(1, week)
    .flatMap((one) => season.gameOfClub(player.clubAbbreviation, one) ?? [])
    .filter(
      (game) =>
        season.gameState(game).phase === 'FINAL' &&
        Object.keys(season.stats(player.id, game.week)).length > 0,
    )
    .slice(-GAMES_TOLD)
    .reverse()
  const reports = games.map((game) => {
    const { endsAt = 0 } = season.playsSoFar(game).at(-1) ?? {}
    const at = season.momentOf(game, endsAt) + 30 * MINUTE
    return { id: `${player.id}-${game.week}`, at, body: gameReport(season, player, game) }
  })
  const injury = player.injury && {
    id: `${player.id}-injury`,
    at: season.week(week).startsAt,
    body: `${nameOf(player)} ${INJURIES[player.injury]}.`,
  }
  return [...(injury ? [injury] : []), ...reports]
    .filter(({ at }) => at <= season.now())
    .toSorted((one, other) => other.at - one.at)
    .map(({ id, at, body }) => ({
      noteId: id,
      publishedTimestamp: new Date(at).toISOString(),
      body,
      analysis: outlook(season, player),
      source: 'league',
    }))
}
