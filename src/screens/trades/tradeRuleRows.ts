/*
 * Turns a league's trade settings into titled texts for a list. `TEXTS` pairs each rule with a
 * function that words it, and its order is the order of the list. `TRADE_RULES` holds the same
 * names, so other code can pick just these settings.
 */
import { RULES, type RuleName } from '@/domain/league/ruleTable'
import type { LeagueSettings } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import { localDate } from '@/i18n/localDate'
import { parseDateWithNoTime } from '@/util/dateOptions'

/**
 * The names of the rules whose group is `tradeSettings`. As `TEXTS` needs an entry for each, a
 * rule added to that group doesn't compile until it has a text.
 */
type TradeRule = {
  [Name in RuleName]: (typeof RULES)[Name]['group'] extends 'tradeSettings' ? Name : never
}[RuleName]

type Rules = Partial<Pick<LeagueSettings, TradeRule>>

const ITEMS = 'leagueRules.leagueSettingsItems'
const REVIEWS = {
  commish: `${ITEMS}.tradeReviewTypeOptions.commish`,
  league: `${ITEMS}.tradeReviewTypeOptions.league`,
  qor: `${ITEMS}.tradeReviewTypeOptions.qor`,
} as const

/**
 * `Object.hasOwn` keeps inherited names such as "toString" from passing as a review.
 */
const isKnownReview = (type: unknown): type is keyof typeof REVIEWS =>
  typeof type === 'string' && Object.hasOwn(REVIEWS, type)

/**
 * Zero has to be tested first, because it is falsy like null and would otherwise read as
 * unlimited.
 */
const mostTrades = ({ maxPlayerTradesSeason: most }: Rules) => {
  if (most === 0) return i18nService.t(`${ITEMS}.maxTradesPerSeasonOptions.none`)
  return most ? String(most) : i18nService.t(`${ITEMS}.maxTradesPerSeasonOptions.unlimited`)
}

const DAY_ALONE = /^\d{4}-\d{2}-\d{2}$/

/**
 * A day without a time is parsed apart, since JavaScript reads "2023-11-28" as midnight UTC, which
 * is still November 27 in New York.
 */
const deadline = ({ tradeDeadlineDate: date }: Rules) => {
  const day = DAY_ALONE.test(date ?? '') ? parseDateWithNoTime(date) : date
  return localDate(day, 'EEEE, MMMM d') || i18nService.t(`${ITEMS}.tradeDeadlineOptions.none`)
}

/**
 * A missing or unknown type gets the text of `qor`.
 */
const review = ({ tradeReviewType: type }: Rules) =>
  i18nService.t(REVIEWS[isKnownReview(type) ? type : 'qor'])

/**
 * 2 gives "2 days" and 1 gives "1 day". Zero or a missing number gives no text, so the row is
 * dropped.
 */
const reviewDays = ({ numTradeReviewDays: days }: Rules) =>
  days ? `${days} ${i18nService.t('global.day')}${Number(days) === 1 ? '' : 's'}` : ''

/** The rules' texts, in the order of the list. */
const TEXTS: { readonly [Name in TradeRule]: (rules: Rules) => string } = {
  maxPlayerTradesSeason: mostTrades,
  tradeReviewType: review,
  tradeDeadlineDate: deadline,
  numTradeReviewDays: reviewDays,
}

export const TRADE_RULES = Object.keys(TEXTS) as readonly TradeRule[]

/** The league's rules for trades, each with its title. Rules without a text are left out. */
export const getTradeRules = (rules: Rules) =>
  TRADE_RULES.map((name) => ({
    title: i18nService.t(`${ITEMS}.${RULES[name].listedAs}`),
    value: TEXTS[name](rules),
  })).filter(({ value }) => value !== '')
