import type { GameConfig } from '@/domain/game/types'
import type { LeagueSettings } from '@/domain/league/types'
import { getEndWeek } from '@/domain/league/weeks'
import { getPlayer } from '@/domain/player/selectors'
import type { SelectedId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { getLineupPlayerIds } from './layout'
import { isPlayerLocked } from './lock'
import { type Exchange, makesRoom, type RosterMove } from './room'
import { getRosterRows, type PlayersInWeek, type RosterRow, withNote } from './rosterRows'
import type { TeamRoster } from './types'
import { getTeamRoster, getWeekRoster } from './weekRosters'

/** A team in its league, as `withLeagueOf` gives it. */
export interface TeamInLeague
  extends PlayersInWeek,
    Pick<RootState, 'gameState' | 'teamRosterState'> {
  readonly gameConfig: GameConfig | null | undefined
  readonly id: SelectedId
  readonly leagueSettings: LeagueSettings | null | undefined
}

interface MoveInWeeks extends RosterMove {
  /** Whether the store has all the weeks that decide. */
  readonly isWhole: boolean
  /** Of the rosters, in their order. */
  readonly weeks: readonly number[]
}

/**
 * What a move from that week on finds of the team. A trade that is agreed on can change it with the
 * next week, and a return from the reserve at any time: whoever is back stays until the last one.
 */
export const getRosterMove = (
  team: TeamInLeague,
  exchange: Exchange,
  firstWeek: number,
): MoveInWeeks => {
  const { id, leagueSettings } = team
  const last = Math.max(getEndWeek({ leagueSettings }), id.week)
  const weeks = [...new Set([firstWeek, id.week + 1, last])].filter((week) => week <= last)
  const held = weeks.filter((week) => getWeekRoster({ ...team, ...id, week }).length > 0)
  const counted = held.length ? held : [id.week]
  return {
    ...exchange,
    isWhole: held.length === weeks.length,
    leagueSettings,
    rosters: counted.map((week) => getTeamRoster({ ...team, id: { ...id, week } })),
    weeks: counted,
  }
}

const playerIdsOf = (teamRoster: TeamRoster) => [
  ...getLineupPlayerIds(teamRoster),
  ...teamRoster.reserve.map(({ slot }) => slot.playerId),
]

interface Candidate {
  readonly firstWeek: number
  readonly move: RosterMove
  readonly playerId: string
  readonly team: TeamInLeague
}

/** Why the league, or good sense, keeps a player from being dropped; the first that holds is told. */
const OBSTACLES: readonly (readonly [holds: (one: Candidate) => boolean, note: string])[] = [
  [
    ({ playerId, team: { leagueSettings, playerState } }) =>
      (leagueSettings?.undroppableList ?? true) &&
      Boolean(getPlayer({ playerId, playerState })?.isUndroppable),
    'Undroppable',
  ],
  [
    ({ move, playerId }) => !move.rosters.every((roster) => playerIdsOf(roster).includes(playerId)),
    'Leaves with the next week',
  ],
  [
    ({ firstWeek, playerId, team }) =>
      firstWeek === team.id.week && isPlayerLocked({ ...team, ...team.id, playerId }),
    'Locked this week',
  ],
  [({ move, playerId }) => !makesRoom(playerId, move), 'In reserve: makes no room'],
]

/** Whom a team could drop for a move; who can't go, or would make no room, says why. */
export const getDropRows = (
  team: TeamInLeague,
  move: RosterMove,
  firstWeek: number,
): RosterRow[] => {
  const [teamRoster] = move.rosters
  if (!teamRoster) return []
  return getRosterRows({ inWeek: team, leftOut: move.gives, teamRoster }).map((row) => {
    const candidate = { firstWeek, move, playerId: row.playerId, team }
    const [, note] = OBSTACLES.find(([holds]) => holds(candidate)) ?? []
    return withNote(row, note)
  })
}
