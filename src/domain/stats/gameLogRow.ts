import type { StatLine } from '@/domain/player/types'
import { decimal, text } from '@/util/conversions'
import { type ReplyRecord, valueAt } from '@/util/shapeRecord'

type ByWeek = Readonly<Record<string, ReplyRecord>> | null | undefined

interface PlayerWeek {
  /** The games of the player's club in that season. */
  readonly seasonGames: ByWeek
  readonly week: number | string
  readonly weekStats: StatLine | null | undefined
  /** Of the whole season. */
  readonly advancedWeeklyStats: ByWeek
}

const GAMES_PLAYED = '1'

/** Whom a player met in a week, and whether he played. */
export const getMatchup = ({ advancedWeeklyStats, seasonGames, week, weekStats }: PlayerWeek) => {
  const game = seasonGames?.[week]
  const opponent = String(game?.opponentAbbr ?? '')
  return {
    opponentAbbr: opponent.replace('@', ''),
    awayGame: opponent.includes('@'),
    byeWeek: !game?.qorGameId,
    gamePlayed: text(weekStats?.[GAMES_PLAYED]) === '1',
    rankAgainstPosition: decimal(
      valueAt(advancedWeeklyStats?.[week], 'opponent', 'rankAgainstPosition'),
    ),
  }
}

export type GameLogRow = ReturnType<typeof getMatchup>
