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
  ['nothing, while the field is empty', sale(), { isEnteringOffer: true, typed: '' }, false],
  ['all that the team can pay', sale(), { isEnteringOffer: true, typed: '14' }, true],
  ['more than the team can pay', sale(), { isEnteringOffer: true, typed: '15' }, false],
  ['as much as another team', sale(), { isEnteringOffer: true, typed: '12' }, false],
  ['any first amount', sale({ currentOffer: 0 }), { isEnteringOffer: true, typed: '3' }, true],
  ['against their own offer', sale({ isUserCurrentOffer: true }), away, false],
  ['with a full roster', sale({ numPicksRemaining: 0 }), away, false],
  ['for a player without a place in the roster', sale({ canBuy: false }), away, false],
  ['after the player was sold', sale({ waitingOnNomination: true }), away, false],
])('whether the user can offer %s', (_name, standing, typing, isAllowed) => {
  expect(canOffer(standing, typing)).toBe(isAllowed)
})

test.each([
  [9, 14, false],
  [8, 14, true],
  [0, 14, true],
])(
  'whether a quick raise of 5 is possible, with an offer of %d and a limit of %d: %s',
  (currentOffer, max, isAllowed) => {
    expect(canRaise(sale({ currentOffer, maxOfferAllowed: max }), 5)).toBe(isAllowed)
  },
)

test('if several teams offer the same, the first of them counts', () => {
  const teams = {
    1: { teamId: '1' },
    2: { currentOffer: 7, teamId: '2' },
    3: { currentOffer: 7, teamId: '3' },
  }
  expect(getTeamWithHighestOffer(teams)?.teamId).toBe('2')
})
