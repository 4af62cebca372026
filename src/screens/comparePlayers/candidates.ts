import { rosterSlotPositionIds } from '@/domain/constants'
import type { RosterSlotConfig } from '@/domain/game/types'
import { getRosterSections } from '@/domain/roster/rosterSections'
import { getTeamRoster } from '@/domain/roster/weekRosters'
import type { SelectedId } from '@/domain/selected/selectors'
import type { CompareSources } from './compareSources'
import { getRelatedPositions } from './relatedPositions'

/** Whom the user looks for. */
export interface CandidateSearch {
  /** "recent", "team" or the id of a position; empty while all positions are searched for a name. */
  readonly filter: string
  readonly text: string
}

export interface Candidate {
  readonly playerId: string
  /** His place in the user's team. */
  readonly slotConfig?: RosterSlotConfig | undefined
}

const RECENT = 'recent'
const TEAM = 'team'

/** Whether the league has to be asked, since the players aren't of a list that the app holds. */
export const isAskedFor = ({ filter }: CandidateSearch) => filter !== RECENT && filter !== TEAM

type Players = Pick<CompareSources, 'playerState'>

const recentIds = ({ playerState }: Players) => playerState.recentlyComparedPlayers ?? []

export const firstFilter = (players: Players) => (recentIds(players).length ? RECENT : TEAM)

/** A name is looked for in all positions, until one of them is chosen. */
export const searchFor = (text: string, { filter }: CandidateSearch, players: Players) => ({
  filter: text ? '' : filter || firstFilter(players),
  text,
})

/** The held lists are short and shown whole, so a name that was looked for goes. */
export const filterBy = (filter: string, { text }: CandidateSearch): CandidateSearch => ({
  filter,
  text: isAskedFor({ filter, text }) ? text : '',
})

/** The filters that can find somebody to compare with a player of the position. */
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

/** What the league is asked for: the best of the week who fit. */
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
