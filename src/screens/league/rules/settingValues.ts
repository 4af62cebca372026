import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings } from '@/domain/league/types'
import { dateOption, parseDateWithNoTime } from '@/util/dateOptions'
import { isValidDate } from '@/util/dates'
import { doesExist } from '@/util/values'
import { isLiveDraft } from './draftTimeChoices'

export type Catalogue = GameState['settings']

type PlayoffSetting = 'playoffs' | 'playoffsTwo' | 'playoffsTwoChampionship'

/** How many weeks a playoff matchup takes → the setting with the weeks and the number of teams. */
export const PLAYOFF_SEGMENT_SETTING_KEYS: Readonly<Record<string, PlayoffSetting>> = {
  one: 'playoffs',
  two: 'playoffsTwo',
  two_championship: 'playoffsTwoChampionship',
}

const NO_PLAYOFFS = '--'

/** What stands where neither the league nor the catalogue says anything. */
export const LEAGUE_SETTING_CLIENT_DEFAULTS = {
  auctionBidInitialTime: '45',
  auctionBidResetTime: '10',
  auctionBudget: '200',
  auctionNominationTime: '45',
  draftPickTime: '90',
  maxPlayerTradesSeason: '',
  numTradeReviewDays: 2,
  numWaiverDays: 1,
  standingsTiebreaker: 'head_to_head',
  tradeDeadlineDate: '',
  waiverBudget: '',
  waiverType: 'standings',
  weeklyTiebreaker: 'bench',
} as const

type Fallback = keyof typeof LEAGUE_SETTING_CLIENT_DEFAULTS

const isGiven = (value: unknown) => doesExist(value) && value !== '' && !Number.isNaN(value)

/** The end of the day that a text names; null when it names none. */
export const endOfDay = (day: string | null | undefined) => {
  const end = parseDateWithNoTime(day)
  end?.setHours(23, 59, 59)
  return isValidDate(end) ? end : null
}

interface Sources {
  readonly catalogue: Catalogue
  readonly leagueName: string | null | undefined
  readonly leagueSettings: LeagueSettings
}

export const getPlayoffPlan = (settings: LeagueSettings) => {
  const key = PLAYOFF_SEGMENT_SETTING_KEYS[settings.playoffSegmentSize ?? '']
  const plan = key && settings[key]
  return plan && plan !== NO_PLAYOFFS ? plan : ''
}

/** The choices with the league's own playoffs: a short season has some that no other league offers. */
export const withOwnPlan = (catalogue: Catalogue, settings: LeagueSettings): Catalogue => {
  const key = PLAYOFF_SEGMENT_SETTING_KEYS[settings.playoffSegmentSize || 'one']
  const held = key && catalogue?.[key]
  const plan = getPlayoffPlan(settings)
  if (!held || !plan || held.options?.[plan]) return catalogue
  const [first, last, teams] = plan.split('-')
  const options = { ...held.options, [plan]: `Weeks ${first} to ${last}, ${teams} teams` }
  return { ...catalogue, [key]: { ...held, options } }
}

const getKeeperLockDate = ({ keeperLockDate, keeperLockType }: LeagueSettings) =>
  keeperLockDate && keeperLockType !== 'draft_date' && endOfDay(keeperLockDate)
    ? keeperLockDate
    : ''

/** A live draft is on the day on which it begins here; the league's own may be the one before. */
const getDraftDate = ({ draftDate, draftTime, draftType }: LeagueSettings) =>
  (isLiveDraft(draftType ?? '') && dateOption(draftTime).value) || (draftDate ?? '')

/** The values that the editor begins with, each under the name by which it is saved. */
export const getInitialState = ({ catalogue, leagueName, leagueSettings: league }: Sources) => {
  const initialOf = (key: Fallback) =>
    [league[key], catalogue?.[key]?.default].find(isGiven) ?? LEAGUE_SETTING_CLIENT_DEFAULTS[key]
  const textOf = (key: Fallback) => String(initialOf(key))
  const numberOf = (key: Fallback) => Number(initialOf(key))
  return {
    auctionBidInitialTime: textOf('auctionBidInitialTime'),
    auctionBidResetTime: textOf('auctionBidResetTime'),
    auctionBudget: textOf('auctionBudget'),
    auctionNominationTime: textOf('auctionNominationTime'),
    autoActivate: league.isAutoActivate ?? false,
    draftDate: getDraftDate(league),
    draftFormat: league.draftFormat ?? '',
    draftOrderType: league.draftOrderType ?? '',
    draftPickTime: textOf('draftPickTime'),
    draftPickTrades: league.draftPickTrades ?? '',
    draftTime: league.draftTime ?? '',
    draftType: league.draftType ?? '',
    keeperLockDate: getKeeperLockDate(league),
    keeperLockType: league.keeperLockType ?? '',
    leagueName: leagueName ?? '',
    maxPlayerAddsSeason: String(league.maxPlayerAddsSeason ?? ''),
    maxPlayerAddsWeek: String(league.maxPlayerAddsWeek ?? ''),
    maxPlayerTradesSeason: textOf('maxPlayerTradesSeason'),
    maxTeams: league.maxTeams,
    numKeeperPlayers: league.numKeeperPlayers || 0,
    numTradeReviewDays: numberOf('numTradeReviewDays'),
    numWaiverDays: numberOf('numWaiverDays'),
    playoffSegmentSize: league.playoffSegmentSize || 'one',
    playoffWeeksAndNumTeams: getPlayoffPlan(league),
    // The catalogue offers it under "0" and "1".
    postDraftWaivers: league.postDraftWaivers ? '1' : '0',
    rosterLockType: league.rosterLockType || 'first_game',
    standingsTiebreaker: textOf('standingsTiebreaker'),
    startWeek: league.startWeek,
    tradeDeadlineDate: textOf('tradeDeadlineDate'),
    tradeReviewType: league.tradeReviewType ?? '',
    undroppableList: Number(league.undroppableList),
    viewable: league.viewable,
    waiverBudget: textOf('waiverBudget'),
    waiverLock: Number(league.isWaiverLock),
    waiverType: textOf('waiverType'),
    weeklyTiebreaker: textOf('weeklyTiebreaker'),
    weeklyTiesAllowed: Number(league.isWeeklyTiesAllowed),
  }
}

export type SettingValues = ReturnType<typeof getInitialState>
export type SettingKey = keyof SettingValues
