/*
 * Checks the rules for offers as pure functions, without a store or a screen. The tables start
 * from one sale in which the user may offer, and change just what a case is about.
 */
import { canOffer, canRaise, getTeamWithHighestOffer, type Sale } from './offers'

/**
 * With 12 offered and a limit of 14, only 13 and 14 are possible.
 */
const sale = (different: Partial<Sale> = {}): Sale => ({
  currentOffer: 12,
  canBuy: true,
  isUserCurrentOffer: false,
  maxOfferAllowed: 14,
  numPicksRemaining: 3,
  waitingOnNomination: false,
  ...different,
})
/**
 * Nothing is typed, so the amount is the highest offer plus 1.
 */
const away = { isEnteringOffer: false, typed: '' }

test.each([
  ['can offer one more than the others', sale(), away, true],
  ['can’t offer one more than the team can pay', sale({ currentOffer: 14 }), away, false],
  ['can’t offer an empty amount', sale(), { isEnteringOffer: true, typed: '' }, false],
  ['can offer all that the team can pay', sale(), { isEnteringOffer: true, typed: '14' }, true],
  ['can’t offer more than the team can pay', sale(), { isEnteringOffer: true, typed: '15' }, false],
  ['can’t offer the same as another team', sale(), { isEnteringOffer: true, typed: '12' }, false],
  ['can open the bidding', sale({ currentOffer: 0 }), { isEnteringOffer: true, typed: '3' }, true],
  ['can’t outbid their own offer', sale({ isUserCurrentOffer: true }), away, false],
  ['can’t offer with a full roster', sale({ numPicksRemaining: 0 }), away, false],
  ['can’t offer for a player without a place in the roster', sale({ canBuy: false }), away, false],
  ['can’t offer after the player was sold', sale({ waitingOnNomination: true }), away, false],
])('the user %s', (_name, standing, typing, isAllowed) => {
  expect(canOffer(standing, typing)).toBe(isAllowed)
})

// 9 + 5 reaches the limit of 14 and is refused, while 8 + 5 stays below it. Without a first offer,
// the limit isn't applied.
test.each([
  [9, 14, false],
  [8, 14, true],
  [0, 14, true],
])(
  'with an offer of %d and a limit of %d, a quick raise of 5 is possible: %s',
  (currentOffer, max, isAllowed) => {
    expect(canRaise(sale({ currentOffer, maxOfferAllowed: max }), 5)).toBe(isAllowed)
  },
)

test('if several teams offer the same, the first in `teams` counts', () => {
  const teams = {
    1: { teamId: '1' },
    2: { currentOffer: 7, teamId: '2' },
    3: { currentOffer: 7, teamId: '3' },
  }
  // Team 1 counts as 0, and team 3's equal 7 doesn't replace team 2's.
  expect(getTeamWithHighestOffer(teams)?.teamId).toBe('2')
})
