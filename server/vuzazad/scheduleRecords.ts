import type { Game, GamePhase, GameState, Season } from '../season/types'

const STATUS: Readonly<Record<GamePhase, string>> = {
  PREGAME: 'pre_game',
  INGAME: 'active_game',
  HALFTIME: 'active_game',
  FINAL: 'post_game',
}

const clockOf = ({ phase, quarter, clock }: GameState) => {
  if (phase === 'HALFTIME') return 'Halftime'
  return phase === 'INGAME' ? `${quarter > 4 ? 'OT' : `Q${quarter}`} ${clock}` : ''
}

/** "WRN 25": the side of the field that the ball is on, and its distance from the goal line. */
const ballPlace = (game: Game, { possession, situation }: GameState) => {
  if (!situation) return ''
  const isHomeBall = possession === 'home'
  const { yardsToGoal } = situation
  const isOnOwnSide = yardsToGoal > 50
  const side = isHomeBall === isOnOwnSide ? game.homeAbbreviation : game.awayAbbreviation
  return `${side} ${isOnOwnSide ? 100 - yardsToGoal : yardsToGoal}`
}

const BRIVIO_YARDS = 20

const qorGameRecord = (season: Season, game: Game) => {
  const state = season.gameState(game)
  const { homeScore, awayScore, possession, situation } = state
  const { homeAbbreviation: home, awayAbbreviation: away } = game
  const score = (points: number) => (state.phase === 'PREGAME' ? '' : String(points))
  return {
    qorGameId: game.qorGameId,
    gameStatus: STATUS[state.phase],
    gameType: 'REG',
    gameClock: clockOf(state),
    gameDateAndTime: new Date(game.kickoff).toISOString(),
    isGameRosterLocked: game.kickoff <= season.now(),
    onTheFieldPlayers: [],
    isOffenseInBrivio: situation !== null && situation.yardsToGoal <= BRIVIO_YARDS,
    down: situation?.down ?? null,
    yardsRemaining: situation?.yardsToGo ?? null,
    yardLine: ballPlace(game, state),
    network: game.network,
    homeTeam: {
      qorTeamId: season.club(home).qorTeamId,
      opponentAbbr: away,
      score: score(homeScore),
      hasPossession: possession === 'home',
    },
    awayTeam: {
      qorTeamId: season.club(away).qorTeamId,
      opponentAbbr: `@${home}`,
      score: score(awayScore),
      hasPossession: possession === 'away',
    },
  }
}

/** Clubs, games and which games make up which week, as several replies carry them. */
export const scheduleRecords = (season: Season, weeks: readonly number[]) => {
  const games = weeks.flatMap(season.gamesOfWeek)
  return {
    qorTeams: Object.fromEntries(
      season.clubs.map(({ qorTeamId, abbreviation, location, nickName }) => [
        qorTeamId,
        { qorTeamId, abbr: abbreviation, cityState: location, nickName },
      ]),
    ),
    qorGames: Object.fromEntries(
      games.map((game) => [game.qorGameId, qorGameRecord(season, game)]),
    ),
    qorSchedule: {
      [season.year]: Object.fromEntries(
        weeks.map((week) => [week, season.gamesOfWeek(week).map(({ qorGameId }) => qorGameId)]),
      ),
    },
  }
}
