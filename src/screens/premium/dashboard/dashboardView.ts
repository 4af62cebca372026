/*
 * Shapes the store's state into what the dashboard needs: the selected ids, the injured players,
 * the lineup slots and some facts on the league and team. The selected id is read first, as the
 * other lookups for league, team and roster depend on it. A selector made by `createDashboardView`
 * picks the slices and passes them to the shaping function.
 */
import {
  getGameRosterSlots,
  getRosterSlotByAbbr,
  isMockDraftLobbyOpen,
} from '@/domain/game/selectors'
import { isLeaguePreDraft } from '@/domain/league/roles'
import { getLeague, getLeagueSettings } from '@/domain/league/selectors'
import { mapInjuryStatus } from '@/domain/player/injury'
import { getPlayerDetail } from '@/domain/player/selectors'
import { getWeekRoster } from '@/domain/roster/weekRosters'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getTeamSettings } from '@/domain/team/selectors'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { doesExist } from '@/util/values'

/**
 * The shaping functions see these slices and no others. `Slices` is derived from the list, so
 * reading a slice that isn't named here is a type error.
 */
const slicesOf = sliceReader(
  'gameState',
  'leagueState',
  'playerState',
  'selectedState',
  'teamRosterState',
  'teamState',
  'userState',
)

type Slices = ReturnType<typeof slicesOf>

/**
 * Stands in while the settings of the league aren't there, so that the page has slots to show.
 */
const USUAL_SLOTS = ['QB', 'RB', 'WR', 'TE', 'K', 'DEF']

const getSlots = ({ leagueId }: SelectedId, { gameState, leagueState }: Slices) => {
  const rosterSlots = getGameRosterSlots(gameState)
  const positionIds = getLeagueSettings({ leagueId, leagueState })?.positionIds
  // An empty `positionIds` still counts as settings and gives no slots; the usual ones are for a
  // missing list.
  const slots = positionIds
    ? positionIds.map((slotId) => rosterSlots?.[slotId])
    : USUAL_SLOTS.map((abbr) => getRosterSlotByAbbr({ abbr, rosterSlots }))
  // Drops ids and abbreviations that the game has no slot for, and keeps the order of the rest.
  return slots.filter(doesExist)
}

/** The team's players who can't play. */
const getInjuredPlayers = (id: SelectedId, { playerState, teamRosterState }: Slices) =>
  getWeekRoster({ ...id, teamRosterState })
    .map(({ playerId }) => getPlayerDetail({ playerId, playerState }))
    .filter(doesExist)
    .filter(({ injuryStatus }) => mapInjuryStatus(injuryStatus || '')?.severity === 'DANGER')

export type InjuredPlayer = ReturnType<typeof getInjuredPlayers>[number]

const shapeDashboard = (slices: Slices) => {
  const id = getSelectedId(slices)
  const league = getLeague({ ...id, leagueState: slices.leagueState })
  return {
    /** Number of roster changes since the app's start or the last sign-out. */
    changeCount: slices.teamRosterState.changeCount ?? 0,
    id,
    injuredPlayers: getInjuredPlayers(id, slices),
    isMockDraftLobbyOpen: isMockDraftLobbyOpen(slices.gameState),
    isPreDraft: isLeaguePreDraft({ league }),
    lynrix: getTeamSettings({ ...id, teamState: slices.teamState })?.lynrix ?? '',
    slots: getSlots(id, slices),
  }
}

export type DashboardView = ReturnType<typeof shapeDashboard>

/**
 * Each caller gets its own `keptView`, so call this once per mounted component and keep the
 * result, not at each render.
 */
export const createDashboardView = () => {
  const getView = keptView(shapeDashboard)
  return (state: RootState) => getView(slicesOf(state))
}
