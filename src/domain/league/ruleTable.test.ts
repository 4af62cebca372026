/*
 * Checks which value `readRules` gives for settings that are absent, empty or '0', comparing only
 * the rules that each case names.
 */
import { reduceGameSettings } from '@/domain/game/gameRecords'
import { sampleSettings } from '@/testing/league/sampleReply'
import { RULE_NAMES, readRules } from './ruleTable'

/**
 * Where a row has its own default, the one here differs, so a result shows its source: '300'
 * against '200' for `auctionBudget`.
 */
const catalogue = reduceGameSettings({
  settings: {
    auctionBudget: { default: '300' },
    maxPlayerTradesSeason: { default: '5' },
    rosterLockType: { default: 'first_game' },
    tradeReviewType: { default: 'commish' },
  },
})

// An empty string is replaced for `auctionBudget` but kept for the two rules that can be off, even
// though the catalogue has '5' and 'commish' for them.
test.each([
  [
    'without these settings has the rules’ own defaults',
    {},
    { numWaiverDays: 0, rosterLockType: 'game_time', waiverBudget: '100', waiverType: 'standings' },
  ],
  [
    'without an auction budget has the game’s default',
    { auctionBudget: '' },
    { auctionBudget: '300' },
  ],
  [
    'can choose no limit and no review',
    { maxPlayerTradesSeason: '', tradeReviewType: '' },
    { maxPlayerTradesSeason: '', tradeReviewType: '' },
  ],
  [
    'can choose 0 trades and a budget of 0',
    { maxPlayerTradesSeason: '0', waiverBudget: '0' },
    { maxPlayerTradesSeason: '0', waiverBudget: '0' },
  ],
])('a league %s', (_name, settings, rules) => {
  expect(readRules(RULE_NAMES, sampleSettings(settings), catalogue)).toMatchObject(rules)
})
