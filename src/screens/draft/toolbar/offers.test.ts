import { canOffer, canRaise, getTeamWithHighestOffer, type Sale } from './offers'

const sale = (different: Partial<Sale> = {}): Sale => ({
  currentOffer: 12,
  canBuy: true,
  isUserCurrentOffer: false,
  maxOfferAllowed: 14,
  numPicksRemaining: 3,
  waitingOnNomination: false,
  ...different,
})
const away = { isEnteringOffer: false, typed: '' }

test.each([
  ['one more than the others', sale(), away, true],
  ['one more than the team can pay', sale({ currentOffer: 14 }), away, false],
  ['nothing yet, in the field', sale(), { isEnteringOffer: true, typed: '' }, false],
  ['all that the team can pay', sale(), { isEnteringOffer: true, typed: '14' }, true],
  ['more than that', sale(), { isEnteringOffer: true, typed: '15' }, false],
  ['as much as another team', sale(), { isEnteringOffer: true, typed: '12' }, false],
  ['a first amount', sale({ currentOffer: 0 }), { isEnteringOffer: true, typed: '3' }, true],
  ['against himself', sale({ isUserCurrentOffer: true }), away, false],
  ['with a full roster', sale({ numPicksRemaining: 0 }), away, false],
  ['for a third kicker', sale({ canBuy: false }), away, false],
  ['for somebody sold already', sale({ waitingOnNomination: true }), away, false],
])('the user offers %s', (_name, standing, typing, isAllowed) => {
  expect(canOffer(standing, typing)).toBe(isAllowed)
})

test.each([
  [9, 14, false],
  [8, 14, true],
  [0, 14, true],
])('a quick raise of 5 over %d, with at most %d to spend: %s', (currentOffer, max, isAllowed) => {
  expect(canRaise(sale({ currentOffer, maxOfferAllowed: max }), 5)).toBe(isAllowed)
})

test('of equal offers, the first team holds the highest one', () => {
  const teams = {
    1: { teamId: '1' },
    2: { currentOffer: 7, teamId: '2' },
    3: { currentOffer: 7, teamId: '3' },
  }
  expect(getTeamWithHighestOffer(teams)?.teamId).toBe('2')
})
