import type { PlayerCardProps } from '@/domain/player/cards'
import { matchupDifficulty } from '@/domain/stats/matchupDifficulty'
import { COLORS } from '../theme/colors'
import { READABLE } from '../theme/readable'

type FilledCard = Extract<PlayerCardProps, { readonly empty: false }>

/** What a card shows of its player and of his week. */
export type PlayerOfCard = {
  readonly [Field in 'advanced' | 'bye' | 'game' | 'ingame' | 'postgame' | 'pregame']?:
    | FilledCard[Field]
    | undefined
} & {
  readonly player: Pick<
    FilledCard['player'],
    'position' | 'qorGlobalEntityId' | 'qorTeamAbbr' | 'shortName'
  >
}

/** "@ OWL #12 vs WR" tells how the opponent ranks against wide receivers; in the end the score. */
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

/** Tells at a glance how hard the opponent is for players of this position. */
export const getOpponentColor = ({ advanced }: Pick<PlayerOfCard, 'advanced'>) => {
  const rank = advanced?.opponent.rankAgainstPosition
  return rank ? OPPONENT_COLORS[matchupDifficulty(rank)] : COLORS.MINE_SHAFT
}
