import { useState } from 'react'
import { useLoadOnce } from '@/loading/useLoad'
import { useRested } from '@/loading/useRested'
import type { Manner } from '@/store/asyncAction'
import {
  type CandidateSearch,
  candidateRequest,
  filterBy,
  firstFilter,
  getCandidates,
  isAskedFor,
  searchFor,
} from './candidates'
import type { CompareSources } from './compareSources'

interface Loads {
  readonly getPlayers: (request: ReturnType<typeof candidateRequest>) => Promise<boolean>
  readonly getTeamRoster: (id: CompareSources['id'], manner: Manner) => Promise<boolean>
}

/** The user's search for players to compare, and its results. */
export const useCandidates = (isFocused: boolean, sources: CompareSources, loads: Loads) => {
  const { id } = sources
  const [search, setSearch] = useState<CandidateSearch>(() => ({
    filter: firstFilter(sources),
    text: '',
  }))
  const isSearch = isAskedFor(search)
  const isRested = useRested(search.text) === search.text

  const roster = useLoadOnce(isFocused, () => loads.getTeamRoster(id, { quietly: true }), [
    id.leagueId,
    id.week,
  ])
  const found = useLoadOnce(
    isFocused && isSearch && isRested,
    () => loads.getPlayers(candidateRequest(id, search)),
    [id.leagueId, search.filter, search.text],
  )

  const { reload, status } = isSearch ? found : roster
  const sections = getCandidates(sources, search)
  return {
    reload,
    search,
    /** Without players until the search has worked, so that the previous results aren't shown. */
    sections: isSearch && status !== 'loaded' ? sections.map(withoutPlayers) : sections,
    setFilter: (filter: string) => setSearch((held) => filterBy(filter, held)),
    setText: (text: string) => setSearch((held) => searchFor(text, held, sources)),
    status,
  }
}

const withoutPlayers = ({ title }: { readonly title: string }) => ({ title, data: [] })
