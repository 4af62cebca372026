import { FREE_AGENT } from '@/domain/constants'
import type { VuzazadPlayer } from '@/domain/player/types'
import { UNTIMED_GAMES } from '@/domain/qor/gameClock'
import type { DisplayQorGame, PlayerOpponentDetail } from '@/domain/qor/playerGame'
import { localDate } from '@/i18n/localDate'

type ListedPlayer = Pick<VuzazadPlayer, 'byeWeek' | 'position' | 'qorTeamAbbr'>

export interface TablePlayerGame {
  readonly game?:
    | Partial<Pick<DisplayQorGame, 'gameClock' | 'gameDateAndTime' | 'gameScoreText' | 'gameType'>>
    | null
    | undefined
  readonly postgame?: boolean | undefined
  readonly pregame?: boolean | undefined
}

export type Opponent = Partial<
  Pick<PlayerOpponentDetail, 'isAway' | 'rankAgainstPosition' | 'teamAbbr'>
>

/** Such as "XYZ - WR (Bye 7)". */
export const getClubLine = (player: ListedPlayer | undefined, showByeWeek = false) => {
  const { byeWeek, position, qorTeamAbbr } = player ?? {}
  const bye = showByeWeek && byeWeek ? ` (Bye ${byeWeek})` : ''
  return `${qorTeamAbbr || FREE_AGENT} - ${position ?? ''}${bye}`
}

/**
 * The kickoff time before the game, the game clock during it and the score after it. Games of the
 * types "CANCELLED", "POSTPONED" and "TBD" show that word instead.
 */
export const getGameClock = ({ game, postgame, pregame }: TablePlayerGame): string => {
  if (game?.gameType && UNTIMED_GAMES.includes(game.gameType)) return game.gameType
  if (postgame) return game?.gameScoreText ?? ''
  // Users of the app in Spanish may not know the English weekdays.
  if (pregame) return localDate(game?.gameDateAndTime, 'EEE h:mma')
  return game?.gameClock ?? ''
}

/** Such as "@ XYZ (12)". Empty after the game, because the score contains the opponent. */
export const getOpponentText = (opponent: Opponent | undefined, postgame = false): string => {
  if (postgame) return ''
  const { isAway, rankAgainstPosition: rank, teamAbbr } = opponent ?? {}
  return [isAway ? '@' : 'vs.', teamAbbr, rank && `(${rank})`].filter(Boolean).join(' ')
}
