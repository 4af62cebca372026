/*
 * Describes the form for a league's rules as data: sections hold cards, cards hold rows, and each
 * row names one setting, the control for it and the functions that work out its choices or limits.
 * Rows made by the small builders take their label and enabled test from the rule table, while
 * rows with special needs are written out. Choices are computed from the form's current values and
 * the desk whenever they are asked for, so an unsaved change to one rule can alter what another
 * row offers. `getSettingText` uses the same rows to put a rule into words.
 */
import {
  getDraftDateOptions,
  getDraftTimeOptions,
  isAutoDraft,
  isLiveDraft,
  startWeeksInReach,
} from '@/domain/draftTimes/draftDay'
import {
  getNumberChoices,
  getSettingChoices,
  type SettingChoice,
} from '@/domain/game/settingChoices'
import { PLAYOFF_SEGMENT_SETTING_KEYS } from '@/domain/league/playoffPlan'
import { hasLockDay } from '@/domain/league/rules/draftRows'
import { RULES, type RuleName, ruleOf } from '@/domain/league/ruleTable'
import { isOffseason } from '@/domain/league/weeks'
import { type HelpPage, KEEPERS_PAGE, LEARN_MORE, type LearnMoreTopic } from '../help/learnMore'
import { draftTimesFor, type RulesDesk } from './settingChange'
import type { SettingKey, SettingValues } from './settingValues'

/**
 * Maps a key to itself if its value fits `Kind` and to `never` if not, then takes the union of the
 * results. A row can therefore name only a setting that its control can hold: `KeyOf<boolean>`
 * leaves out `leagueName`, which is a string.
 */
type KeyOf<Kind> = {
  [Key in SettingKey]: SettingValues[Key] extends Kind ? Key : never
}[SettingKey]

type Test = (values: SettingValues) => boolean
/**
 * The row's own key is passed in, so that one function can serve many rows, as `fromCatalogue`
 * does.
 */
type Offer = (
  values: SettingValues,
  desk: RulesDesk,
  key: SettingKey,
) => readonly SettingChoice<number | string>[]

interface Common {
  readonly label: string
  readonly accessibilityLabel: string
  /** Whether commissioners can change the rule. Other members can't change any. */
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
  /**
   * The limit can be missing, so whoever reads it has to cope with `null` and `undefined`.
   */
  readonly getLastDay: (desk: RulesDesk) => string | null | undefined
}

/**
 * `control` tells the kinds of row apart. Checking it also narrows the type, which
 * `getSettingText` needs: it deals with 'text' and 'day' first, because only a choice row has
 * `getChoices`.
 */
export type SettingRow = ChoiceRow | DayRow | SwitchRow | TextRow

export interface CardOfSettings {
  readonly title: string
  readonly explanation?: string
  readonly topic?: LearnMoreTopic
  readonly page?: HelpPage
  readonly rows: readonly SettingRow[]
}

/** Choices from the settings catalogue. They are numbers if the rule's value is a number. */
const fromCatalogue: Offer = (values, { catalogue }, key) => {
  const options = catalogue?.[key]?.options
  // The type of the held value decides, because choices are matched with `===`. `undroppableList`
  // is held as the number 1, for example, so a choice with the text '1' would never be found.
  return typeof values[key] === 'number' ? getNumberChoices(options) : getSettingChoices(options)
}

/**
 * Keys that are in the rule table and also fit the row's control, so that `rowOf` can look up
 * whatever key a builder accepts.
 */
type RuleIn<Row extends { readonly key: SettingKey }> = Extract<RuleName, Row['key']>

/** The parts of a row that come from the rule's own definition. */
const rowOf = (name: RuleName) => {
  const { counts, title } = ruleOf(name)
  // `counts` is optional. Without it the call gives `undefined`, which differs from `false`, so
  // the rule stays enabled.
  const isEnabled: Test = (values) => counts?.(values) !== false
  return { isEnabled, label: title }
}

const choice = (
  key: RuleIn<ChoiceRow>,
  accessibilityLabel: string,
  getChoices = fromCatalogue,
): ChoiceRow => ({ control: 'choice', ...rowOf(key), key, accessibilityLabel, getChoices })

const text = (key: RuleIn<TextRow>, accessibilityLabel: string): TextRow => ({
  control: 'text',
  ...rowOf(key),
  key,
  accessibilityLabel,
})

