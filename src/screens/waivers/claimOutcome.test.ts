/*
 * Checks which rival claims the report lists and in what order, and which sentence explains a
 * claim's result. Both parts are tables whose rows pair an input with the expected text.
 */
import type { WaiverRequest } from '@/domain/waiver/waiverSlice'
import { getCompetingClaims, getSubtitle } from './claimOutcome'

/**
 * A row's index becomes its claim id, so the keys "0", "1" and so on also give the order in which
 * the claims are passed in.
 */
const claims = (
  ...rows: readonly (readonly [teamId: string, budget: number | string, result: string])[]
) =>
  Object.fromEntries(
    rows.map(([teamId, budget, result], index) => [
      index,
      { budget, result, teamId } as WaiverRequest,
    ]),
  )

test.each([
  [
    'the winner first, and each team once',
    claims(['2', 9, 'denied'], ['3', 8, 'denied'], ['2', '10', 'successful']),
    ['2 $10 won', '3 $8'],
  ],
  [
    'only the lowest offer of a team that lost',
    claims(['2', 9, 'denied'], ['3', '10', 'denied'], ['2', 4, 'denied']),
    ['2 $4', '3 $10'],
  ],
  [
    'claims without an offer, in the given order',
    claims(['3', 0, 'denied'], ['2', '', 'denied']),
    ['3 $0', '2 $'],
  ],
])('the report lists %s', (_name, waiverRequests, expected) => {
  // Empty leagues and users are enough, since no names are compared.
  const ofLeague = { leagueId: '7', leagueState: { leagues: {}, users: {} }, waiverRequests }
  // The last id has no claim, so it must be left out without an error.
  const shown = getCompetingClaims(ofLeague, [...Object.keys(waiverRequests), 'unknown'])
  expect(
    shown.map(({ budget, successful, teamId }) =>
      `${teamId} $${budget} ${successful ? 'won' : ''}`.trim(),
    ),
  ).toEqual(expected)
})

test.each([
  ['a lost claim', { successful: false }, 'He was locked.'],
  ['the highest of several offers', {}, 'You made the highest offer.'],
  ['the only offer', { otherWaiverRequests: [] }, 'Your waiver request was successful.'],
  ['a won claim without an offer', { budget: 0 }, 'Your waiver request was successful.'],
  ['an offer of $0, sent as the text "0"', { budget: '0' }, 'You made the highest offer.'],
])('the reason given for %s', (_name, different, subtitle) => {
  // This base is a won claim with a bid and one rival. Each row overrides only what its case is
  // about.
  const claim = { budget: 5, otherWaiverRequests: [{}], successful: true }
  expect(getSubtitle({ ...claim, resultReason: 'He was locked.', ...different })).toBe(subtitle)
})
