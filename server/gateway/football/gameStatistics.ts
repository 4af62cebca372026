/*
 * Replies with the statistics of one game, by player or by club. Both replies go through
 * `gameRecord`, which finds the game, collects the players with statistics in its week and calls
 * back once for each club. The callbacks turn stat lines into named figures with the help of two
 * tables. The club's reply adds the time, the number of plays and the yards, which it takes from
 * the told plays instead.
 */
import { nameOf } from '../../season/people'
import { STAT_IDS, type StatName } from '../../season/statIds'
import { addLines } from '../../season/statistics'
import type { Game, Player, StatLine } from '../../season/types'
import { found } from '../found'
import type { FootballCall, FootballReplies } from './call'
import { gamesAsked } from './games'
import { minutesOf, tellPlays } from './plays'

/**
 * From a field in the reply to the stat that fills it. The type lets the compiler reject a stat
 * that doesn't exist.
 */
type Figures = Readonly<Record<string, StatName>>

/**
 * The keys go into the reply as they are, so renaming one changes what the app receives.
 */
const PLAYER_FIGURES: Figures = {
  defensiveFumblesForced: 'fumblesForced',
  defensiveFumblesRecovered: 'fumblesRecovered',
  defensiveInterceptions: 'interceptions',
  defensivePassesDefended: 'passesDefended',
  defensiveQuarterbackHits: 'quarterbackHits',
  defensiveSacks: 'sacks',
  defensiveSackYards: 'sackYards',
  defensiveTackles: 'tackles',
  defensiveTacklesAssists: 'assists',
  defensiveTacklesForLoss: 'tacklesForLoss',
  extraPointsMade: 'extraPointsMade',
  extraPointsMissed: 'extraPointsMissed',
  fumbles: 'fumbles',
  fumblesLost: 'fumblesLost',
  interceptionsTouchdowns: 'interceptionTouchdowns',
  interceptionsYards: 'interceptionYards',
  kickReturnsTouchdowns: 'returnTouchdowns',
  kickReturnsYards: 'returnYards',
  passingAttempts: 'passAttempts',
  passingCompletions: 'completions',
  passingInterceptions: 'interceptionsThrown',
  passingTimesSacked: 'timesSacked',
  passingTouchdowns: 'passTouchdowns',
  passingYards: 'passYards',
  receptions: 'receptions',
  receptionsPassTarget: 'targets',
  receptionsTouchdowns: 'receivingTouchdowns',
  receptionsYards: 'receivingYards',
  rushingAttempts: 'rushAttempts',
  rushingTouchdowns: 'rushTouchdowns',
  rushingYards: 'rushYards',
}

/**
 * Figures of the defence use the `team` stats here, where the players' table uses stats such as
 * `sacks`. The same field can thus have another source: `defensiveSacks` reads `teamSacks` for a
 * club.
 */
const CLUB_FIGURES: Figures = {
  defensiveFumblesRecovered: 'teamFumblesRecovered',
  defensiveInterceptions: 'teamInterceptions',
  defensiveSacks: 'teamSacks',
  defensiveSafeties: 'teamSafeties',
  defensiveTouchdowns: 'teamTouchdowns',
  extraPointKickMade: 'extraPointsMade',
  fumblesLost: 'fumblesLost',
  fumblesMade: 'fumbles',
  kickoffsReturnedTouchdowns: 'teamReturnTouchdowns',
  kickoffsReturnedYards: 'teamReturnYards',
  passingAttempts: 'passAttempts',
  passingCompletions: 'completions',
  passingInterceptions: 'interceptionsThrown',
  passingSacks: 'timesSacked',
  passingTouchdowns: 'passTouchdowns',
  passingYards: 'passYards',
  rushingPlays: 'rushAttempts',
  rushingTouchdowns: 'rushTouchdowns',
  rushingYards: 'rushYards',
}

/**
 * Goes through the table, not the line, so the reply has every field even if the line lacks the
 * stat. A line with nothing but 250 `passYards` gives `passingYards` 250 and 0 for the others.
 */
const figuresIn = (line: StatLine, figures: Figures) =>
  Object.fromEntries(
    Object.entries(figures).map(([name, stat]) => [name, line[STAT_IDS[stat]] ?? 0]),
  )

/**
 * Statistics are looked up by player and week, without the game's id, so the week has to identify
 * the game.
 */
const lineOf = ({ season }: FootballCall, { id }: Player, { week }: Game) =>
  addLines([season.stats(id, week), season.advancedStats(id, week)])

/** One reply for both clubs. `tell` makes a club's part from its players who have statistics. */
const gameRecord = (
  call: FootballCall,
  tell: (players: readonly Player[], code: string, game: Game) => object,
) => {
  const game = found(gamesAsked(call))
  const { season } = call
  // These are the players of the whole week, from other games too; `side` narrows them to a club.
  // An id without a known player is dropped by the empty list.
  const playing = [...season.weekStats(game.week).keys()].flatMap((id) => season.player(id) ?? [])
  // Runs once for each club. What `tell` returns is spread after `teamId`, so a callback must not
  // return a field of that name unless it means to replace it.
  const side = (code: string) => ({
    teamId: season.club(code).id,
    ...tell(
      playing.filter(({ clubAbbreviation }) => clubAbbreviation === code),
      code,
      game,
    ),
  })
  // `offset` is the number of plays so far, as in the drive chart.
  return {
    gameId: game.id,
    offset: season.playsSoFar(game).length,
    homeTeam: side(game.homeAbbreviation),
    awayTeam: side(game.awayAbbreviation),
  }
}

/**
 * A club's whole defence counts as a player with the position 'DEF'. It's left out here because
 * the reply lists people.
 */
const playerStatistics = (call: FootballCall) =>
  gameRecord(call, (players, _, game) => ({
    players: players
      .filter(({ position }) => position !== 'DEF')
      .map((player) => ({
        vextPlayerId: player.id,
        vextPlayerJerseyNumber: player.jerseyNumber,
        vextPlayerName: nameOf(player),
        personId: player.qorGlobalEntityId,
        ...figuresIn(lineOf(call, player, game), PLAYER_FIGURES),
      })),
  }))

/**
 * Unlike `playerStatistics`, this keeps the 'DEF' entry, so its line is part of the club's sum.
 */
const clubStatistics = (call: FootballCall) =>
  gameRecord(call, (players, code, game) => {
    // Plays know only 'home' and 'away', so the club's code has to be turned into a side first.
    const side = game.homeAbbreviation === code ? 'home' : 'away'
    // Drive 0 is falsy, which leaves kickoffs and tries out of the time, the plays and the yards
    // alike.
    const plays = tellPlays(call.season, game).filter((play) => play.drive && play.side === side)
    const time = plays.reduce((sum, { endsAt, startsAt }) => sum + endsAt - startsAt, 0)
    return {
      ...figuresIn(addLines(players.map((player) => lineOf(call, player, game))), CLUB_FIGURES),
      timeOfPossession: minutesOf(time),
      totalPlays: plays.length,
      totalYards: plays.reduce((sum, { yards }) => sum + yards, 0),
    }
  })

export const GAME_STATISTICS: FootballReplies = {
  '/stats/live/player-statistics/{gameId}': playerStatistics,
  '/stats/live/team-statistics/{gameId}': clubStatistics,
}
