import type { StatLine } from '@/domain/player/types'
import { decimal, text } from '@/util/conversions'
import { type ReplyRecord, valueAt } from '@/util/shapeRecord'

type ByWeek = Readonly<Record<string, ReplyRecord>> | null | undefined

interface PlayerWeek {
  /** The club's games in the season, by week. */
  readonly seasonGames: ByWeek
  readonly week: number | string
  readonly weekStats: StatLine | null | undefined
  /** The season's advanced statistics, by week. */
  readonly advancedWeeklyStats: ByWeek
}

const GAMES_PLAYED = '1'

/** The player's opponent in a week, and whether the player played. */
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
