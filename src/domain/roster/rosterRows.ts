import { getPlayerCardProps, type PlayerCardProps } from '../player/cards'
import { getRosterPlayers } from './rosterPlayers'
import type { TeamRoster } from './types'

/** How the players stand in a week of a league. */
export type PlayersInWeek = Omit<
  Parameters<typeof getPlayerCardProps>[0],
  'playerId' | 'slotConfig'
>

type Card = Exclude<PlayerCardProps, { readonly empty: true }>

export interface RosterRow {
  readonly card: Card & {
    /** He can't be chosen, and the note says why. */
    readonly disabled?: boolean
    readonly note?: string
  }
  readonly playerId: string
}

/** Bars whoever can't be chosen for a reason. */
export const withNote = (row: RosterRow, note: string | undefined): RosterRow =>
  note ? { ...row, card: { ...row.card, disabled: true, note } } : row

/** Whoever was chosen before can be barred or gone since, by a kickoff for one: he doesn't count then. */
export const canBeChosen = (rows: readonly RosterRow[], chosenId: string) =>
  rows.some(({ card, playerId }) => playerId === chosenId && !card.disabled)

interface Roster {
  readonly inWeek: PlayersInWeek
  readonly teamRoster: TeamRoster
  readonly leftOut?: readonly string[] | undefined
}

/** The players of a team to choose from, in the order of its lineup. */
export const getRosterRows = ({ inWeek, leftOut = [], teamRoster }: Roster): RosterRow[] =>
  getRosterPlayers({ playerState: inWeek.playerState, teamRoster })
    .filter(({ playerId }) => !leftOut.includes(playerId))
    .flatMap(({ playerId, slot }) => {
      const slotConfig = slot ?? undefined
      const card = getPlayerCardProps({ ...inWeek, playerId, slotConfig })
      return card.empty ? [] : [{ card, playerId }]
    })
