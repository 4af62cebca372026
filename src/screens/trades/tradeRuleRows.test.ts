import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { getTradeRules } from './tradeRuleRows'

beforeAll(() =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) }),
)

const NO_REVIEW = 'No review, trade processed immediately.'

test.each([
  [{ maxPlayerTradesSeason: 0 }, ['No Trades Allowed', NO_REVIEW, 'No Deadline']],
  [{ maxPlayerTradesSeason: null }, ['Unlimited Trades', NO_REVIEW, 'No Deadline']],
  [
    {
      maxPlayerTradesSeason: 5,
      numTradeReviewDays: 2,
      tradeDeadlineDate: '2023-11-28',
      tradeReviewType: 'commish',
    },
    ['5', 'Commissioner Review', 'Tuesday, November 28', '2 days'],
  ],
  [{ numTradeReviewDays: 1 }, ['Unlimited Trades', NO_REVIEW, 'No Deadline', '1 day']],
])('%j', (rules, values) => expect(getTradeRules(rules).map(({ value }) => value)).toEqual(values))
