/*
 * Holds the default choices and turns a league into one record of settings. `settingsOf` starts
 * with the stored choices and lays over them what follows from the calendar, the draft, the slots
 * and the scoring, so that derived values win. `playoffPlanOf` and `lastKeeperDay` work out two of
 * these from the calendar and the draft instead of having them stored.
 */
import { WEEK } from '@/util/durations'
import { categoryOf, isStarterSlot, ROSTER_SLOTS, slotOf } from './slots'
import type { League } from './types'

/** The choices that a commissioner can change, as the backend writes them. */
export const DEFAULT_SETTINGS: Readonly<Record<string, unknown>> = {
  auctionBudget: '200',
  auctionNominationTime: '45',
  auctionBidInitialTime: '45',
  auctionBidResetTime: '10',
  draftFormat: 'standard',
  draftOrderType: 'snake',
  draftPickTime: '90',
  draftPickTrades: 'no',
  draftType: 'live',
  isAutoActivate: false,
  isMembersInvite: true,
  isPublicScoring: '0',
  keeperLmNote: '',
  keeperLockDate: '',
  keeperLockType: 'draft_date',
  maxPlayerAddsSeason: '',
  maxPlayerAddsWeek: '',
  maxPlayerTradesSeason: '',
  maxRosterOptionsSeason: '',
  maxRosterOptionsWeek: '',
  numKeeperPlayers: '0',
  numTradeReviewDays: '2',
  numWaiverDays: '1',
  optimizeLineup: '1',
  playoffSegmentSize: 'one',
  playoffsTwo: '--',
  playoffsTwoChampionship: '--',
  postDraftWaivers: '1',
  publishNote: '',
  rosterLockType: 'game_time',
  rosterOptions: '0',
  standingsTiebreaker: 'head_to_head',
  tradeDeadlineDate: '',
  tradeReviewType: 'commish',
  undroppableList: '0',
  viewable: '0',
  waiverBudget: '100',
  waiverLock: '1',
  waiverType: 'standings',
  weeklyTiebreaker: 'bench',
  weeklyTiesAllowed: '1',
  winnersLeague: '0',
}

/** Which setting tells of the playoffs, by how long a matchup takes. */
const PLAYOFF_SETTINGS = new Map<unknown, string>([
  ['two', 'playoffsTwo'],
  ['two_championship', 'playoffsTwoChampionship'],
])

/**
 * 'one' has no entry in the map, so it and any unknown length lead to `playoffs`.
 */
export const playoffSettingOf = (segmentSize: unknown) =>
  PLAYOFF_SETTINGS.get(segmentSize) ?? 'playoffs'

/** First week, last week and number of teams: "15-16-4"; empty without playoffs. */
export const playoffPlanOf = ({ calendar, settings }: Pick<League, 'calendar' | 'settings'>) => {
  const { regularSeasonEndWeek, endWeek, playoffTeams } = calendar
  // A regular season that ends with week 14 and a last week of 16 give '15-16-4' for 4 teams; if
  // the last week is 14 as well, there are no playoffs.
  const hasPlayoffs = endWeek > regularSeasonEndWeek
  return {
    setting: playoffSettingOf(settings.playoffSegmentSize),
    plan: hasPlayoffs ? `${regularSeasonEndWeek + 1}-${endWeek}-${playoffTeams}` : '',
  }
}

/** Keepers are named before the next draft, which is a year away when this year's is over. */
export const lastKeeperDay = ({ draftAt, isDrafted }: League) => {
  if (draftAt === null) return ''
  // 52 weeks are 364 days, so the next draft is taken to fall on the same day of the week. The ISO
  // form lets callers compare days as strings.
  return new Date(isDrafted ? draftAt + 52 * WEEK : draftAt).toISOString().slice(0, 10)
}

/** All of a league's settings as the backend sends them: its choices and what follows from it. */
export const settingsOf = (league: League): Record<string, unknown> => {
  const { startWeek, regularSeasonEndWeek, endWeek, playoffTeams } = league.calendar
  const hasPlayoffs = endWeek > regularSeasonEndWeek
  const { plan, setting: playoffSetting } = playoffPlanOf(league)
  const slotIds = ROSTER_SLOTS.map(({ id }) => id).filter((id) => league.slots[id])
  const starters = slotIds.filter(isStarterSlot)
  // Several slots can lead to the same category; the set further down removes the repeats and
  // keeps the order.
  const categories = starters.flatMap((id) => slotOf(id)?.positions.map(categoryOf) ?? [])
  const draftTime = league.draftAt ? new Date(league.draftAt).toISOString() : ''
  const isListed = league.type === 'public' && league.password === null

  // The order matters: `playoffs` is '--' until the computed key after it writes the plan. With
  // two-week matchups that key is `playoffsTwo`, and `playoffs` stays '--'; without playoffs the
  // key gets '--' as well.
  return {
    ...league.settings,
    draftDate: draftTime.slice(0, 10),
    draftTime,
    maxKeeperLockDate: lastKeeperDay(league),
    ...(isListed && { publishType: 'open' }),
    startWeek: String(startWeek),
    endWeek: String(endWeek),
    regularSeasonStartWeek: String(startWeek),
    regularSeasonEndWeek: String(regularSeasonEndWeek),
    playoffs: '--',
    [playoffSetting]: plan || '--',
    playoffsStartWeek: hasPlayoffs ? String(regularSeasonEndWeek + 1) : '',
    playoffsEndWeek: hasPlayoffs ? String(endWeek) : '',
    numPlayoffTeams: String(playoffTeams),
    isFinalPlacesUpdated: league.phase === 'finished',
    leagueManagerUserIds: league.managerUserIds,
    maxTeams: String(league.maxTeams),
    numDivisions: String(league.divisions.length),
    positionCategories: [...new Set(categories)],
    positionIds: starters,
    rosterSlotIds: slotIds,
    rosterSlots: Object.fromEntries(
      slotIds.map((id) => [id, { rosterSlotId: id, num: String(league.slots[id]) }]),
    ),
    scoring: {
      fractionalPts: league.scoring.countsFractions,
      negativePts: league.scoring.countsNegatives,
      stats: league.scoring.values,
    },
  }
}
