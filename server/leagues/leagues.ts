import type { Season } from '../season/types'
import { createChanges } from './changes'
import { createManagers } from './managers'
import { openLeagues } from './opening'
import { openTrades } from './openTrades'
import { createReads } from './reads'
import { createScorebook } from './scorebook'
import { createTrades } from './trades'
import type { Leagues } from './types'
import { createWaivers } from './waivers'

export const createLeagues = (season: Season, seed = 1): Leagues => {
  const scorebook = createScorebook(season)
  const opening = openLeagues(season, scorebook, seed)
  const waivers = createWaivers(season, opening.leagues)
  const trades = createTrades(season, opening.leagues)
  const managers = createManagers({ season, scorebook, seed, trades, waivers, ...opening })
  const books = { ...opening, managers, trades, waivers, orders: new Map<string, string[]>() }
  const reads = createReads(season, scorebook, books)
  const leagues = { ...reads, ...createChanges(season, scorebook, reads, books) }
  // The season is some weeks old.
  leagues.settle()
  openTrades(leagues)
  return leagues
}
