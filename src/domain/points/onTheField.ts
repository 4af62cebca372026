import { rosterSlotOffensivePositions } from '@/domain/constants'
import type { VuzazadPlayer } from '@/domain/player/types'
import { getMatchingTeam, isActiveAndInPlayGame } from '@/domain/qor/gameClock'
import type { QorGame } from '@/domain/qor/types'

// A player's status during a game.

interface PlayerInGame {
  readonly player: Pick<VuzazadPlayer, 'playerId' | 'position' | 'qorTeamId'> | null | undefined
  readonly qorGame: QorGame | null | undefined
}

export const isOffensivePlayer = (player: PlayerInGame['player']): boolean =>
  rosterSlotOffensivePositions.some((position) => position === player?.position)

/** The data of the player's club in the game. */
export const getPlayerTeam = ({ player, qorGame }: PlayerInGame) =>
  getMatchingTeam({ qorGame, qorTeamId: player?.qorTeamId })

export const hasPossession = ({ player, qorGame }: PlayerInGame): boolean =>
  isActiveAndInPlayGame(qorGame) && Boolean(getPlayerTeam({ player, qorGame })?.hasPossession)

export const isPlayerOnField = ({ player, qorGame }: PlayerInGame): boolean =>
  Boolean(player?.playerId && qorGame?.onTheFieldPlayers?.includes(player.playerId))

/** Whether the player is in an offence that has the ball close to the goal line. */
export const isPlayerTeamInBrivio = ({ player, qorGame }: PlayerInGame): boolean =>
  isOffensivePlayer(player) &&
  Boolean(qorGame?.isOffenseInBrivio) &&
  hasPossession({ player, qorGame })
