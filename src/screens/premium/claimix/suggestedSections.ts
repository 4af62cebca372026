/*
 * Turns loaded suggestion lists into the sections and rows that two tabs show. createSections
 * picks the shaping function for a tab and returns a selector, which passes it the selected ids,
 * the lists, the shown filters and the store slices it needs. Both shaping functions build their
 * rows through createRows, then decide which rows stay and which value each one carries.
 */
import { getLeagueSettings } from '@/domain/league/selectors'
import { getProjectedPoints } from '@/domain/player/figures'
import { getPlayer, getPlayerClaimType } from '@/domain/player/selectors'
import { getWeekRoster } from '@/domain/roster/weekRosters'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { type ClaimixSort, gainOf, getSelectedWeek } from './claimixFilters'
import type { ClaimixLists } from './loadClaimix'
import type { PlayerRowProps } from './PlayerRow'
import { shapeLineup } from './shapeLineup'
import { getSuggestedPlayer } from './suggestedPlayer'

const slicesOf = sliceReader(...FIGURES, 'teamRosterState')

type Slices = ReturnType<typeof slicesOf>

interface Shown {
  readonly duration: string
  readonly sort: ClaimixSort
}

interface SuggestedSection {
  /** Name of a lineup slot; absent for the best available players. */
  readonly title?: string
  readonly data: readonly PlayerRowProps[]
}

interface Suggested {
  /** Person ids of the tab's players, including those without a row. */
  readonly personIds: readonly string[]
  readonly sections: readonly SuggestedSection[]
}

type Shape = (id: SelectedId, lists: ClaimixLists, shown: Shown, slices: Slices) => Suggested

/** Rows show the game of the selected week, or of the current week for a longer period. */
const createRows = (id: SelectedId, { duration }: Shown, { leagueState, ...slices }: Slices) => {
  // Read once for the whole list, as it depends on the league and not on the player.
  const claimType = getPlayerClaimType({ leagueId: id.leagueId, leagueState })
  const week = getSelectedWeek(duration) ?? id.week
  return (personId: string) => getSuggestedPlayer(personId, { ...slices, claimType, id }, week)
}

const shapeBestAvailable: Shape = (id, { players }, shown, slices) => {
  const rowOf = createRows(id, shown, slices)
  // The sort decides which field of an entry is shown as the row's value, so the numbers match the
  // chosen sort.
  const gain = gainOf(shown.sort)
  const data = players.flatMap((entry) => {
    const row = rowOf(entry.id)
    // Drops players without a row, without an action to join the team, or already rostered.
    const canJoin = row?.vuzazadTeamAction && !entry.rostered
    return canJoin ? [{ ...row, value: entry[gain], valueDelta: true }] : []
  })
  // With no rows left there is no section at all, rather than one with empty data.
  return { personIds: players.map((entry) => entry.id), sections: data.length ? [{ data }] : [] }
}

const shapeBestLineup: Shape = (id, { lineup }, shown, slices) => {
  const { gameState, leagueState, playerState, playerStatsState, teamRosterState } = slices
  const { leagueId, season } = id
  const rowOf = createRows(id, shown, slices)
  const week = getSelectedWeek(shown.duration)
  const roster = getWeekRoster({ ...id, teamRosterState }).flatMap((slot) => {
    const { isEditable, playerId, rosterSlotId } = slot
    const player = getPlayer({ playerId, playerState })
    const personId = player?.qorGlobalEntityId
    // Outside the current week a slot that can't be edited is not locked: with current week 5 and
    // week 7 selected, isLocked is false.
    const isLocked = !isEditable && week === id.week
    // Slots without a known player or person id drop out, so this list can be shorter than the
    // roster.
    return personId ? [{ isLocked, personId, position: player.position ?? '', rosterSlotId }] : []
  })
  const slots = shapeLineup({
    leagueSettings: getLeagueSettings({ leagueId, leagueState }),
    pointsOf: (qorGlobalEntityId) =>
      getProjectedPoints({ playerState, playerStatsState, qorGlobalEntityId, season, week }),
    roster,
    rosterSlots: gameState.vuzazadConfig?.rosterSlots,
    suggestions: lineup,
  })
  // A slot keeps its titled section even if none of its players has a row.
  const sections = slots.map(({ data, title }) => ({
    data: data.flatMap(({ id: personId, points = 0, rostered, starts }) => {
      const row = rowOf(personId)
      if (!row) return []
      // A player already on the roster gets no action to join it.
      const vuzazadTeamAction = rostered ? undefined : row.vuzazadTeamAction
      return [{ ...row, dim: !starts, value: points, vuzazadTeamAction }]
    }),
    title,
  }))
  return { personIds: slots.flatMap(({ data }) => data.map((entry) => entry.id)), sections }
}

const SHAPES = { 'best-available': shapeBestAvailable, lineup: shapeBestLineup } as const

export type ClaimixTab = keyof typeof SHAPES

export const createSections = (tab: ClaimixTab) => {
  // Created outside the returned function, so calls of one selector share a view while two
  // createSections calls do not.
  const update = keptView(SHAPES[tab])
  return (state: RootState, lists: ClaimixLists, shown: Shown) =>
    update(getSelectedId(state), lists, shown, slicesOf(state))
}
