import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import type { RosterPlayerSlot, RosterUpdate } from '@/domain/roster/types'
import { updateRoster } from '@/domain/roster/updateRoster'
import { flag, orElse, textOrEmpty } from '@/util/conversions'
import { keepUnchanged } from '@/util/deepMerge'
import { always, recordAt, recordsOf, shapeMap, shapeRecord, valueAt } from '@/util/shapeRecord'
import type { TeamRosters } from './types'

const flagOrFalse = orElse(flag, false)

const ENTRY = {
  isEditable: always(flagOrFalse),
  isReserveStatus: always(flagOrFalse),
  playerId: always(textOrEmpty),
  rosterSlotId: always(textOrEmpty),
}

/** The server groups a team's players by position category. */
const shapeRosterPlayerSlots = (groups: unknown): RosterPlayerSlot[] =>
  Object.entries(recordAt(groups)).flatMap(([positionCategory, entries]) =>
    recordsOf(entries)
      .map(([, entry]) => ({ positionCategory, ...shapeRecord(ENTRY, entry) }))
      .filter(({ rosterSlotId }) => rosterSlotId),
  )

interface WeekReply {
  readonly rosterResponse: unknown
  readonly week: number | string
}

/** Team id → roster of the week, for each team in the reply. */
export const shapeRosters = ({
  leagueId,
  rosterResponse,
  week,
}: WeekReply & { readonly leagueId: string }) => {
  const teams = valueAt(getCurrentSeasonOrFirstGame(rosterResponse), 'leagues', leagueId, 'teams')
  return shapeMap(teams, (team) => shapeRosterPlayerSlots(valueAt(team, 'rosters', String(week))))
}

/** The team whose moved players get marked. */
interface Marking {
  readonly leagueId: string
  readonly teamId: string
  readonly updateType: RosterUpdate
}

/** Replaces the rosters of the reply's week. Other weeks and teams stay. */
export const mergeTeamRosters = ({
  held = {},
  marking,
  rosterResponse,
  week,
}: WeekReply & {
  readonly held: TeamRosters | undefined
  readonly marking: Marking | null
}): TeamRosters => {
  const leagues = valueAt(getCurrentSeasonOrFirstGame(rosterResponse), 'leagues')
  const merged = { ...held }
  for (const [leagueId] of recordsOf(leagues)) {
    const teams = { ...held[leagueId] }
    const rosters = shapeRosters({ leagueId, rosterResponse, week })
    for (const [teamId, nextRoster] of Object.entries(rosters)) {
      const roster = teams[teamId]?.[week]
      const isMarked = marking?.leagueId === leagueId && marking.teamId === teamId
      const entries = isMarked
        ? updateRoster({ ...marking, roster: roster ?? [], nextRoster })
        : nextRoster
      teams[teamId] = { ...teams[teamId], [week]: entries }
    }
    merged[leagueId] = teams
  }
  // Most polls change nothing, and unchanged objects aren't drawn again.
  return keepUnchanged(held, merged)
}
