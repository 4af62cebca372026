import type { GameConfig } from '@/domain/game/types'
import type { LeagueSettings } from '@/domain/league/types'
import { getEndWeek } from '@/domain/league/weeks'
import { getPlayer } from '@/domain/player/selectors'
import type { SelectedId } from '@/domain/selected/selectors'
import { getPromisedPlayerIds } from '@/domain/trade/selectors'
import type { RootState } from '@/store/types'
import { getDecidingWeeks } from './decidingWeeks'
import { getLineupPlayerIds } from './layout'
import { isPlayerLocked, locksBefore } from './lock'
import { type Exchange, isNeededDrop, type RosterMove } from './neededDrops'
import { getRosterRows, type PlayersInWeek, type RosterRow, withNote } from './rosterRows'
import type { TeamRoster } from './types'
import { getTeamRoster, getWeekRoster } from './weekRosters'

/** A team in its league. `withLeagueOf` returns it. */
export interface TeamInLeague
  extends Pick<
    RootState,
    'gameState' | 'playerState' | 'qorState' | 'teamRosterState' | 'tradeState'
  > {
  readonly gameConfig: GameConfig | null | undefined
  readonly id: SelectedId
  readonly leagueSettings: LeagueSettings | null | undefined
}

interface MoveInWeeks extends RosterMove {
  /** Whether the rosters of all weeks of `getDecidingWeeks` have loaded. */
  readonly isWhole: boolean
  /** The weeks of `rosters`, in the same order. */
  readonly weeks: readonly number[]
}

/** An exchange of players that starts in `firstWeek`, with the rosters to check for room. */
export const getRosterMove = (
  team: TeamInLeague,
  exchange: Exchange,
  firstWeek: number,
): MoveInWeeks => {
  const { id, leagueSettings } = team
  const lastWeek = Math.max(getEndWeek({ leagueSettings }), id.week)
  const weeks = getDecidingWeeks({ ...team, ...id }, { firstWeek, lastWeek })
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
  /** When a claim is decided; missing for changes that happen at once. */
  readonly decidedAt?: number | undefined
  readonly firstWeek: number
  readonly move: RosterMove
  readonly playerId: string
  readonly team: TeamInLeague
}

/** Reasons not to drop a player. The first one that applies is shown. */
const OBSTACLES: readonly (readonly [holds: (one: Candidate) => boolean, note: string])[] = [
  [
    ({ playerId, team: { leagueSettings, playerState } }) =>
      (leagueSettings?.undroppableList ?? true) &&
      Boolean(getPlayer({ playerId, playerState })?.isUndroppable),
    'Undroppable',
  ],
  [
    ({ playerId, team: { id, tradeState } }) =>
      getPromisedPlayerIds({ leagueId: id.leagueId, tradeState }).includes(playerId),
    'In a trade',
  ],
  [
    ({ move, playerId }) => !move.rosters.every((roster) => playerIdsOf(roster).includes(playerId)),
    'Leaving next week',
  ],
  [
    ({ firstWeek, playerId, team }) =>
      firstWeek === team.id.week && isPlayerLocked({ ...team, ...team.id, playerId }),
    'Locked this week',
  ],
  [
    ({ decidedAt, firstWeek, playerId, team }) =>
      decidedAt !== undefined &&
      firstWeek === team.id.week &&
      locksBefore(decidedAt, { ...team, ...team.id, playerId }),
    'Locked by then',
  ],
  [({ move, playerId }) => !isNeededDrop(playerId, move), 'On reserve: won’t free a spot'],
]

const findObstacle = (candidate: Candidate) => OBSTACLES.find(([holds]) => holds(candidate))?.[1]

export const getDroppableIds = (
  team: TeamInLeague,
  move: RosterMove,
  firstWeek: number,
): string[] =>
  move.rosters
    .slice(0, 1)
    .flatMap(playerIdsOf)
    .filter((playerId) => !move.gives.includes(playerId))
    .filter((playerId) => !findObstacle({ firstWeek, move, playerId, team }))

/** A team's players, to choose whom to drop. A note says why a player can't be dropped. */
export const getDropRows = (
  team: TeamInLeague & PlayersInWeek,
  move: RosterMove,
  firstWeek: number,
  decidedAt?: number,
): RosterRow[] => {
  const [teamRoster] = move.rosters
  if (!teamRoster) return []
  return getRosterRows({ inWeek: team, leftOut: move.gives, teamRoster }).map((row) =>
    withNote(row, findObstacle({ decidedAt, firstWeek, move, playerId: row.playerId, team })),
  )
}
