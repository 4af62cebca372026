import type { LeagueSettings } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import { parseDateWithNoTime } from '@/util/dateOptions'
import { formattedDate } from '@/util/dates'

type Rules = Partial<
  Pick<
    LeagueSettings,
    'maxPlayerTradesSeason' | 'numTradeReviewDays' | 'tradeDeadlineDate' | 'tradeReviewType'
  >
>

const ITEMS = 'leagueRules.leagueSettingsItems'
const REVIEWS = {
  commish: `${ITEMS}.tradeReviewTypeOptions.commish`,
  league: `${ITEMS}.tradeReviewTypeOptions.league`,
  qor: `${ITEMS}.tradeReviewTypeOptions.qor`,
} as const

const isKnownReview = (type: unknown): type is keyof typeof REVIEWS =>
  typeof type === 'string' && Object.hasOwn(REVIEWS, type)

const mostTrades = ({ maxPlayerTradesSeason: most }: Rules) => {
  if (most === 0) return 'No Trades Allowed'
  return most ? String(most) : i18nService.t(`${ITEMS}.maxTradesPerSeasonOptions.unlimited`)
}

const DAY_ALONE = /^\d{4}-\d{2}-\d{2}$/

const deadline = ({ tradeDeadlineDate: date }: Rules) => {
  const day = DAY_ALONE.test(date ?? '') ? parseDateWithNoTime(date) : date
  return formattedDate(day, 'EEEE, MMMM d') || 'No Deadline'
}

/** The league's rules for trades, each with its title. */
export const getTradeRules = (rules: Rules) => {
  const { numTradeReviewDays: days, tradeReviewType: type } = rules
  const all = [
    { title: i18nService.t(`${ITEMS}.maxTradesPerSeason`), value: mostTrades(rules) },
    {
      title: i18nService.t(`${ITEMS}.tradeReviewType`),
      value: isKnownReview(type)
        ? i18nService.t(REVIEWS[type])
        : 'No review, trade processed immediately.',
    },
    { title: i18nService.t(`${ITEMS}.tradeDeadline`), value: deadline(rules) },
  ]
  if (!days) return all
  const text = `${days} ${i18nService.t('global.day')}${Number(days) === 1 ? '' : 's'}`
  return [...all, { title: i18nService.t(`${ITEMS}.tradeRejectTime`), value: text }]
}
