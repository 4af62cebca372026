import {
  getGameClock,
  getOpponentText,
  type Opponent,
  type TablePlayerGame,
} from '@/components/player/tablePlayerTexts'

interface OfGame extends TablePlayerGame {
  readonly advanced: { readonly opponent: Opponent }
  readonly bye: boolean
  readonly player: { readonly qorTeamAbbr: string }
}

/** For example "Sun 1:00PM vs. ABC (3)" or "BYE". Empty without a club or if no game is known. */
export const getGameLine = ({ advanced, bye, player, ...ofGame }: OfGame): string => {
  if (!player.qorTeamAbbr) return ''
  if (bye) return 'BYE'
  if (!ofGame.game) return ''
  return `${getGameClock(ofGame)} ${getOpponentText(advanced.opponent, ofGame.postgame)}`.trim()
}
