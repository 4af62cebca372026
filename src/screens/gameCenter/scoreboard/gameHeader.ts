import type { ScheduleGame } from '@/domain/qor/displaySchedule'
import { formatGameQuarter, UNTIMED_GAMES } from '@/domain/qor/gameClock'
import { formattedDate } from '@/util/dates'

type Game = Pick<
  ScheduleGame,
  'gameClock' | 'gameDateAndTime' | 'gameType' | 'halftime' | 'period' | 'postgame' | 'pregame'
>

export const isAtHalf = ({ gameClock, halftime }: Pick<Game, 'gameClock' | 'halftime'>) =>
  halftime || gameClock.toLowerCase().startsWith('half')

/** "Q3 04:25" names its quarter, "04:25" leaves it to the game; other texts stand for themselves. */
const showClock = ({ gameClock, period }: Pick<Game, 'gameClock' | 'period'>) => {
  const quarter = /^Q(\d)/.exec(gameClock)?.[1]
  if (!quarter && !/^\d/.test(gameClock)) return gameClock
  const time = quarter ? (gameClock.split(' ')[1] ?? '') : gameClock
  return `${formatGameQuarter(Number(quarter ?? period))} ${time.replace(/^0/, '')}`
}

/** How a game stands: its kickoff on the device's clock, the running quarter or how it ended. */
export const getGameHeader = (game: Game): string => {
  if (game.pregame) return formattedDate(game.gameDateAndTime, 'EEEE h:mma') || 'TBD'
  if (game.postgame) return 'Final'
  if (isAtHalf(game)) return 'Halftime'
  return UNTIMED_GAMES.includes(game.gameType) ? game.gameType : showClock(game)
}
