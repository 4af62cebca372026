/*
 * Turns replies about public leagues into typed records: the leagues to join, the search that
 * found them and the dates of their drafts. The leagues are stored by id in one part of the reply,
 * while another part lists the ids found, so the two are joined here. The search parameters go
 * back to the server for the next page, so those without a rule here are passed on as they came.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { integer, orElse, text, textsOrNone, wholeNumber } from '@/util/conversions'
import { always, type ReplyRecord, recordAt, shapeRecord, valueAt } from '@/util/shapeRecord'
import { doesExist, isRecord } from '@/util/values'
import type { LeagueDirectorySearchParams } from './types'

/**
 * Falls back to 0, so that sums and comparisons have a number to work with.
 */
const count = orElse(wholeNumber, 0)
/**
 * Passes a value on unchecked, for fields whose shape isn't settled here.
 */
const asSent = (sent: unknown) => sent

/**
 * A second argument of `always` names the field in the reply if it differs: `id` is read from
 * `leagueId`.
 */
const JOINABLE_LEAGUE = {
  draftDateTime: always(text),
  draftFormat: always(orElse(text, 'standard')),
  draftType: always(orElse(text, 'live')),
  id: always(text, 'leagueId'),
  maxTeams: always(count),
  name: always(text),
  note: always(orElse(text, '')),
  numTeams: always(count),
  positions: always(asSent),
  scoring: always(asSent),
}

export const reduceToJoinableLeagueType = (league: ReplyRecord) =>
  shapeRecord(JOINABLE_LEAGUE, league)

/**
 * Only the text '1' switches a filter on. Anything else, even the number 1, gives null.
 */
const chosen = (sent: unknown) => (sent === '1' ? 1 : null)
const choice = orElse(text, '')
/**
 * An empty or missing limit becomes null, which keeps "no limit" apart from a number.
 */
const bound = (sent: unknown) => (sent ? integer(sent) : null)

// `filterWinnersLeague` is null if winners' leagues are listed with the others.
const yesNoOrBoth = (sent: unknown) => (doesExist(sent) && sent !== '' ? count(sent) !== 0 : null)

/**
 * Rules for the parameters known here. Their results are laid over the parameters as sent, so a
 * field in this list ends up in its converted form.
 */
const SEARCH_PARAMS = {
  filterIdp: always(chosen),
  filterKeeper: always(chosen),
  filterPpr: always(chosen),
  filterWaiverBudget: always(chosen),
  filterDraftFormat: always(choice),
  filterDraftDate: always(choice),
  filterDraftType: always(choice),
  filterMinTeams: always(bound),
  filterMaxTeams: always(bound),
  filterMultipleQBs: always(text),
  filterWinnersLeague: always(yesNoOrBoth),
  leagueType: always(text),
  publishType: always(text),
  searchQuery: always(text),
  offset: always(integer),
  count: always(integer),
}

/** The search parameters that the server returns. They are sent to request the next page. */
export const reduceLeagueDirectorySearchParams = (params: ReplyRecord) => ({
  ...params,
  ...shapeRecord(SEARCH_PARAMS, params),
})

/**
 * The directory's ids, parameters and total are all under this path, but the leagues themselves
 * aren't.
 */
const directoryOf = (reply: unknown) =>
  recordAt(getCurrentSeasonOrFirstGame(reply), 'searchResults', 'registrationLeagueDirectory')

/** The published leagues with these ids, in the order of the ids. */
export const reduceJoinableLeagues = (published: ReplyRecord, leagueIds: unknown) =>
  textsOrNone(leagueIds)
    .map((leagueId) => published[leagueId])
    .filter(isRecord)
    .map(reduceToJoinableLeagueType)

/**
 * The order comes from the directory's ids. An id without a published league is left out.
 */
export const reduceLeagueDirectory = (reply: unknown) =>
  reduceJoinableLeagues(
    recordAt(getCurrentSeasonOrFirstGame(reply), 'publishedLeagues'),
    directoryOf(reply).publishedLeagueIds,
  )

export const reduceJoinableLeaguesSearchResults = ({
  params,
  totalPublishLeagueCount,
}: ReplyRecord): {
  searchParams: Partial<LeagueDirectorySearchParams>
  totalJoinableLeagueCount: number
} => {
  // Without parameters the total is 0 as well, even if the reply has one.
  if (!isRecord(params)) return { searchParams: {}, totalJoinableLeagueCount: 0 }
  return {
    searchParams: reduceLeagueDirectorySearchParams(params),
    totalJoinableLeagueCount: count(totalPublishLeagueCount),
  }
}

export const reduceLeagueDirectorySearchResults = (reply: unknown) =>
  reduceJoinableLeaguesSearchResults(directoryOf(reply))

export const reduceLeagueDirectoryDraftDates = (reply: unknown) =>
  textsOrNone(valueAt(getCurrentSeasonOrFirstGame(reply), 'publishedLeaguesDraftDates'))
