import type { Season } from '../season/types'
import { createChanges } from './changes'
import { openLeagues } from './opening'
import { createReads } from './reads'
import { createScorebook } from './scorebook'
import type { Leagues } from './types'

export const createLeagues = (season: Season, seed = 1): Leagues => {
  const scorebook = createScorebook(season)
  const books = { ...openLeagues(season, scorebook, seed), orders: new Map<string, string[]>() }
  const reads = createReads(season, scorebook, books)
  return { ...reads, ...createChanges(season, reads, books) }
}
