/*
 * Checks the pure rules of the add-player flow: which drops are selected at first, how presses
 * change them, and which bids and budget shares result.
 */
import { chooseDrop, firstDrops } from './drops'
import { getShareOfBudget, isValidOffer } from './waiverOffer'

test.each([
  ['a team with room', { dropPlayerId: '', hasRoom: true }, ['']],
  ['a full team', { dropPlayerId: '', hasRoom: false }, []],
  ['a drop that the flow was opened with', { dropPlayerId: 'a', hasRoom: true }, ['a']],
])('the drops that are selected at first: %s', (_name, start, drops) =>
  expect(firstDrops(start)).toEqual(drops),
)

// Each row lists presses in order, starting from no selection. For the claim 'b', 'a', '', the
// selection grows from ['b'] to ['b', 'a'], and then '' goes to the front.
test.each([
  ['an add has one drop', false, ['a', 'b'], ['b']],
  ['an add keeps its drop after a second press', false, ['a', 'a'], ['a']],
  ['for an add, selecting a player deselects the empty place', false, ['', 'a'], ['a']],
  [
    'for an add, selecting the empty place deselects the player, and a second press the place',
    false,
    ['a', '', ''],
    [],
  ],
  ['the claim for the empty place comes first', true, ['b', 'a', ''], ['', 'b', 'a']],
  ['a second press deselects a claim’s drop', true, ['', 'a', 'b', 'a', ''], ['b']],
])('%s', (_name, isClaim, presses, drops) => {
  // The wrapper is needed because `reduce` passes the index as third argument, which `chooseDrop`
  // would take for `isClaim`.
  const choose = (chosen: readonly string[], drop: string) => chooseDrop(chosen, drop, isClaim)
  expect(presses.reduce(choose, [])).toEqual(drops)
})

test.each([
  ['0', 45, true],
  ['45', '45', true],
  ['46', '45', false],
  ['', 45, false],
  ['-1', 45, false],
  ['1.5', 45, false],
  ['500', null, true],
])('an offer of "%s" with a budget of %p is valid: %p', (offer, budget, isValid) =>
  expect(isValidOffer(offer, budget)).toBe(isValid),
)

// For 45, the exact shares are 2.25, 4.5, 9 and 13.5, so halves round up.
test.each([
  [45, ['2', '5', '9', '14']],
  ['7', ['0', '1', '1', '2']],
  [undefined, [undefined, undefined, undefined, undefined]],
])('offers of 5, 10, 20 and 30 percent with a budget of %p', (budget, shares) =>
  expect([5, 10, 20, 30].map((percent) => getShareOfBudget(budget, percent))).toEqual(shares),
)
