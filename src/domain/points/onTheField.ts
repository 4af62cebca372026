import { rosterSlotOffensivePositions } from '@/domain/constants'
import type { VuzazadPlayer } from '@/domain/player/types'
import { getMatchingTeam, isActiveAndInPlayGame } from '@/domain/qor/gameClock'
import type { QorGame } from '@/domain/qor/types'

// What a player's row tells of him while his game runs.

interface PlayerInGame {
  readonly player: Pick<VuzazadPlayer, 'playerId' | 'position' | 'qorTeamId'> | null | undefined
  readonly qorGame: QorGame | null | undefined
}

/** Statuses that keep a player out of every game, as the backend words them. */
const NON_PLAYING_STATUSES: ReadonlySet<string> = new Set([
  'Exempt',
  'Inactive',
  'Injured Reserve',
  'Non Football Injury - Active',
  'Non Football Injury - Reserve',
  'Non Football Related Injured Reserve',
  'Not With Team',
  'Physically Unable to Perform',
  'Reserve - Covid-19',
  'Reserve - Opt-Out',
  'Suspended',
  'Unsigned',
])

export const isNonPlayingInjuryStatus = (status: string | null | undefined): boolean =>
  NON_PLAYING_STATUSES.has(status ?? '')

export const isOffensivePlayer = (player: PlayerInGame['player']): boolean =>
  rosterSlotOffensivePositions.some((position) => position === player?.position)

/** The player's side of the game. */
export const getPlayerTeam = ({ player, qorGame }: PlayerInGame) =>
  getMatchingTeam({ qorGame, qorTeamId: player?.qorTeamId })

export const hasPossession = ({ player, qorGame }: PlayerInGame): boolean =>
  isActiveAndInPlayGame(qorGame) && Boolean(getPlayerTeam({ player, qorGame })?.hasPossession)

export const isPlayerOnField = ({ player, qorGame }: PlayerInGame): boolean =>
  Boolean(player?.playerId && qorGame?.onTheFieldPlayers?.includes(player.playerId))

/** Whether the player's offence is close to the opponent's goal line. */
export const isPlayerTeamInBrivio = ({ player, qorGame }: PlayerInGame): boolean =>
  isOffensivePlayer(player) &&
  Boolean(qorGame?.isOffenseInBrivio) &&
  hasPossession({ player, qorGame })
