import type { Season } from '../season/types'
import { createChanges } from './changes'
import { openLeagues } from './opening'
import { createReads } from './reads'
import { createScorebook } from './scorebook'
import type { Leagues } from './types'
import { createWaivers } from './waivers'

export const createLeagues = (season: Season, seed = 1): Leagues => {
  const scorebook = createScorebook(season)
  const opening = openLeagues(season, scorebook, seed)
  const waivers = createWaivers(season, opening.leagues)
  const books = { ...opening, waivers, orders: new Map<string, string[]>() }
  const reads = createReads(season, scorebook, books)
  return { ...reads, ...createChanges(season, reads, books) }
}
