/*
 * Describes the leagues that exist when the server starts and works out which weeks they play. The
 * plans are plain data and name a stage, such as 'playoffs now', instead of fixed weeks.
 * `calendarOf` turns that stage and the current week into a calendar, and passes leagues that
 * haven't drafted on to `lateCalendar`. Both build on the same whole-season calendar and copy it,
 * so one league's calendar can't change another's.
 */
import { LAST_WEEK } from '../season/calendar'
import type { Person } from '../season/types'
import { FOUNDER, MAIN_USER, TRADER } from './owners'
import type { SCORINGS } from './scoring'
import type { LeagueSettings } from './settings/settings'
import type { LeagueCalendar, SlotCounts } from './types'

/**
 * Slot id → number of places on a roster. The standard table adds up to 16 places, the one with
 * defenders to 18. `satisfies` checks both tables but keeps their exact keys, so a misspelt key
 * doesn't compile.
 */
const SLOTS = {
  standard: { 1: 1, 2: 2, 3: 2, 4: 1, 5: 1, 7: 1, 8: 1, 20: 6, 21: 1 },
  defenders: { 1: 1, 2: 2, 3: 2, 4: 1, 10: 1, 7: 1, 8: 1, 14: 1, 20: 6, 21: 2 },
} satisfies Record<string, SlotCounts>

export const STANDARD_SLOTS: SlotCounts = SLOTS.standard

export interface LeaguePlan {
  readonly name: string
  readonly type: 'private' | 'public'
  /**
   * Size of a full league; `teams` stays at or below it. The two plans with free places, 7 of 12
   * and 4 of 10, are both before their draft.
   */
  readonly maxTeams: number
  /** Number of teams when the server starts. */
  readonly teams: number
  /**
   * Relative to the week that `calendarOf` is given, so the same plan works at different times of
   * the season. A new value needs its own branch or entry there.
   */
  readonly course:
    | 'whole season'
    | 'playoffs now'
    | 'already over'
    | 'before the draft'
    | 'about to draft'
  /**
   * Tied to the keys of the scoring table, so a plan can't name a scoring that doesn't exist
   * there.
   */
  readonly scoring: keyof typeof SCORINGS
  readonly slots: SlotCounts
  /** A user with an account who has a team here. */
  readonly user: {
    readonly person: Person
    readonly team: string
    readonly isCommissioner?: true
  } | null
  /** Names of at least two divisions; default: a single one. */
  readonly divisions?: readonly string[]
  /** The league existed last season, so its teams can keep players. */
  readonly isRenewed?: true
  /** Settings that differ from the defaults. */
  readonly settings?: Readonly<Partial<LeagueSettings>>
}

/** Settings of the planned leagues, unless a plan has its own. */
export const PLANNED_SETTINGS: Readonly<Partial<LeagueSettings>> = {
  auctionBidInitialTime: '20',
  auctionNominationTime: '30',
  numWaiverDays: '2',
  standingsTiebreaker: 'points_for',
}

/**
 * Settings are strings, even the numeric ones, and a plan lists just those that differ.
 * `playoffSegmentSize` also shapes the calendar of a league that has drafted.
 */
export const LEAGUE_PLANS: readonly LeaguePlan[] = [
  {
    name: 'Sunday Couch Coaches',
    type: 'private',
    maxTeams: 10,
    teams: 10,
    course: 'whole season',
    scoring: 'reception',
    slots: SLOTS.standard,
    user: { person: MAIN_USER, team: 'Vale of Cheers', isCommissioner: true },
  },
  {
    name: 'The Overtime Society',
    type: 'private',
    maxTeams: 12,
    teams: 12,
    course: 'whole season',
    scoring: 'defenders',
    slots: SLOTS.defenders,
    user: { person: MAIN_USER, team: 'Robin Goodfellows' },
    settings: {
      waiverType: 'season budget',
      undroppableList: '1',
      maxPlayerAddsWeek: '5',
      maxPlayerAddsSeason: '30',
    },
  },
  {
    name: 'Lunch Break Legends',
    type: 'private',
    maxTeams: 10,
    teams: 10,
    course: 'playoffs now',
    scoring: 'wholePoints',
    slots: SLOTS.standard,
    user: { person: MAIN_USER, team: 'Sandwich Formation' },
    settings: {
      siteId: '45',
      playoffSegmentSize: 'two',
      rosterLockType: 'first_game',
      waiverType: 'week budget',
    },
  },
  {
    name: 'Early Bird Cup',
    type: 'private',
    maxTeams: 10,
    teams: 10,
    course: 'already over',
    scoring: 'standard',
    slots: SLOTS.standard,
    user: { person: MAIN_USER, team: 'Dawn Chorus' },
    settings: { playoffSegmentSize: 'two_championship' },
  },
  {
    name: 'Second Chance Draft Club',
    type: 'private',
    maxTeams: 10,
    teams: 10,
    course: 'before the draft',
    scoring: 'reception',
    slots: SLOTS.standard,
    user: { person: MAIN_USER, team: 'Vale and Hearty' },
  },
  {
    name: 'Open House League',
    type: 'public',
    maxTeams: 12,
    teams: 7,
    course: 'before the draft',
    scoring: 'standard',
    slots: SLOTS.standard,
    user: null,
    settings: { tradeReviewType: 'league' },
  },
  {
    name: 'The Ballot Box',
    type: 'private',
    maxTeams: 10,
    teams: 10,
    course: 'whole season',
    scoring: 'reception',
    slots: SLOTS.standard,
    user: { person: TRADER, team: 'Swing Voters' },
    divisions: ['Early Risers', 'Night Owls'],
    settings: { tradeReviewType: 'league' },
  },
  {
    name: 'Handshake Dynasty',
    type: 'private',
    maxTeams: 10,
    teams: 10,
    course: 'whole season',
    scoring: 'standard',
    slots: SLOTS.standard,
    user: { person: TRADER, team: 'Future Picks' },
    settings: { draftPickTrades: 'in-season', numKeeperPlayers: '3', tradeReviewType: '' },
  },
  {
    name: 'Twenty Is a Crowd',
    type: 'private',
    maxTeams: 20,
    teams: 20,
    course: 'whole season',
    scoring: 'reception',
    slots: SLOTS.standard,
    user: { person: TRADER, team: 'Elbow Room' },
    settings: { draftFormat: 'auction', waiverType: 'season budget' },
  },
  {
    name: 'First Draft Friends',
    type: 'private',
    maxTeams: 10,
    teams: 4,
    course: 'before the draft',
    scoring: 'reception',
    slots: SLOTS.standard,
    user: { person: FOUNDER, team: 'Ready When You Are', isCommissioner: true },
  },
]

