/*
 * Turns one league of a backend reply into a flat settings object. `shapeLeagueSettings` finds the
 * league by id inside the season's game, then spreads fields of the league itself and fields of
 * its `settings` into one result. Tables pair each output field with a converter, and a second
 * argument to `always` names the reply field to read when its name differs. One reply field can
 * therefore feed two outputs, as `numDivisions` does for `hasDivisions` and for itself.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import {
  amount,
  decimal,
  flag,
  integer,
  isSet,
  isTrue,
  orElse,
  text,
  textsOrNone,
  wholeNumber,
} from '@/util/conversions'
import {
  always,
  type ReplyRecord,
  recordAt,
  recordsOf,
  shapeRecord,
  valueAt,
} from '@/util/shapeRecord'
import { isRecord } from '@/util/values'

/**
 * Falls back to 0, so the fields that use it are plain numbers and can be compared without a check
 * for undefined.
 */
const count = orElse(wholeNumber, 0)
/**
 * Falls back to 1, not 0: a league without `startWeek` and `endWeek` then covers week 1 only, and
 * one without `numDivisions` has a single division, so `hasDivisions` is false.
 */
const countOrOne = orElse(wholeNumber, 1)

/**
 * Maps both null and a missing value to null. Other input goes to `integer`, whose result may
 * still be undefined, so callers must expect both.
 */
const integerOrNull = (sent: unknown) =>
  sent === null || sent === undefined ? null : integer(sent)

/** Returns null if there is no limit. */
const limit = (sent: unknown) => (sent === '' ? null : integerOrNull(sent))

/**
 * True if there is no limit or the limit is above zero: null or a missing field gives true, 5
 * gives true and 0 gives false.
 */
const allowsAny = (sent: unknown) => {
  const most = limit(sent)
  // The null test has to come first, because `?? 0` would also turn "no limit" into 0 and forbid
  // everything. Only an unreadable limit, which is undefined, counts as 0 here.
  return most === null || (most ?? 0) > 0
}

/**
 * The three numbers become null when absent, which keeps a slot without a bound apart from a slot
 * whose bound is 0.
 */
const ROSTER_SLOT = {
  id: always(orElse(text, ''), 'rosterSlotId'),
  min: always(integerOrNull),
  max: always(integerOrNull),
  num: always(integerOrNull),
}

const reduceToRosterSlotType = (slot: ReplyRecord) => shapeRecord(ROSTER_SLOT, slot)

/**
 * Rekeys the slots by their own id and drops the keys under which the reply sent them. If two
 * slots share an id, the later one replaces the earlier; slots without an id share the fallback id
 * and so collide too.
 */
const reduceLeagueRosterSlots = (slots: unknown) =>
  Object.fromEntries(
    recordsOf(slots).map(([, sent]) => {
      const slot = reduceToRosterSlotType(sent)
      return [slot.id, slot]
    }),
  )

/**
 * A statistic whose points can't be read stays in `stats` with 0 instead of vanishing, so a lookup
 * by its id still gives a number.
 */
const reduceLeagueScoringSettings = (scoring: unknown) => ({
  fractionalPts: isSet(valueAt(scoring, 'fractionalPts')),
  negativePts: isSet(valueAt(scoring, 'negativePts')),
  /** Statistic id → points, or yards per point. */
  stats: Object.fromEntries(
    Object.entries(recordAt(scoring, 'stats'))
      .filter(([statId]) => statId !== '')
      .map(([statId, points]) => [statId, decimal(points) ?? 0]),
  ),
})

/** Fields that the settings copy from the league itself. */
const LEAGUE_MEMBERS = {
  draftDateTime: always(text),
  draftStatus: always(text),
  leagueType: always(text),
  // Must be a number, because full leagues are found by comparing it with `maxTeams`.
  numTeams: always(count),
}

/**
 * The type `LeagueSettings` is inferred from this table, so adding, renaming or converting an
 * entry differently changes the type for its users. Some flags are derived from numbers:
 * `numWaiverDays` 2 gives `allowsWaivers` true, while 0 or a missing value gives false.
 */
