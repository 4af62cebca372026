import { getPlayerCardProps, type PlayerCardProps } from '../player/cards'
import { getRosterPlayers } from './rosterPlayers'
import type { TeamRoster } from './types'

/** The data for players' cards in a week of a league. */
export type PlayersInWeek = Omit<
  Parameters<typeof getPlayerCardProps>[0],
  'playerId' | 'slotConfig'
>

type Card = Exclude<PlayerCardProps, { readonly empty: true }>

export interface RosterRow {
  readonly card: Card & {
    /** Whether the player can't be chosen. `note` says why. */
    readonly disabled?: boolean
    readonly note?: string
  }
  readonly playerId: string
}

/** Disables the row if there is a note. */
export const withNote = (row: RosterRow, note: string | undefined): RosterRow =>
  note ? { ...row, card: { ...row.card, disabled: true, note } } : row

/** False if the chosen player is no longer available, for example after a kickoff. */
export const canBeChosen = (rows: readonly RosterRow[], chosenId: string) =>
  rows.some(({ card, playerId }) => playerId === chosenId && !card.disabled)

interface Roster {
  readonly inWeek: PlayersInWeek
  readonly teamRoster: TeamRoster
  readonly leftOut?: readonly string[] | undefined
}

/** A team's players to choose from, in the lineup's order. */
export const getRosterRows = ({ inWeek, leftOut = [], teamRoster }: Roster): RosterRow[] =>
  getRosterPlayers({ playerState: inWeek.playerState, teamRoster })
    .filter(({ playerId }) => !leftOut.includes(playerId))
    .flatMap(({ playerId, slot }) => {
      const slotConfig = slot ?? undefined
      const card = getPlayerCardProps({ ...inWeek, playerId, slotConfig })
      return card.empty ? [] : [{ card, playerId }]
    })
