/*
 * Checks that the selectors pick the right claims, keep the order of the id list, and cope with a
 * league that hasn't loaded.
 */
import { getCompletedWaivers, getPendingWaivers } from './selectors'
import type { WaiverRequest } from './waiverSlice'

const claims = (...rows: readonly (readonly [id: string, status: string, teamId: string])[]) =>
  Object.fromEntries(
    rows.map(([waiverRequestId, status, teamId]) => [
      waiverRequestId,
      { status, teamId, waiverRequestId } as WaiverRequest,
    ]),
  )

/**
 * Ids 13 and 23 test what must be left out: 13 is in the team's order but has no claim, and 23 is
 * in the league's list but still pending. Claim 21 belongs to another team.
 */
const waiverState = {
  leagues: {
    7: {
      teams: {
        1: {
          waiverRequestIds: ['12', '11', '10', '13'],
          waiverRequests: claims(
            ['10', 'completed', '1'],
            ['11', 'pending', '1'],
            ['12', 'pending', '1'],
          ),
        },
      },
      waiverRequestIds: ['22', '21', '20', '23'],
      waiverRequests: claims(
        ['20', 'completed', '1'],
        ['21', 'completed', '2'],
        ['22', 'completed', '1'],
        ['23', 'pending', '1'],
      ),
    },
  },
}

test.each([
  ['pending claims are in the server’s order', getPendingWaivers, '7', ['12', '11']],
  ['decided claims are only those of the team', getCompletedWaivers, '7', ['22', '20']],
  ['a league that hasn’t loaded has no pending claims', getPendingWaivers, '8', []],
  ['a league that hasn’t loaded has no decided claims', getCompletedWaivers, '8', []],
])('%s', (_name, select, leagueId, ids) => {
  const { waiverRequestIds, waiverRequests } = select({ leagueId, teamId: '1', waiverState })
  expect(waiverRequestIds).toEqual(ids)
  // Objects list number-like keys in ascending order, whatever the server's order, so both sides
  // are sorted before they are compared.
  expect(Object.keys(waiverRequests).sort()).toEqual([...ids].sort())
})
