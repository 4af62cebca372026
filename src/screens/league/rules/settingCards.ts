import {
  getNumberChoices,
  getSettingChoices,
  type SettingChoice,
} from '@/domain/game/settingChoices'
import { LEARN_MORE, type LearnMoreTopic } from '../help/learnMore'
import {
  getDraftDateOptions,
  getDraftTimeOptions,
  isAutoDraft,
  isLiveDraft,
} from './draftTimeChoices'
import type { RulesDesk } from './settingChange'
import {
  LEAGUE_SETTING_CLIENT_DEFAULTS,
  PLAYOFF_SEGMENT_SETTING_KEYS,
  type SettingKey,
  type SettingValues,
} from './settingValues'

type KeyOf<Kind> = {
  [Key in SettingKey]: SettingValues[Key] extends Kind ? Key : never
}[SettingKey]

type Test = (values: SettingValues) => boolean
type Offer = (
  values: SettingValues,
  desk: RulesDesk,
  key: SettingKey,
) => readonly SettingChoice<number | string>[]

interface Common {
  readonly label: string
  readonly accessibilityLabel: string
  /** For those who make the rules; nobody else can change anything. */
  readonly isEnabled?: Test
  readonly isShown?: Test
}

export interface ChoiceRow extends Common {
  readonly control: 'choice'
  readonly key: KeyOf<number | string>
  readonly getChoices: Offer
}

export interface SwitchRow extends Common {
  readonly control: 'switch'
  readonly key: KeyOf<boolean>
  readonly explanation: string
}

export interface TextRow extends Common {
  readonly control: 'text'
  readonly key: KeyOf<string>
}

export interface DayRow extends Omit<Common, 'accessibilityLabel'> {
  readonly control: 'day'
  readonly key: KeyOf<string>
  readonly getLastDay: (desk: RulesDesk) => string | null | undefined
}

export type SettingRow = ChoiceRow | DayRow | SwitchRow | TextRow

export interface CardOfSettings {
  readonly title: string
  readonly explanation?: string
  readonly topic?: LearnMoreTopic
  readonly rows: readonly SettingRow[]
}

const fromCatalogue: Offer = (_values, { catalogue }, key) =>
  getSettingChoices(catalogue?.[key]?.options)

const numbersFromCatalogue: Offer = (_values, { catalogue }, key) =>
  getNumberChoices(catalogue?.[key]?.options)

const choice = (
  key: ChoiceRow['key'],
  label: string,
  accessibilityLabel: string,
  { getChoices = fromCatalogue, ...tests }: Partial<ChoiceRow> = {},
): ChoiceRow => ({ control: 'choice', key, label, accessibilityLabel, getChoices, ...tests })

const numberChoice: typeof choice = (key, label, accessibilityLabel, tests) =>
  choice(key, label, accessibilityLabel, { getChoices: numbersFromCatalogue, ...tests })

const text = (
  key: TextRow['key'],
  label: string,
  accessibilityLabel: string,
  isEnabled: Test,
): TextRow => ({ control: 'text', key, label, accessibilityLabel, isEnabled })

const toggle = (
  key: SwitchRow['key'],
  label: string,
  accessibilityLabel: string,
  explanation: string,
): SwitchRow => ({ control: 'switch', key, label, accessibilityLabel, explanation })

const isStandardDraft: Test = ({ draftFormat }) => draftFormat === 'standard'
const isAuction: Test = ({ draftFormat }) => draftFormat === 'auction'
const hasKeepers: Test = ({ numKeeperPlayers }) => numKeeperPlayers !== 0
const hasWaivers: Test = ({ numWaiverDays }) => numWaiverDays !== 0
const hasTradeReview: Test = ({ tradeReviewType }) => tradeReviewType !== ''

