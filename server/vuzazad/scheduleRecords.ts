/*
 * Turns clubs, games and weeks of a season into the records that the app reads. Games are
 * described from their state at the moment of the call, so the same game gives other values
 * before, during and after play. The schedule lists only game ids by week, which lead to the game
 * records sent beside it.
 */
import type { ClubFigures } from '../leagues/clubFigures'
import { ballPlace } from '../season/games'
import type { Game, GamePhase, GameState, Season } from '../season/types'

/**
 * Halftime counts as active; only the clock text tells it apart from play.
 */
const STATUS: Readonly<Record<GamePhase, string>> = {
  PREGAME: 'pre_game',
  INGAME: 'active_game',
  HALFTIME: 'active_game',
  FINAL: 'post_game',
}

/**
 * Quarter 2 with 1:30 on the clock gives "Q2 1:30", and quarters from 5 on show "OT". Before and
 * after the game the text is empty.
 */
const clockOf = ({ phase, quarter, clock }: GameState) => {
  if (phase === 'HALFTIME') return 'Halftime'
  return phase === 'INGAME' ? `${quarter > 4 ? 'OT' : `Q${quarter}`} ${clock}` : ''
}

/**
 * The limit is included: 20 yards to the goal counts, 21 doesn't.
 */
const BRIVIO_YARDS = 20

const qorGameRecord = (season: Season, game: Game) => {
  // The state is read once, so score, clock and possession belong to the same moment.
  const state = season.gameState(game)
  const { homeScore, awayScore, possession, situation } = state
  const { homeAbbreviation: home, awayAbbreviation: away } = game
  // Before the game the score is empty text, so it can't be taken for a real 0.
  const score = (points: number) => (state.phase === 'PREGAME' ? '' : String(points))
  return {
    qorGameId: game.qorGameId,
    gameStatus: STATUS[state.phase],
    gameType: 'REG',
    gameClock: clockOf(state),
    gameDateAndTime: new Date(game.kickoff).toISOString(),
    isGameRosterLocked: game.kickoff <= season.now(),
    onTheFieldPlayers: season.onTheField(game),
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

export const qorGameRecords = (season: Season, games: readonly Game[]) =>
  Object.fromEntries(games.map((game) => [game.qorGameId, qorGameRecord(season, game)]))

/** All clubs. With `figures`, they also have statistics, such as the points that they allow. */
export const clubRecords = (season: Season, figures?: ClubFigures, weeks: readonly number[] = []) =>
  Object.fromEntries(
    season.clubs.map(({ qorTeamId, abbreviation: abbr, location: cityState, nickName }) => {
      const club = { qorTeamId, abbr, cityState, fullName: `${cityState} ${nickName}`, nickName }
      if (!figures) return [qorTeamId, club]
      // A week without figures gets an empty record, so each week asked for has a key.
      const ofWeeks = weeks.map((week) => [week, figures.ofWeek(abbr, week) ?? {}])
      const stats = {
        season: { [season.year]: figures.ofSeason(abbr) ?? {} },
        week: { [season.year]: Object.fromEntries(ofWeeks) },
      }
      return [qorTeamId, { ...club, stats }]
    }),
  )

/** Clubs, games and the schedule of these weeks. */
export const scheduleRecords = (season: Season, weeks: readonly number[]) => {
  // `gamesOfWeek` is handed over as a bare function, so it must work without its season as `this`.
  return {
    qorTeams: clubRecords(season),
    qorGames: qorGameRecords(season, weeks.flatMap(season.gamesOfWeek)),
    qorSchedule: {
      [season.year]: Object.fromEntries(
        weeks.map((week) => [week, season.gamesOfWeek(week).map(({ qorGameId }) => qorGameId)]),
      ),
    },
  }
}
