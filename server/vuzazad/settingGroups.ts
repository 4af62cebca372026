import { isRecord } from '@/util/values'
import { titleOfRule } from '../leagues/settingOptions'
import { playoffPlanOf } from '../leagues/settings'
import type { League } from '../leagues/types'

interface Field {
  /** The name under which the league's own rules know it. */
  readonly setting: string
  /** Only what is typed can be mended in its place; any other fault is told as a whole. */
  readonly isTyped: boolean
  /** Where all faults stand in one list, this says which field has it. */
  readonly title?: string | undefined
}

/** The commissioner's tools have some names of their own. */
const chosen = (setting: string, title = titleOfRule(setting)): Field => ({
  setting,
  isTyped: false,
  title,
})
const typed = (setting: string, title?: string): Field => ({ setting, isTyped: true, title })

const same = (...names: string[]) => Object.fromEntries(names.map((name) => [name, chosen(name)]))

/** The groups of version 3, and what version 2 calls their fields. */
const GROUPS: Readonly<Record<string, Readonly<Record<string, Field>>>> = {
  basicSettings: {
    isAutoActivate: chosen('autoActivate'),
    isViewable: chosen('viewable'),
    name: typed('leagueName', 'League Name'),
    password: typed('leaguePassword', 'League Password'),
    ...same('maxTeams'),
  },
  scheduleSettings: {
    startWeek: chosen('startWeek', 'League Start'),
    ...same('playoffSegmentSize'),
  },
  scoringSettings: {
    isWeeklyTiesAllowed: chosen('weeklyTiesAllowed'),
    ...same('standingsTiebreaker', 'weeklyTiebreaker'),
  },
  draftSettings: {
    auctionBidInitialTime: typed('auctionBidInitialTime'),
    auctionBidResetTime: typed('auctionBidResetTime'),
    auctionBudget: typed('auctionBudget'),
    auctionNominationTime: typed('auctionNominationTime'),
    draftDateTime: chosen('draftDateAndTime'),
    keeperLmNote: typed('keeperLmNote'),
    keeperLockDate: chosen('keeperLockDate', 'Other Date'),
    keeperLockType: chosen('keeperLockType', 'Keeper Lock Date'),
    numKeeperPlayers: chosen('numKeeperPlayers', 'Keepers Per Team'),
    ...same('draftDate', 'draftFormat', 'draftOrderType', 'draftPickTime', 'draftPickTrades'),
    ...same('draftType'),
  },
  rosterSettings: {
    maxPlayerAddsSeason: chosen('maxPlayerAddsSeason', 'Max Adds Per Season'),
    maxPlayerAddsWeek: chosen('maxPlayerAddsWeek', 'Max Adds Per Week'),
    usePostDraftWaivers: chosen('postDraftWaivers', 'Post-Draft Players'),
    useUndroppableList: chosen('undroppableList', 'Top Players Undroppable'),
    useWaiverLock: chosen('waiverLock', 'Lock Free Agents on Gametime'),
    waiverBudget: typed('waiverBudget', 'Seasonal Budget'),
    ...same('numWaiverDays', 'rosterLockType', 'waiverType'),
  },
  tradeSettings: {
    maxPlayerTradesSeason: chosen('maxPlayerTradesSeason', 'Max Trades Per Season'),
    ...same('numTradeReviewDays', 'tradeDeadlineDate', 'tradeReviewType'),
  },
}

/** Where a request has a setting, and what its form calls it. */
export interface Place {
  readonly pointer: string
  readonly title?: string | undefined
}

/** What no field of a request says by itself. */
const IMPLIED: readonly (readonly [setting: string, place: Place])[] = [
  'draftDate',
  'playoffWeeksAndNumTeams',
].map((setting) => [setting, { pointer: '', title: titleOfRule(setting) }])

const PLAYOFF_FIELDS = ['playoffStartWeek', 'playoffEndWeek', 'numPlayoffTeams']

const textOf = (value: unknown) => {
  if (typeof value === 'boolean') return value ? '1' : '0'
  return value === null || value === undefined ? '' : String(value)
}

/** Version 3 sends in three fields what the rules hold as one: "15-16-4", or nothing. */
const playoffPlan = (league: League, schedule: Readonly<Record<string, unknown>>) => {
  const held = playoffPlanOf(league).plan.split('-')
  const parts = PLAYOFF_FIELDS.map((name, index) => textOf(schedule[name] ?? held[index]))
  return Number(parts.at(-1)) > 0 ? parts.join('-') : ''
}

/** What a request wants to change, and where in it each setting stands. */
export const readSettingGroups = (
  league: League,
  attributes: Readonly<Record<string, unknown>>,
) => {
  const edits = new Map<string, string>()
  const places = new Map(IMPLIED)
  for (const [group, sent] of Object.entries(attributes)) {
    for (const [name, value] of Object.entries(isRecord(sent) ? sent : {})) {
      if (group === 'scheduleSettings' && PLAYOFF_FIELDS.includes(name)) continue
      const field = GROUPS[group]?.[name]
      // The rules know no such setting and say so.
      const setting = field?.setting ?? `${group}.${name}`
      edits.set(setting, textOf(value))
      const pointer = field?.isTyped ? `/data/attributes/${group}/${name}` : ''
      places.set(setting, { pointer, title: field?.title })
    }
  }
  const { scheduleSettings } = attributes
  if (isRecord(scheduleSettings) && PLAYOFF_FIELDS.some((name) => name in scheduleSettings)) {
    edits.set('playoffWeeksAndNumTeams', playoffPlan(league, scheduleSettings))
  }
  // Another kind of draft has its own days, so the old one doesn't count any longer.
  const draftType = edits.get('draftType')
  const isNewType = draftType !== undefined && draftType !== league.settings.draftType
  if (isNewType && !edits.has('draftDate') && !edits.has('draftDateAndTime')) {
    edits.set('draftDate', '')
  }
  return { edits, places }
}
