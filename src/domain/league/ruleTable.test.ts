import { reduceGameSettings } from '@/domain/game/gameRecords'
import { RULE_NAMES, readRules } from './ruleTable'
import { sampleSettings } from './sampleReply'

const catalogue = reduceGameSettings({
  settings: {
    auctionBudget: { default: '300' },
    maxPlayerTradesSeason: { default: '5' },
    rosterLockType: { default: 'first_game' },
    tradeReviewType: { default: 'commish' },
  },
})

test.each([
  [
    'has set nothing plays by the usual',
    {},
    { numWaiverDays: 0, rosterLockType: 'game_time', waiverBudget: '100', waiverType: 'standings' },
  ],
  ['has no auction budget has the game’s', { auctionBudget: '' }, { auctionBudget: '300' }],
  [
    'has no limit and no review has chosen so',
    { maxPlayerTradesSeason: '', tradeReviewType: '' },
    { maxPlayerTradesSeason: '', tradeReviewType: '' },
  ],
  [
    'allows no trades and gives no money does so',
    { maxPlayerTradesSeason: '0', waiverBudget: '0' },
    { maxPlayerTradesSeason: '0', waiverBudget: '0' },
  ],
])('a league that %s', (_name, settings, rules) => {
  expect(readRules(RULE_NAMES, sampleSettings(settings), catalogue)).toMatchObject(rules)
})
