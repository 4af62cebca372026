/*
 * Builds the league service for a season and brings it up to the present. The opening leagues come
 * first, then the parts that act on them, such as trades, waivers and drafts; these share the same
 * leagues and are joined with the reads and changes into one object. Parts with timed work stand
 * in the agenda, which settle works through. Only then are past events settled and current claims,
 * trades and one user's teams added, in an order that matters.
 */
import { createDrafts } from '../draft/drafts'
import type { Person, Season } from '../season/types'
import { createChanges } from './changes'
import type { Leagues } from './contract'
import { createApplications } from './directory/applications'
import { createCrowd } from './directory/crowd'
import { createDirectory } from './directory/directory'
import { createFans } from './directory/fans'
import { createAutoDrafts } from './drafts/autoDrafts'
import { createAutopicks } from './drafts/autopicks'
import { settle } from './due'
import { createManagers } from './inventedManagers/managers'
import { createInvitations } from './invitations'
import { isForWinners, MOST_TEAMS } from './joining'
import { createKeepers } from './keepers'
import { createManagersOwn } from './managersOwn'
import { openLeagues } from './opening'
import { COLLECTOR } from './owners'
import { createReads } from './reads'
import { createRegistration } from './registration'
import { createLineupAssistant } from './rosters/lineupAssistant'
import { createScorebook } from './scorebook'
import { openTrades } from './trades/openTrades'
import { createTrades } from './trades/trades'
import { lastTuesdayEvening, openClaims } from './waivers/openClaims'
import { createWaivers } from './waivers/waivers'
import { createWaiverWeeks } from './waivers/waiverWeeks'
import { createWinners } from './winners'

/** Gives the user as many teams as allowed, in leagues whose offline drafts never begin. */
const collectTeams = (leagues: Leagues, { userId }: Person) => {
  // The list is complete before the first join, so joining doesn't alter which leagues are picked.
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
  // The parts below receive this same leagues array, so it has to be changed in place; a new array
  // would not reach them.
  const opening = openLeagues(season, scorebook, seed, crowd)
  const directory = createDirectory(season, opening.leagues, crowd, seed)
  const invitations = createInvitations(season)
  /** Places in an automatic draft count as teams. */
  const countTeams = (userId: string) =>
    reads.leaguesOf(userId).length + autopicks.of(userId).length
  // countTeams uses reads and autopicks, which are declared further down. Passing it on is fine,
  // but calling it before both exist would throw a ReferenceError.
  const applications = createApplications({
    season,
    seed,
    inventedUserIds: opening.inventedUserIds,
    leagues: opening.leagues,
    welcomes: directory.welcomes,
    countTeams,
  })
  const { leagues: all } = opening
  const fans = createFans({ applications, crowd, invitations, leagues: all, seed })
  const waiverWeeks = createWaiverWeeks(season, scorebook, opening.leagues)
  const trades = createTrades(season, opening.leagues)
  const waivers = createWaivers(season, opening.leagues, trades)
  const managers = createManagers({ season, scorebook, seed, trades, waivers, ...opening })
  const autoDrafts = createAutoDrafts(season, scorebook, opening.leagues)
  const autopicks = createAutopicks({ crowd, season, scorebook, seed, leagues: opening.leagues })
  const drafts = createDrafts({
    ...{ countTeams, crowd, invitations, scorebook, season, seed },
    inventedUserIds: opening.inventedUserIds,
    leagues: opening.leagues,
  })
  // A part whose work falls due with time has to be in this list to get its turn in settle.
  const agenda = [
    directory,
    applications,
    fans,
    autopicks,
    autoDrafts,
    drafts,
    waiverWeeks,
    waivers,
    trades,
    managers,
    createLineupAssistant({ leagues: opening.leagues, scorebook, season }),
  ]
  // Reads, changes and registration all get this one map through books.
  const orders = new Map<string, string[]>()
  const books = {
    ...opening,
    agenda,
    applications,
    autopicks,
    countTeams,
    directory,
    fans,
    invitations,
    managers,
    trades,
    waivers,
    orders,
  }
  const reads = createReads(season, scorebook, books)
  const winners = createWinners(reads)
  // Leagues that are always drafting have no fixed opening time, so for them the keepers ask
  // drafts whether a room exists.
  const keepers = createKeepers(season, reads, drafts)
  const managersOwn = createManagersOwn(season, { ...books, drafts, keepers })
  // Where names coincide, the later spread or property wins.
  const leagues = {
    ...reads,
    ...createChanges(season, scorebook, reads, { ...books, managersOwn }),
    ...createRegistration(season, reads, { ...books, winners }),
    applications,
    autopicks,
    drafts,
    invitations,
    keepers,
    listed: directory.listed,
    winners,
  }
  // The season began before the server's start, so everything since then happens now.
  const tuesday = lastTuesdayEvening(season)
  // Stops on Tuesday evening, or now if that is earlier, so that the claims can be added as of
  // then and the next settle deals with what came due since. The trades are opened after that
  // settlement, so it can't act on them.
  settle(season, agenda, Math.min(tuesday, season.now()))
  openClaims({ season, waivers, ...opening }, tuesday)
  leagues.settle()
  openTrades({ season, scorebook, trades, ...opening })
  collectTeams(leagues, COLLECTOR)
  return leagues
}
