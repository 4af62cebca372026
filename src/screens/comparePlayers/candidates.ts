import { rosterSlotPositionIds } from '@/domain/constants'
import type { RosterSlotConfig } from '@/domain/game/types'
import { getRosterSections } from '@/domain/roster/rosterSections'
import { getTeamRoster } from '@/domain/roster/weekRosters'
import type { SelectedId } from '@/domain/selected/selectors'
import type { CompareSources } from './compareSources'
import { getRelatedPositions } from './relatedPositions'

export interface CandidateSearch {
  /** "recent", "team" or the id of a position; empty for a search by name in all positions. */
  readonly filter: string
  readonly text: string
}

export interface Candidate {
  readonly playerId: string
  /** The player's place in the user's team. */
  readonly slotConfig?: RosterSlotConfig | undefined
}

const RECENT = 'recent'
const TEAM = 'team'

/** Whether the filter needs a search on the server. Recent players and the user's team don't. */
export const isAskedFor = ({ filter }: CandidateSearch) => filter !== RECENT && filter !== TEAM

type Players = Pick<CompareSources, 'playerState'>

const recentIds = ({ playerState }: Players) => playerState.recentlyComparedPlayers ?? []

export const firstFilter = (players: Players) => (recentIds(players).length ? RECENT : TEAM)

/** Typing a name searches all positions, until the user selects one. */
export const searchFor = (text: string, { filter }: CandidateSearch, players: Players) => ({
  filter: text ? '' : filter || firstFilter(players),
  text,
})

/** Recent players and the user's team can't be searched, so selecting them clears the name. */
export const filterBy = (filter: string, { text }: CandidateSearch): CandidateSearch => ({
  filter,
  text: isAskedFor({ filter, text }) ? text : '',
})

/** Recent players, the user's team, and the positions that can be compared with `position`. */
export const getFilters = (
  { leagueSettings, playerState }: Players & Pick<CompareSources, 'leagueSettings'>,
  position: string | null | undefined,
) => [
  ...(recentIds({ playerState }).length ? [{ label: 'RECENT', value: RECENT }] : []),
  { label: 'MY TEAM', value: TEAM },
  ...getRelatedPositions(position, leagueSettings?.positionIds ?? []).flatMap((value) => {
    const label = rosterSlotPositionIds[value]
    return label ? [{ label, value }] : []
  }),
]

interface Section {
  readonly title: string
  readonly data: readonly Candidate[]
}

const ofIds = (title: string, playerIds: readonly string[] = []): Section[] => [
  { title, data: playerIds.map((playerId) => ({ playerId })) },
]

export const getCandidates = (sources: CompareSources, search: CandidateSearch): Section[] => {
  const { filter, text } = search
  if (filter === RECENT) return ofIds('RECENTLY COMPARED', recentIds(sources))
  if (filter === TEAM) {
    return getRosterSections(getTeamRoster(sources)).map(({ data, title }) => ({
      title,
      data: data.map(({ slot, slotConfig }) => ({ playerId: slot.playerId, slotConfig })),
    }))
  }
  const title = text ? 'SEARCH RESULTS' : `TOP AVAILABLE ${rosterSlotPositionIds[filter] ?? ''}`
  return ofIds(title, sources.playerState.comparePlayerIds)
}

const STATISTICS = [
  'stats',
  'projectedStats',
  'researchStats',
  'ranks',
  'qorGames',
  'qorTeamOpponents',
  'advanced',
]

/** The request for matching players, those with the most projected points this week first. */
export const candidateRequest = (
  { leagueId, season, week }: SelectedId,
  { filter, text }: CandidateSearch,
) => {
  const ofWeek = { season, week: String(week) }
  return {
    compare: true,
    leagueId,
    playerStatus: text ? 'all' : 'available',
    position: filter,
    query: text || undefined,
    selectedWeek: week,
    sort: { ...ofWeek, statId: 'pts', type: 'projectedStats' },
    stats: STATISTICS.map((type) => ({ ...ofWeek, type })),
  }
}
