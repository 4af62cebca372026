/*
 * Checks the texts of the trade rules and their order against the English translations, which must
 * be loaded before the first case runs.
 */
import { speakEnglish } from '@/testing/speakEnglish'
import { getTradeRules } from './tradeRuleRows'

beforeAll(speakEnglish)

const NO_REVIEW = 'No review, trade processed immediately.'

// Zero trades and null differ: the first forbids trades, the second sets no limit. Without review
// days, the list has three entries instead of four.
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
])('the rules %j are shown as %j', (rules, values) =>
  expect(getTradeRules(rules).map(({ value }) => value)).toEqual(values),
)
