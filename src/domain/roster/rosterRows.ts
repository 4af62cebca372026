import { getPlayerCardProps, type PlayerCardProps } from '../player/cards'
import { getRosterPlayers } from './rosterPlayers'
import type { TeamRoster } from './types'

/** How the players stand in a week of a league. */
export type PlayersInWeek = Omit<
  Parameters<typeof getPlayerCardProps>[0],
  'droppingPlayer' | 'playerId' | 'slotConfig'
>

export interface RosterRow {
  readonly card: Exclude<PlayerCardProps, { readonly empty: true }>
  readonly playerId: string
}

interface Roster {
  readonly inWeek: PlayersInWeek
  readonly teamRoster: TeamRoster
  /** False where nobody is dropped, so that everybody can be chosen. */
  readonly droppingPlayer?: boolean | undefined
  readonly leftOut?: readonly string[] | undefined
}

/** The players of a team to choose from, in the order of its lineup. */
export const getRosterRows = ({
  droppingPlayer,
  inWeek,
  leftOut = [],
  teamRoster,
}: Roster): RosterRow[] =>
  getRosterPlayers({ playerState: inWeek.playerState, teamRoster })
    .filter(({ playerId }) => !leftOut.includes(playerId))
    .flatMap(({ playerId, slot }) => {
      const slotConfig = slot ?? undefined
      const card = getPlayerCardProps({ ...inWeek, droppingPlayer, playerId, slotConfig })
      return card.empty ? [] : [{ card, playerId }]
    })