const toggle = (
  key: RuleIn<SwitchRow>,
  accessibilityLabel: string,
  explanation: string,
): SwitchRow => ({ control: 'switch', ...rowOf(key), key, accessibilityLabel, explanation })

/**
 * The catalogue's start weeks pass through `startWeeksInReach` together with the draft times and
 * the form's values, so this list isn't simply the catalogue's own.
 */
const LEAGUE_START: CardOfSettings = {
  title: 'League Start',
  rows: [
    choice('startWeek', 'Select start week dropdown', (values, desk, key) =>
      startWeeksInReach(
        fromCatalogue(values, desk, key),
        desk.draftTimes,
        desk.leagueSettings,
        values,
      ),
    ),
    toggle(
      'autoActivate',
      'Auto activate toggle',
      'Automatically activates your league next year with the same teams and settings.',
    ),
    toggle(
      'viewable',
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
  rows: [choice('maxTeams', 'Max number of teams dropdown')],
}

/**
 * The rows for date and time are written out, because their choices come from the draft times and
 * not from the catalogue.
 */
const DRAFT: CardOfSettings = {
  title: 'Draft',
  explanation: 'The means by which team managers will draft players onto their team.',
  topic: LEARN_MORE.DRAFT,
  rows: [
    choice('draftType', 'Draft type dropdown'),
    {
      control: 'choice',
      key: 'draftDate',
      label: 'Draft Date',
      accessibilityLabel: 'Draft date dropdown',
      // `draftTimesFor` gets the values in the form, so rules that aren't saved yet count as well.
      // `moveDraft` uses the same times, which keeps the day it selects among these choices.
      getChoices: (values, desk) =>
        getDraftDateOptions({ ...draftTimesFor(values, desk), draftType: values.draftType }),
      isShown: ({ draftType }) => isLiveDraft(draftType) || isAutoDraft(draftType),
    },
    {
      control: 'choice',
      key: 'draftTime',
      label: 'Draft Time',
      accessibilityLabel: 'Draft time dropdown',
      // The times belong to the day that the form holds, so this list changes with the draft date.
      getChoices: (values, desk) =>
        getDraftTimeOptions({
          ...draftTimesFor(values, desk),
          selectedDraftDate: values.draftDate,
        }),
      // An automatic draft has a day but no time to choose, so this test is narrower than the one
      // for the date.
      isShown: ({ draftType }) => isLiveDraft(draftType),
    },
    choice('draftFormat', 'Draft format dropdown'),
    choice('draftOrderType', 'Draft order dropdown'),
    choice('draftPickTime', 'Time per pick dropdown'),
    text('auctionBudget', 'Budget text field'),
    text('auctionNominationTime', 'Nomination time limit in seconds text field'),
    text('auctionBidInitialTime', 'Offer time in seconds text field'),
    text('auctionBidResetTime', 'Offer reset time in seconds text field'),
  ],
}

/**
 * No builder makes a 'day' row, so the lock date is written out here and takes only its label and
 * enabled test from `rowOf`.
 */
const ROSTERS: CardOfSettings = {
  title: 'Rosters',
  explanation:
    'Choose when managers can edit their starting lineup. Add to the strategic challenge by allowing managers to keep players for next year. Visit our website to edit the roster position types and amounts.',
  topic: LEARN_MORE.ROSTERS,
  page: KEEPERS_PAGE,
  rows: [
    choice('rosterLockType', 'Roster lock type dropdown'),
    choice('numKeeperPlayers', 'Keepers dropdown'),
    choice('keeperLockType', 'Keeper lock type dropdown'),
    {
      control: 'day',
      ...rowOf('keeperLockDate'),
      key: 'keeperLockDate',
      // The limit comes from the loaded league settings, so edits in the form don't move it.
      getLastDay: ({ leagueSettings }) => leagueSettings.maxKeeperLockDate,
      isShown: hasLockDay,
    },
    choice('draftPickTrades', 'Allow draft pick trades dropdown'),
  ],
}

const TIES: CardOfSettings = {
  title: 'Ties',
  explanation: 'Defines how teams win the league championship and ties are resolved.',
  topic: LEARN_MORE.TIES,
  rows: [
    choice('standingsTiebreaker', 'Standings tiebreaker dropdown'),
    choice('weeklyTiesAllowed', 'Allow matchup ties dropdown'),
    choice('weeklyTiebreaker', 'Matchup tiebreaker dropdown'),
  ],
}

/**
 * `postDraftWaivers` is held as the text '0' or '1', but `undroppableList` and `waiverLock` as
 * numbers. Their choices follow those types through `fromCatalogue`, so a change to the
 * conversions in `getInitialState` changes the choices too.
 */
const WAIVERS: CardOfSettings = {
  title: 'Waivers, Adds, Drops',
  explanation:
    'The rules by which team managers can add players which don’t belong to any other team. Choosing a waiver budget adds to the strategy of the game and is considered the optimal way to play by vuzazad pros.',
  topic: LEARN_MORE.WAIVERS_ADDS_DROPS,
  rows: [
    choice('postDraftWaivers', 'Post draft players dropdown'),
    choice('numWaiverDays', 'Waiver period dropdown'),
    choice('waiverType', 'Waiver type dropdown'),
    text('waiverBudget', 'Waiver budget text field'),
    choice('waiverLock', 'Free agent lock type dropdown'),
    choice('maxPlayerAddsWeek', 'Max adds per week dropdown'),
    choice('maxPlayerAddsSeason', 'Max adds per season dropdown'),
    choice('undroppableList', 'Undroppable list dropdown'),
  ],
}

/**
 * The time to reject a trade has choices only while its rule counts; otherwise its list is empty.
 * The test is repeated inside `getChoices` because that function can be called without looking at
 * `isEnabled`.
 */
const TRADES: CardOfSettings = {
  title: 'Trades',
  explanation:
    'The rules by which team managers exchange players and how the commissioner or league approve.',
  topic: LEARN_MORE.TRADES,
  rows: [
    choice('tradeReviewType', 'Trade review type dropdown'),
    choice('numTradeReviewDays', 'Trade reject time dropdown', (values, { catalogue }) =>
      RULES.numTradeReviewDays.counts(values)
        ? getNumberChoices(
            catalogue?.numTradeReviewDays?.options,
            String(RULES.numTradeReviewDays.unset),
          )
        : [],
    ),
    choice('tradeDeadlineDate', 'Trade deadline dropdown'),
    choice('maxPlayerTradesSeason', 'Max trades per season dropdown'),
  ],
}

const PLAYOFFS: CardOfSettings = {
  title: 'Playoffs',
  explanation: 'Post-season games which decide who wins the league championship.',
  topic: LEARN_MORE.PLAYOFFS,
  rows: [
    {
      control: 'choice',
      key: 'playoffWeeksAndNumTeams',
      label: 'Playoffs',
      accessibilityLabel: 'Playoffs toggle dropdown',
      getChoices: ({ playoffSegmentSize }, { catalogue, leagueSettings }) => {
        // The length of matchups selects the catalogue entry with the plans. With 'two', for
        // instance, they come from `playoffsTwo`, so a plan for shorter matchups may not be among
        // them.
        const key = PLAYOFF_SEGMENT_SETTING_KEYS[playoffSegmentSize]
        // The form's length alone isn't enough: the league's own settings must have one as well,
        // or no plans are offered. `fitPlayoffs` makes the same check before it clears a plan.
        const isKnown = key && leagueSettings.playoffSegmentSize
        return isKnown ? getSettingChoices(catalogue?.[key]?.options) : []
      },
    },
    choice('playoffSegmentSize', 'Weeks per playoff dropdown'),
  ],
}

/** Rules for the next season. Commissioners can change them when this one is over, too. */
const FOR_NEXT_SEASON: readonly SettingKey[] = [
  'autoActivate',
  'keeperLockDate',
  'keeperLockType',
  'numKeeperPlayers',
  'viewable',
]

/**
 * Looks only at the season and the key. `isEnabled` is a separate test, so a row can pass here
 * while another rule has made it idle.
 */
export const canStillChange = ({ key }: SettingRow, { leagueSettings }: RulesDesk) =>
  !isOffseason({ leagueSettings }) || FOR_NEXT_SEASON.includes(key)

/** The form's rules, grouped by how long they can be changed. */
export const SETTING_SECTIONS: readonly {
  /**
   * A heading, with no effect on the rows: `canStillChange` goes by the key of a row, so moving a
   * card to another section doesn't change when its rules can be edited.
   */
  readonly title: string
  readonly cards: readonly CardOfSettings[]
}[] = [
  { title: 'Editable pre-draft', cards: [LEAGUE_START, TEAMS, DRAFT] },
  { title: 'Editable all season', cards: [ROSTERS, TIES, WAIVERS, TRADES] },
  { title: 'Editable pre-playoffs', cards: [PLAYOFFS] },
]