const LEAGUE_START: CardOfSettings = {
  title: 'League Start',
  rows: [
    numberChoice('startWeek', 'Start Week', 'Select start week dropdown'),
    toggle(
      'autoActivate',
      'Auto-Activate next year',
      'Auto activate toggle',
      'Automatically activates your league next year with the same teams and settings.',
    ),
    toggle(
      'viewable',
      'Viewable by public',
      'Viewable by public toggle',
      'League, teams, standings and stats are viewable but not editable by the public through website. QOR Razedod Default is Not Viewable.',
    ),
  ],
}

const TEAMS: CardOfSettings = {
  title: 'Teams and Divisions',
  explanation:
    'More teams typically means less QOR superstars per team. Divisions can create interesting playoff qualifications and rivalries.',
  topic: LEARN_MORE.TEAMS_AND_DIVISIONS,
  rows: [numberChoice('maxTeams', 'Teams', 'Max number of teams dropdown')],
}

const DRAFT: CardOfSettings = {
  title: 'Draft',
  explanation: 'The means by which team managers will draft players onto their team.',
  topic: LEARN_MORE.DRAFT,
  rows: [
    choice('draftType', 'Draft Type', 'Draft type dropdown'),
    choice('draftDate', 'Draft Date', 'Draft date dropdown', {
      getChoices: ({ draftType }, { draftTimes }) => getDraftDateOptions(draftType, draftTimes),
      isShown: ({ draftType }) => isLiveDraft(draftType) || isAutoDraft(draftType),
    }),
    choice('draftTime', 'Draft Time', 'Draft time dropdown', {
      getChoices: (values, { draftTimes }) => getDraftTimeOptions(values, draftTimes),
      isShown: ({ draftType }) => isLiveDraft(draftType),
    }),
    choice('draftFormat', 'Draft Format', 'Draft format dropdown'),
    choice('draftOrderType', 'Draft Order', 'Draft order dropdown', {
      isEnabled: isStandardDraft,
    }),
    choice('draftPickTime', 'Time Per Pick', 'Time per pick dropdown', {
      isEnabled: isStandardDraft,
    }),
    text('auctionBudget', 'Budget', 'Budget text field', isAuction),
    text(
      'auctionNominationTime',
      'Nomination Time Limit (sec)',
      'Nomination time limit in seconds text field',
      isAuction,
    ),
    text(
      'auctionBidInitialTime',
      'Offer Time (sec)',
      'Offer time in seconds text field',
      isAuction,
    ),
    text(
      'auctionBidResetTime',
      'Offer Reset Time (sec)',
      'Offer reset time in seconds text field',
      isAuction,
    ),
  ],
}

const ROSTERS: CardOfSettings = {
  title: 'Rosters',
  explanation:
    'Choose when managers can edit their starting lineup. Add to the strategic challenge by allowing managers to keep players for next year. Visit our website to edit the roster position types and amounts.',
  topic: LEARN_MORE.ROSTERS,
  rows: [
    choice('rosterLockType', 'Roster Lock Type', 'Roster lock type dropdown'),
    numberChoice('numKeeperPlayers', 'Keepers', 'Keepers dropdown'),
    choice('keeperLockType', 'Keeper Lock Type', 'Keeper lock type dropdown', {
      isEnabled: hasKeepers,
    }),
    {
      control: 'day',
      key: 'keeperLockDate',
      label: 'Keeper Lock Date',
      getLastDay: ({ leagueSettings }) => leagueSettings.maxKeeperLockDate,
      isEnabled: hasKeepers,
      isShown: ({ keeperLockType }) => keeperLockType !== 'draft_date',
    },
    choice('draftPickTrades', 'Allow Draft Pick Trades', 'Allow draft pick trades dropdown', {
      isEnabled: hasKeepers,
    }),
  ],
}

