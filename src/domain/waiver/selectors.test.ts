import { getCompletedWaivers, getPendingWaivers } from './selectors'
import type { WaiverRequest } from './waiverSlice'

const claims = (...rows: readonly (readonly [id: string, status: string, teamId: string])[]) =>
  Object.fromEntries(
    rows.map(([waiverRequestId, status, teamId]) => [
      waiverRequestId,
      { status, teamId, waiverRequestId } as WaiverRequest,
    ]),
  )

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
  ['pending claims', getPendingWaivers, '7', ['12', '11']],
  ['decided claims', getCompletedWaivers, '7', ['22', '20']],
  ['pending claims in a league that hasn’t loaded', getPendingWaivers, '8', []],
  ['decided claims in a league that hasn’t loaded', getCompletedWaivers, '8', []],
])('%s', (_name, select, leagueId, ids) => {
  const { waiverRequestIds, waiverRequests } = select({ leagueId, teamId: '1', waiverState })
  expect(waiverRequestIds).toEqual(ids)
  expect(Object.keys(waiverRequests).sort()).toEqual([...ids].sort())
})