/**
 * Weeks 1 to 15 are the regular season; 16 and 17 are the semifinals and the final of four teams.
 */
const WHOLE_SEASON: LeagueCalendar = {
  startWeek: 1,
  regularSeasonEndWeek: 15,
  endWeek: 17,
  playoffTeams: 4,
}

/**
 * Calendar of a league that starts in the week after `week`, with playoffs if there is enough time.
 */
export const lateCalendar = (week: number): LeagueCalendar => {
  // In the last week there is no week after it, so the league starts in that week and lasts just
  // that long.
  const startWeek = Math.min(week + 1, LAST_WEEK)
  // At least two regular weeks must remain before the playoffs. After week 13 the league starts in
  // week 14 and keeps the playoffs in 16 and 17; after week 14 it would start in week 15, so it
  // runs without playoffs to the last week.
  return startWeek < WHOLE_SEASON.regularSeasonEndWeek
    ? { ...WHOLE_SEASON, startWeek }
    : { startWeek, regularSeasonEndWeek: LAST_WEEK, endWeek: LAST_WEEK, playoffTeams: 0 }
}

/** `playoffSegmentSize` → how many weeks the semifinals and the final take together. */
const PLAYOFF_WEEKS = new Map([
  ['two', 4],
  ['two_championship', 3],
])

/**
 * Some leagues are shorter, so that there are playoffs and finished leagues early in the season.
 */
export const calendarOf = (
  { course, settings }: Pick<LeaguePlan, 'course' | 'settings'>,
  week: number,
): LeagueCalendar => {
  // These leagues have no games behind them, so they start in the future. They must leave here,
  // because the lookup by course below has no entry for them.
  if (course === 'before the draft' || course === 'about to draft') return lateCalendar(week)
  // Without a setting, or with one that the map doesn't have, each of the two rounds takes one
  // week, 2 in all.
  const playoffWeeks = PLAYOFF_WEEKS.get(settings?.playoffSegmentSize ?? '') ?? 2
  // 'playoffs now' puts the current week inside the playoffs. In week 8 with four playoff weeks
  // the end is 8 + 2 = 10, so the regular season ends in week 6 and week 8 is the second one of
  // the semifinals. With two playoff weeks the end is 9, and week 8 is the semifinal.
  const endWeek = {
    'whole season': WHOLE_SEASON.endWeek,
    'playoffs now': Math.min(LAST_WEEK, week + Math.floor(playoffWeeks / 2)),
    'already over': week - 1,
  }[course]
  // A league that is too short for playoffs lasts the whole season instead.
  const lastWeek = endWeek > playoffWeeks ? endWeek : WHOLE_SEASON.endWeek
  // The playoffs take the last weeks. For 'playoffs now' in week 2 with four playoff weeks, the
  // end would be 4, which leaves no regular season; the league then gets weeks 1 to 13 and
  // playoffs from 14 to 17.
  return {
    ...WHOLE_SEASON,
    regularSeasonEndWeek: lastWeek - playoffWeeks,
    endWeek: lastWeek,
  }
}

/**
 * Names are split at each bar and each line break, together with the indentation after it. A bar
 * at the end of a line would therefore add an empty name, and so would the first line break
 * without `trim`.
 */
export const TEAM_NAMES = `
  Punt Intended|Third and Wrong|Sack Lunch|The Long Snappers|Hail Larry|Turf Burn
  Fumble Bees|Blitz and Giggles|Snap Decisions|Goal Line Grandmas|Clock Mismanagement|Flag Planters
  Two Minute Warnings|Pigskin Pilots|Couch Captains|Wishful Linking|Flat Route Society
  Encroachment Issues|Onside Trick|Kick and Tell|Bye Week Bandits|Huddle Muddle|Zone of Comfort
  Loose Laces|Play Action Heroes|Motion Sickness|The Waiver Wizards|Pylon Pilots
  Benchwarmers Club|End Zone Dwellers|False Start Again|Audible Gasps|The Fair Catchers
  Screen Pass Time|Gridiron Gardeners|Victory Deformation|Deep Threat Level|Taunting Permit
  Cover Zero Hour|Down by Contact`
  .trim()
  .split(/\||\n\s*/)
