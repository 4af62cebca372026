import { WEEK } from '@/util/durations'
import { dayOf } from '../newYorkTime'
import { categoryOf, isStarterSlot, ROSTER_SLOTS, slotOf } from '../rosters/slots'
import type { League } from '../types'
import { INITIAL_VALUES } from './rules/ruleTable'

/** Settings without an `initial` value in the table of rules. */
interface OtherSettings {
  isAutoActivate: boolean
  isMembersInvite: boolean
  isPublicScoring: string
  maxRosterOptionsSeason: string
  maxRosterOptionsWeek: string
  optimizeLineup: string
  publishNote: string
  publishType?: string
  rosterOptions: string
  /** Id of a tournament, whose leaderboard ranks the teams of all leagues with this id. */
  siteId?: string
  winnersLeague: string
}

/** Setting → its value, with the names and formats of the game backend's version 2. */
export type LeagueSettings = Record<keyof typeof INITIAL_VALUES, string> & OtherSettings

const OTHER_DEFAULTS: OtherSettings = {
  isAutoActivate: false,
  isMembersInvite: true,
  isPublicScoring: '0',
  maxRosterOptionsSeason: '',
  maxRosterOptionsWeek: '',
  optimizeLineup: '1',
  publishNote: '',
  rosterOptions: '0',
  winnersLeague: '0',
}

/** The settings of a new league. */
export const DEFAULT_SETTINGS: Readonly<LeagueSettings> = {
  ...INITIAL_VALUES,
  ...OTHER_DEFAULTS,
}

/** The settings of a new public league. It has no commissioner, so managers vote on trades. */
export const PUBLIC_SETTINGS: Readonly<LeagueSettings> = {
  ...DEFAULT_SETTINGS,
  tradeReviewType: 'league',
}

/**
 * `playoffSegmentSize` → the setting that holds the playoff plan. For sizes that aren't listed
 * here, the setting is `playoffs`.
 */
const PLAYOFF_SETTINGS = new Map<string, 'playoffsTwo' | 'playoffsTwoChampionship'>([
  ['two', 'playoffsTwo'],
  ['two_championship', 'playoffsTwoChampionship'],
])

export const playoffSettingOf = (segmentSize: string) =>
  PLAYOFF_SETTINGS.get(segmentSize) ?? 'playoffs'

/** The plan "15-16-4" means playoffs in weeks 15 to 16 with 4 teams. */
export const playoffPlanOf = ({ calendar, settings }: Pick<League, 'calendar' | 'settings'>) => {
  const { regularSeasonEndWeek, endWeek, playoffTeams } = calendar
  const hasPlayoffs = endWeek > regularSeasonEndWeek
  return {
    setting: playoffSettingOf(settings.playoffSegmentSize),
    plan: hasPlayoffs ? `${regularSeasonEndWeek + 1}-${endWeek}-${playoffTeams}` : '',
  }
}

/**
 * The latest day that can be the league's `keeperLockDate`: the day of the next draft. Once the
 * league has drafted, that is next year.
 */
export const lastKeeperDay = ({ draftAt, isDrafted }: Pick<League, 'draftAt' | 'isDrafted'>) => {
  if (draftAt === null) return ''
  return dayOf(isDrafted ? draftAt + 52 * WEEK : draftAt)
}

/** The settings in the backend's format, including those that the league keeps in other fields. */
export const settingsOf = (league: League): Record<string, unknown> => {
  const { startWeek, regularSeasonEndWeek, endWeek, playoffTeams } = league.calendar
  const hasPlayoffs = endWeek > regularSeasonEndWeek
  const { plan, setting: playoffSetting } = playoffPlanOf(league)
  const slotIds = ROSTER_SLOTS.map(({ id }) => id).filter((id) => league.slots[id])
  const starters = slotIds.filter(isStarterSlot)
  const categories = starters.flatMap((id) => slotOf(id)?.positions.map(categoryOf) ?? [])
  const draftTime = league.draftAt ? new Date(league.draftAt).toISOString() : ''
  const isListed = league.type === 'public' && league.password === null

  return {
    ...league.settings,
    draftDate: league.draftAt ? dayOf(league.draftAt) : '',
    draftTime,
    maxKeeperLockDate: lastKeeperDay(league),
    ...(isListed && { publishType: 'open' }),
    startWeek: String(startWeek),
    endWeek: String(endWeek),
    regularSeasonStartWeek: String(startWeek),
    regularSeasonEndWeek: String(regularSeasonEndWeek),
    playoffs: '--',
    playoffsTwo: '--',
    playoffsTwoChampionship: '--',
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
