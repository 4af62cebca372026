import { createDrafts } from '../draft/drafts'
import type { Person, Season } from '../season/types'
import { createAutoDrafts } from './autoDrafts'
import { createAutopicks } from './autopicks'
import { createChanges } from './changes'
import type { Leagues } from './contract'
import { createApplications } from './directory/applications'
import { createCrowd } from './directory/crowd'
import { createDirectory } from './directory/directory'
import { settle } from './due'
import { createInvitations } from './invitations'
import { isForWinners, MOST_TEAMS } from './joining'
import { createLineupAssistant } from './lineupAssistant'
import { createManagers } from './managers'
import { lastTuesdayEvening, openClaims } from './openClaims'
import { openLeagues } from './opening'
import { openTrades } from './openTrades'
import { COLLECTOR } from './owners'
import { createReads } from './reads'
import { createRegistration } from './registration'
import { createScorebook } from './scorebook'
import { createTrades } from './trades'
import { createWaivers } from './waivers'
import { createWaiverWeeks } from './waiverWeeks'

/** Gives the user as many teams as allowed, in leagues whose offline drafts never begin. */
const collectTeams = (leagues: Leagues, { userId }: Person) => {
  const open = leagues
    .listed()
    .filter(({ league, numTeams }) => numTeams < league.maxTeams && !isForWinners(league))
    .filter(({ league }) => league.settings.draftType === 'offline')
  for (const { league } of open.slice(0, MOST_TEAMS)) {
    leagues.joinLeague({ leagueId: league.id, password: league.password ?? '', userId })
  }
}

export const createLeagues = (season: Season, seed = 1): Leagues => {
  const scorebook = createScorebook(season)
  const crowd = createCrowd(seed)
  const opening = openLeagues(season, scorebook, seed, crowd)
  const directory = createDirectory(season, opening.leagues, crowd, seed)
  const invitations = createInvitations()
  /** Places in an automatic draft count as teams. */
  const countTeams = (userId: string) =>
    reads.leaguesOf(userId).length + autopicks.of(userId).length
  const applications = createApplications({
    season,
    seed,
    inventedUserIds: opening.inventedUserIds,
    welcomes: directory.welcomes,
    countTeams,
  })
  const waiverWeeks = createWaiverWeeks(season, scorebook, opening.leagues)
  const waivers = createWaivers(season, opening.leagues)
  const trades = createTrades(season, opening.leagues)
  const managers = createManagers({ season, scorebook, seed, trades, waivers, ...opening })
  const autoDrafts = createAutoDrafts(season, scorebook, opening.leagues)
  const autopicks = createAutopicks({ crowd, season, scorebook, seed, leagues: opening.leagues })
  const drafts = createDrafts({
    ...{ countTeams, crowd, scorebook, season, seed },
    inventedUserIds: opening.inventedUserIds,
    leagues: opening.leagues,
  })
  const agenda = [
    directory,
    applications,
    autopicks,
    autoDrafts,
    drafts,
    waiverWeeks,
    waivers,
    trades,
    managers,
    createLineupAssistant({ leagues: opening.leagues, scorebook, season }),
  ]
  const orders = new Map<string, string[]>()
  const books = {
    ...opening,
    agenda,
    applications,
    autopicks,
    countTeams,
    directory,
    invitations,
    managers,
    trades,
    waivers,
    orders,
  }
  const reads = createReads(season, scorebook, books)
  const leagues = {
    ...reads,
    ...createChanges(season, scorebook, reads, books),
    ...createRegistration(season, reads, books),
    applications,
    autopicks,
    drafts,
    invitations,
    listed: directory.listed,
  }
  // The season began before the server's start, so everything since then happens now.
  const tuesday = lastTuesdayEvening(season)
  settle(season, agenda, Math.min(tuesday, season.now()))
  openClaims({ season, waivers, ...opening }, tuesday)
  leagues.settle()
  openTrades({ season, scorebook, trades, ...opening })
  collectTeams(leagues, COLLECTOR)
  return leagues
}
