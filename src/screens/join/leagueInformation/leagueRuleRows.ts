/*
 * Turns shaped league settings into titled rows for draft, roster places and general rules. The
 * draft and general builders list every possible row in display order and leave it to `toRules` to
 * translate the titles and drop rows without a value. General rules mix texts from
 * `commonRuleTexts` with choices looked up in the game's catalogue, while roster places take their
 * names from the game config. Catalogue and config may both still be absent: choices then have no
 * row, and places show their ids.
 */
import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import type { TextKey } from '@/i18n/TextKey'
import { formattedDate } from '@/util/dates'
import { draftDayText } from '../draftDay'
import type { Rule } from '../rules/RuleSection'
import { commonRuleTexts, LEAGUE_WEBSITE, yesOrNo } from '../rules/ruleTexts'

// A league's rules as its page spells them out. What the league hasn't set has no row.

type Catalogue = GameState['settings']
type GameConfig = GameState['vuzazadConfig']
type Row = readonly [title: TextKey, value: string | undefined, isVerbatim?: 'verbatim']

/**
 * An undefined or empty value removes the row, so builders can pass on a failed lookup as it is.
 * The text '0' counts as a value and stays, for example for the number of teams.
 */
const toRules = (rows: readonly Row[]): Rule[] =>
  rows.flatMap(([title, value, isVerbatim]) =>
    value ? [{ isVerbatim: Boolean(isVerbatim), title: i18nService.t(title), value }] : [],
  )

const DRAFT = 'leagueRules.draftItems'
const SETTINGS = 'leagueRules.leagueSettingsItems'

const DRAFT_TYPES: Readonly<Record<string, TextKey>> = {
  auto: `${DRAFT}.draftTypeOptions.auto`,
  live: `${DRAFT}.draftTypeOptions.live`,
  offline: `${DRAFT}.draftTypeOptions.offline`,
}
const DRAFT_FORMATS: Readonly<Record<string, TextKey>> = {
  auction: `${DRAFT}.draftFormatOptions.auction`,
  autodraft: `${DRAFT}.draftFormatOptions.autodraft`,
  autopick: `${DRAFT}.draftFormatOptions.autopick`,
  standard: `${DRAFT}.draftFormatOptions.standard`,
}

/**
 * A missing value looks up the empty key, which neither table has. Like an unknown code it gives
 * undefined, and so no row.
 */
const textOf = (texts: Readonly<Record<string, TextKey>>, value: string | null | undefined) => {
  const key = texts[value ?? '']
  return key && i18nService.t(key)
}

/**
 * An exact moment wins over the day alone, so there is at most one row for the date. With neither,
 * the empty text drops it.
 */
export const reduceDraftInfoForDisplay = (settings: LeagueSettings) => {
  const { draftDate, draftDateTime, draftFormat, draftType } = settings
  return toRules([
    [`${DRAFT}.draftType`, textOf(DRAFT_TYPES, draftType)],
    draftDateTime
      ? [`${DRAFT}.draftDateAndTime`, formattedDate(draftDateTime, 'MMM dd, h:mm a z'), 'verbatim']
      : [`${DRAFT}.draftDate`, draftDate ? draftDayText(draftDate, 'MMM dd') : ''],
    [`${DRAFT}.draftFormat`, textOf(DRAFT_FORMATS, draftFormat)],
  ])
}

type Slot = LeagueSettings['rosterSlots'][string]

/**
 * Starts with a space because it is appended to the count: min 1 and max 3 give ' (Min 1, Max 3)',
 * a max of 6 alone gives ' (Max 6)', and no limits give nothing.
 */
const limitsOf = ({ max, min }: Slot) => {
  const limits = [min ? `Min ${min}` : '', max ? `Max ${max}` : ''].filter(Boolean)
  return limits.length ? ` (${limits.join(', ')})` : ''
}

