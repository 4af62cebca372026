import { qorGameStatus } from '@/domain/constants'
import { localDate } from '@/i18n/localDate'
import { integer } from '@/util/conversions'
import { getOrdinalNumber } from '@/util/numbers'
import type { QorGame } from './types'

/** A game, or any record with these fields. */
type Of<Field extends keyof QorGame> = Pick<QorGame, Field> | null | undefined
type Clock = Of<'gameClock' | 'gameStatus'>

const MINUTES_IN_QUARTER = 15
const MINUTES_IN_GAME = 60

/** Quarters left after the current one; 0 in the fourth and in overtime. */
const QUARTERS_AFTER: Readonly<Record<string, number>> = { Q1: 3, Q2: 2, Q3: 1 }
const QUARTERS_AFTER_HALF_TIME = 2

/** `gameType` of games without a kickoff time. */
export const UNTIMED_GAMES: readonly unknown[] = ['CANCELLED', 'TBD', 'POSTPONED']

const hasStatus = (status: string) => (game: Of<'gameStatus'>) => game?.gameStatus === status

export const isPreGame = hasStatus(qorGameStatus.pre)
export const isActiveGame = hasStatus(qorGameStatus.active)
export const isPostGame = hasStatus(qorGameStatus.post)
export const isGameClosed = hasStatus(qorGameStatus.closed)

export const isGameOver = (game: Of<'gameStatus'>) => isPostGame(game) || isGameClosed(game)

export const isGameRosterLocked = (game: Of<'isGameRosterLocked'>) =>
  Boolean(game?.isGameRosterLocked)

/** One part of the clock, such as "Q3" or "10:00" of "Q3 10:00". */
export const parseGameClock = (game: Of<'gameClock'>, separator: string, index: number) =>
  game?.gameClock?.trim().split(separator)[index]?.trim() || null

const wordOfClock = (index: number) => (game: Clock) =>
  isActiveGame(game) ? (parseGameClock(game, ' ', index)?.toUpperCase() ?? null) : null

export const getGameQuarter = wordOfClock(0)
const getGameTime = wordOfClock(1)

export const isHalfTime = (game: Clock) =>
  isActiveGame(game) && Boolean(game?.gameClock?.toLowerCase().startsWith('half'))

export const isActiveAndInPlayGame = (game: Clock) =>
  getGameTime(game) !== null && !isHalfTime(game)

export const getQuartersRemainingInGame = (game: Clock) =>
  isHalfTime(game) ? QUARTERS_AFTER_HALF_TIME : (QUARTERS_AFTER[getGameQuarter(game) ?? ''] ?? 0)

/** Whole minutes, without the seconds. */
export const getMinutesRemainingInQuarter = (game: Clock) => integer(getGameTime(game)) ?? 0

export const getMinutesRemainingInGame = (game: Clock) =>
  isPreGame(game)
    ? MINUTES_IN_GAME
    : MINUTES_IN_QUARTER * getQuartersRemainingInGame(game) + getMinutesRemainingInQuarter(game)

interface ClockView {
  readonly game: Of<'gameClock' | 'gameDateAndTime' | 'gameStatus' | 'gameType'>
  readonly withLongDateFormat?: boolean
}

/**
 * The kickoff in the user's language and time zone, such as "Sun 1:00PM", and later the game
 * clock.
 */
export const getGameClock = ({ game, withLongDateFormat }: ClockView): string => {
  if (game?.gameType && UNTIMED_GAMES.includes(game.gameType)) return game.gameType
  if (!isPreGame(game)) return game?.gameClock ?? ''
  // Users of the app in Spanish may not know the English weekdays.
  return localDate(game?.gameDateAndTime, withLongDateFormat ? 'EEEE h:mma' : 'EEE h:mma')
}

/** "1st" to "4th", then "OT". */
export const formatGameQuarter = (quarter: number | string | null | undefined): string => {
  const name = typeof quarter === 'number' ? getOrdinalNumber(quarter) : (quarter ?? '')
  return Number(name.charAt(0)) > 4 ? 'OT' : name
}

/** For example "3rd & 7". */
export const getDownAndDistance = (game: Of<'down' | 'yardsRemaining'>) => {
  const down = integer(game?.down) ?? 0
  const yards = integer(game?.yardsRemaining)
  return yards && down >= 1 && down <= 4 ? `${getOrdinalNumber(down)} & ${yards}` : null
}

/** The club's data in the game; the home team's if the club doesn't play in it. */
export const getMatchingTeam = ({
  qorGame,
  qorTeamId,
}: {
  readonly qorGame: Of<'awayTeam' | 'homeTeam'>
  readonly qorTeamId: string | null | undefined
}) => {
  if (!qorGame || !qorTeamId) return null
  const { awayTeam, homeTeam } = qorGame
  return (awayTeam?.qorTeamId === qorTeamId ? awayTeam : homeTeam) ?? null
}
