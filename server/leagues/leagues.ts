import type { Season } from '../season/types'
import { createAutoDrafts } from './autoDrafts'
import { createChanges } from './changes'
import { settle } from './due'
import { createManagers } from './managers'
import { lastTuesdayEvening, openClaims } from './openClaims'
import { openLeagues } from './opening'
import { openTrades } from './openTrades'
import { createReads } from './reads'
import { createScorebook } from './scorebook'
import { createTrades } from './trades'
import type { Leagues } from './types'
import { createWaivers } from './waivers'
import { createWaiverWeeks } from './waiverWeeks'

export const createLeagues = (season: Season, seed = 1): Leagues => {
  const scorebook = createScorebook(season)
  const opening = openLeagues(season, scorebook, seed)
  const waiverWeeks = createWaiverWeeks(season, scorebook, opening.leagues)
  const waivers = createWaivers(season, opening.leagues)
  const trades = createTrades(season, opening.leagues)
  const managers = createManagers({ season, scorebook, seed, trades, waivers, ...opening })
  const autoDrafts = createAutoDrafts(season, scorebook, opening.leagues)
  const agenda = [autoDrafts, waiverWeeks, waivers, trades, managers]
  const orders = new Map<string, string[]>()
  const books = { ...opening, agenda, managers, trades, waivers, orders }
  const reads = createReads(season, scorebook, books)
  const leagues = { ...reads, ...createChanges(season, scorebook, reads, books) }
  // The season is some weeks old.
  const tuesday = lastTuesdayEvening(season)
  settle(agenda, Math.min(tuesday, season.now()))
  openClaims({ season, waivers, ...opening }, tuesday)
  leagues.settle()
  openTrades({ season, scorebook, trades, ...opening })
  return leagues
}
