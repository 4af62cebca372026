import { isRecord } from '@/util/values'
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

const chosen = (setting: string): Field => ({ setting, isTyped: false })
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
  scheduleSettings: same('playoffSegmentSize', 'startWeek'),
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
    ...same('draftDate', 'draftFormat', 'draftOrderType', 'draftPickTime', 'draftPickTrades'),
    ...same('draftType', 'keeperLockDate', 'keeperLockType', 'numKeeperPlayers'),
  },
  rosterSettings: {
    usePostDraftWaivers: chosen('postDraftWaivers'),
    useUndroppableList: chosen('undroppableList'),
    useWaiverLock: chosen('waiverLock'),
    waiverBudget: typed('waiverBudget'),
    ...same('maxPlayerAddsSeason', 'maxPlayerAddsWeek', 'numWaiverDays', 'rosterLockType'),
    ...same('waiverType'),
  },
  tradeSettings: same(
    'maxPlayerTradesSeason',
    'numTradeReviewDays',
    'tradeDeadlineDate',
    'tradeReviewType',
  ),
}

/** Where a request has a setting. */
export interface Place {
  readonly pointer: string
  readonly title?: string | undefined
}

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
  const places = new Map<string, Place>()
  for (const [group, sent] of Object.entries(attributes)) {
    for (const [name, value] of Object.entries(isRecord(sent) ? sent : {})) {
      if (group === 'scheduleSettings' && PLAYOFF_FIELDS.includes(name)) continue
      const field = GROUPS[group]?.[name]
      // The rules know no such setting and say so.
      const setting = field?.setting ?? `${group}.${name}`
      edits.set(setting, textOf(value))
      if (field?.isTyped) {
        places.set(setting, { pointer: `/data/attributes/${group}/${name}`, title: field.title })
      }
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