const TIES: CardOfSettings = {
  title: 'Ties',
  explanation: 'Defines how teams win the league championship and ties are resolved.',
  topic: LEARN_MORE.TIES,
  rows: [
    choice('standingsTiebreaker', 'Standings Tiebreaker', 'Standings tiebreaker dropdown'),
    numberChoice('weeklyTiesAllowed', 'Allow Matchup Ties', 'Allow matchup ties dropdown'),
    choice('weeklyTiebreaker', 'Matchup Tiebreaker', 'Matchup tiebreaker dropdown', {
      isEnabled: ({ weeklyTiesAllowed }) => weeklyTiesAllowed === 0,
    }),
  ],
}

const WAIVERS: CardOfSettings = {
  title: 'Waivers, Adds, Drops',
  explanation:
    'The rules by which team managers can add players which don’t belong to any other team. Choosing a waiver budget adds to the strategy of the game and is considered the optimal way to play by vuzazad pros.',
  topic: LEARN_MORE.WAIVERS_ADDS_DROPS,
  rows: [
    choice('postDraftWaivers', 'Post Draft Players', 'Post draft players dropdown'),
    numberChoice('numWaiverDays', 'Waiver Period', 'Waiver period dropdown'),
    choice('waiverType', 'Waiver Type', 'Waiver type dropdown', { isEnabled: hasWaivers }),
    text(
      'waiverBudget',
      'Waiver Budget',
      'Waiver budget text field',
      (values) => hasWaivers(values) && values.waiverType === 'season budget',
    ),
    numberChoice('waiverLock', 'Free Agent Lock Type', 'Free agent lock type dropdown'),
    choice('maxPlayerAddsWeek', 'Max Adds per Week', 'Max adds per week dropdown'),
    choice('maxPlayerAddsSeason', 'Max Adds per Season', 'Max adds per season dropdown'),
    numberChoice('undroppableList', 'Undroppable List', 'Undroppable list dropdown'),
  ],
}

const TRADES: CardOfSettings = {
  title: 'Trades',
  explanation:
    'The rules by which team managers exchange players and how the commissioner or league approve.',
  topic: LEARN_MORE.TRADES,
  rows: [
    choice('tradeReviewType', 'Trade Review Type', 'Trade review type dropdown'),
    choice('numTradeReviewDays', 'Trade Reject Time', 'Trade reject time dropdown', {
      getChoices: (values, { catalogue }) =>
        hasTradeReview(values)
          ? getNumberChoices(
              catalogue?.numTradeReviewDays?.options,
              String(LEAGUE_SETTING_CLIENT_DEFAULTS.numTradeReviewDays),
            )
          : [],
      isEnabled: hasTradeReview,
    }),
    choice('tradeDeadlineDate', 'Trade Deadline', 'Trade deadline dropdown'),
    choice('maxPlayerTradesSeason', 'Max Trades per Season', 'Max trades per season dropdown'),
  ],
}

const PLAYOFFS: CardOfSettings = {
  title: 'Playoffs',
  explanation: 'Post-season games which decide who wins the league championship.',
  topic: LEARN_MORE.PLAYOFFS,
  rows: [
    choice('playoffWeeksAndNumTeams', 'Playoffs', 'Playoffs toggle dropdown', {
      getChoices: ({ playoffSegmentSize }, { catalogue, leagueSettings }) => {
        const key = PLAYOFF_SEGMENT_SETTING_KEYS[playoffSegmentSize]
        const isKnown = key && leagueSettings.playoffSegmentSize
        return isKnown ? getSettingChoices(catalogue?.[key]?.options) : []
      },
    }),
    choice('playoffSegmentSize', 'Weeks Per Playoff Matchup', 'Weeks per playoff dropdown'),
  ],
}

/** The whole form, by how long the rules can be changed. */
export const SETTING_SECTIONS: readonly {
  readonly title: string
  readonly cards: readonly CardOfSettings[]
}[] = [
  { title: 'Editable pre-draft', cards: [LEAGUE_START, TEAMS, DRAFT] },
  { title: 'Editable all season', cards: [ROSTERS, TIES, WAIVERS, TRADES] },
  { title: 'Editable pre-playoffs', cards: [PLAYOFFS] },
]