const SETTINGS = {
  auctionBudget: always(amount),
  auctionNominationTime: always(amount),
  auctionBidInitialTime: always(amount),
  auctionBidResetTime: always(amount),
  allowsTrades: always(allowsAny, 'maxPlayerTradesSeason'),
  allowsWaivers: always((sent) => count(sent) > 0, 'numWaiverDays'),
  draftDate: always(text),
  draftFormat: always(text),
  draftTime: always(text),
  draftType: always(text),
  draftOrderType: always(text),
  draftPickTime: always(amount),
  draftPickTrades: always(text),
  endWeek: always(countOrOne),
  hasDivisions: always((sent) => countOrOne(sent) > 1, 'numDivisions'),
  hasPlayoffs: always(isSet, 'playoffsStartWeek'),
  isAutoActivate: always(flag),
  isFinalPlacesUpdated: always(orElse(flag, false)),
  isPreActivate: always(flag),
  isMembersInvite: always(flag),
  isPublicScoring: always(flag),
  isTradeDeadlineOver: always(flag),
  isWaiverLock: always(isTrue, 'waiverLock'),
  isWeeklyTiesAllowed: always(isTrue, 'weeklyTiesAllowed'),
  joinLeagueUrl: always(text),
  keeperLmNote: always(text),
  keeperLockType: always(text),
  keeperLockDate: always(text),
  leagueHomeUrl: always(text),
  leagueManagerUserIds: always(textsOrNone),
  maxDraftDateTime: always(text),
  maxKeeperLockDate: always(text),
  maxPlayerAddsSeason: always(amount),
  maxPlayerAddsWeek: always(amount),
  maxPlayerTradesSeason: always(limit),
  maxRosterOptionsWeek: always(amount),
  maxRosterOptionsSeason: always(amount),
  maxTeams: always(count),
  numDivisions: always(wholeNumber),
  numPlayoffTeams: always(wholeNumber),
  numTradeReviewDays: always(wholeNumber),
  numWaiverDays: always(count),
  numKeeperPlayers: always(wholeNumber),
  optimizeLineup: always(isTrue),
  playoffs: always(text),
  playoffSegmentSize: always(text),
  playoffsEndWeek: always(wholeNumber),
  playoffsStartWeek: always(wholeNumber),
  playoffsTwo: always(text),
  playoffsTwoChampionship: always(text),
  positionCategories: always(textsOrNone),
  positionIds: always(textsOrNone),
  postDraftWaivers: always(isTrue),
  /** "open" or "private". */
  publishType: always(text),
  publishNote: always(text),
  regularSeasonEndWeek: always(wholeNumber),
  regularSeasonStartWeek: always(wholeNumber),
  rosterLockType: always(text),
  rosterOptions: always(isTrue),
  rosterSlots: always(reduceLeagueRosterSlots),
  rosterSlotIds: always(textsOrNone),
  scoring: always(reduceLeagueScoringSettings),
  scoringSettingsCode: always(text),
  siteId: always(text),
  siteName: always(text),
  tradeReviewType: always(text),
  tradeDeadlineDate: always(text),
  startWeek: always(countOrOne),
  standingsTiebreaker: always(text),
  undroppableList: always((sent) => wholeNumber(sent) === 1),
  viewable: always(isTrue),
  waiverType: always(text),
  waiverBudget: always(amount),
  weeklyTiebreaker: always(text),
  winnersLeague: always(isTrue),
}

/** The league's settings in the reply; undefined if the reply lacks the league. */
export const shapeLeagueSettings = ({
  leagueId,
  settingsResponse,
}: {
  leagueId: string
  settingsResponse: unknown
}) => {
  const league = valueAt(getCurrentSeasonOrFirstGame(settingsResponse), 'leagues', leagueId)
  // Callers get undefined, not an object full of fallbacks, when the reply doesn't hold this
  // league.
  if (!isRecord(league)) return undefined
  return {
    leagueId,
    ...shapeRecord(LEAGUE_MEMBERS, league),
    ...shapeRecord(SETTINGS, recordAt(league, 'settings')),
  }
}