/** Of two slots with one name the later one counts. */
export const reduceRosterPositionsForDisplay = (
  { rosterSlots }: LeagueSettings,
  config: GameConfig,
): Rule[] => {
  const places = Object.values(rosterSlots).map(
    (slot) =>
      [
        config?.rosterSlots[slot.id]?.name || slot.id,
        `${slot.num ?? ''}${limitsOf(slot)}`,
      ] as const,
  )
  // A repeated name keeps the position of its first slot but takes the value of the last. These
  // titles are names and not text keys, so they bypass `toRules`, and a place without a count
  // still has its row.
  return [...new Map(places)].map(([title, value]) => ({ isVerbatim: true, title, value }))
}

const keeperRows = (
  { keeperLockDate, keeperLockType, numKeeperPlayers, ...settings }: LeagueSettings,
  choiceOf: (setting: string, value: unknown) => string | undefined,
): Row[] => {
  // Only a zero that is set means that nobody is kept, and then the other keeper rows would say
  // nothing. An unset number goes on to the catalogue lookup.
  if (numKeeperPlayers === 0) return [[`${SETTINGS}.keeperSettings`, i18nService.t('global.none')]]
  // The date counts only for the type 'other_date'. A league that locks at the draft may still
  // carry a date, which must not show.
  const hasOwnDay = keeperLockType === 'other_date' && keeperLockDate
  return [
    [`${SETTINGS}.keeperSettings`, choiceOf('numKeeperPlayers', numKeeperPlayers)],
    [`${SETTINGS}.keeperLockType`, choiceOf('keeperLockType', keeperLockType)],
    [`${SETTINGS}.keeperLockDate`, hasOwnDay ? draftDayText(keeperLockDate, 'MMMM dd, yyyy') : ''],
    [`${SETTINGS}.allowDraftPickTrades`, choiceOf('draftPickTrades', settings.draftPickTrades)],
  ]
}

/** Row → the setting whose choices have words of their own in the game's catalogue. */
const CHOICES = {
  maxAddsPerSeason: 'maxPlayerAddsSeason',
  maxAddsPerWeek: 'maxPlayerAddsWeek',
  maxTradesPerSeason: 'maxPlayerTradesSeason',
  tradeDeadline: 'tradeDeadlineDate',
  tradeRejectTime: 'numTradeReviewDays',
  tradeReviewType: 'tradeReviewType',
  waiverPeriod: 'numWaiverDays',
} as const

/**
 * Rows come out in the order listed here. Without a catalogue the common rows remain, and so does
 * the one for no keepers.
 */
export const reduceLeagueSettingsForDisplay = (settings: LeagueSettings, catalogue: Catalogue) => {
  // No limit, no review and no deadline stand under the empty key.
  const choiceOf = (setting: string, value: unknown) =>
    catalogue?.[setting]?.options?.[String(value ?? '')]
  // `tradeRejectTime`, for example, reads `settings.numTradeReviewDays`; a value of 2 is looked up
  // as `catalogue.numTradeReviewDays.options['2']`.
  const choice = (title: keyof typeof CHOICES): Row => {
    const setting = CHOICES[title]
    return [`${SETTINGS}.${title}`, choiceOf(setting, settings[setting])]
  }
  const texts = commonRuleTexts(settings)
  const common = (title: keyof typeof texts): Row => [`${SETTINGS}.${title}`, texts[title]]
  return toRules([
    common('divisions'),
    common('weeksPerPlayoffMatchup'),
    common('playoffs'),
    common('teams'),
    [`${SETTINGS}.viewableToPublic`, yesOrNo(settings.viewable)],
    choice('maxAddsPerSeason'),
    choice('maxAddsPerWeek'),
    choice('maxTradesPerSeason'),
    choice('tradeReviewType'),
    choice('tradeRejectTime'),
    choice('tradeDeadline'),
    choice('waiverPeriod'),
    common('freeAgentLockType'),
    common('rosterLockType'),
    common('startOfSeason'),
    common('winnersLeague'),
    ...keeperRows(settings, choiceOf),
    common('standingsTiebreaker'),
    common('allowMatchupTies'),
    [
      `${SETTINGS}.undroppableList`,
      settings.undroppableList ? LEAGUE_WEBSITE : yesOrNo(false),
      'verbatim',
    ],
  ])
}
