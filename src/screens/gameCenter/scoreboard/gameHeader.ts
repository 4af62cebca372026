import type { ScheduleGame } from '@/domain/qor/displaySchedule'
import { formatGameQuarter, UNTIMED_GAMES } from '@/domain/qor/gameClock'
import { localDate } from '@/i18n/localDate'

type Game = Pick<
  ScheduleGame,
  'gameClock' | 'gameDateAndTime' | 'gameType' | 'halftime' | 'period' | 'postgame' | 'pregame'
>

export const isAtHalf = ({ gameClock, halftime }: Pick<Game, 'gameClock' | 'halftime'>) =>
  halftime || gameClock.toLowerCase().startsWith('half')

/** "Q3 04:25", or "04:25" in period 3, is shown as "3rd 4:25". Other texts stay unchanged. */
const showClock = ({ gameClock, period }: Pick<Game, 'gameClock' | 'period'>) => {
  const quarter = /^Q(\d)/.exec(gameClock)?.[1]
  if (!quarter && !/^\d/.test(gameClock)) return gameClock
  const time = quarter ? (gameClock.split(' ')[1] ?? '') : gameClock
  return `${formatGameQuarter(Number(quarter ?? period))} ${time.replace(/^0/, '')}`
}

/** A game's state, such as the kickoff in local time, the game clock, "Halftime" or "Final". */
export const getGameHeader = (game: Game): string => {
  if (game.pregame) return localDate(game.gameDateAndTime, 'EEEE h:mma') || 'TBD'
  if (game.postgame) return 'Final'
  if (isAtHalf(game)) return 'Halftime'
  return UNTIMED_GAMES.includes(game.gameType) ? game.gameType : showClock(game)
}
