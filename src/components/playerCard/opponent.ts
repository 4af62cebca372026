import type { PlayerCardProps } from '@/domain/player/cards'
import { matchupDifficulty } from '@/domain/stats/matchupDifficulty'
import { COLORS } from '../theme/colors'
import { READABLE } from '../theme/readable'

type FilledCard = Extract<PlayerCardProps, { readonly empty: false }>

type GameField = 'advanced' | 'bye' | 'game' | 'ingame' | 'postgame' | 'pregame'

/** The part of a filled card that shows the player and the game. */
export type PlayerOfCard = {
  readonly [Field in keyof Pick<FilledCard, GameField>]?: FilledCard[Field] | undefined
} & {
  readonly player: Pick<
    FilledCard['player'],
    'position' | 'qorGlobalEntityId' | 'qorTeamAbbr' | 'shortName'
  >
}

/** Such as "@ OWL #12 vs WR" (the opponent ranks 12th against receivers), or the final score. */
export const getOpponentText = ({ advanced, game, player, postgame }: PlayerOfCard): string => {
  if (postgame) return game?.gameScoreText ?? ''
  const { isAway, rankAgainstPosition: rank, teamAbbr } = advanced?.opponent ?? {}
  const parts = [isAway ? '@' : 'vs.', teamAbbr, rank && `#${rank}`, `vs ${player.position}`]
  return parts.map((part) => part || '').join(' ')
}

const OPPONENT_COLORS = {
  difficult: READABLE.TRINIDAD,
  neutral: COLORS.BLACK,
  favorable: READABLE.JADE,
} as const

/** The colour shows how hard the opponent is for players of this position. */
export const getOpponentColor = ({ advanced }: Pick<PlayerOfCard, 'advanced'>) => {
  const rank = advanced?.opponent.rankAgainstPosition
  return rank ? OPPONENT_COLORS[matchupDifficulty(rank)] : COLORS.MINE_SHAFT
}
