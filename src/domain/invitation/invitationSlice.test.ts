/*
 * Checks with a fake clock that old invitations are dropped and newer ones stay.
 */
import { DAY } from '@/util/durations'
import { forgetOldInvitations, invitationReducer, keepInvitation } from './invitationSlice'

test('passwords of leagues aren’t kept for more than two weeks', () => {
  jest.useFakeTimers({ now: 0 })
  const keep = (leagueId: string) => keepInvitation({ leagueId, leaguePassword: 'blue42' })
  const old = invitationReducer(undefined, keep('7'))
  jest.setSystemTime(13 * DAY)
  const both = invitationReducer(old, keep('8'))
  expect(Object.keys(invitationReducer(both, forgetOldInvitations()).invitations)).toEqual([
    '7',
    '8',
  ])
  // The limit is now day 1. League 7 was kept on day 0 and goes, league 8 on day 13 and stays.
  jest.setSystemTime(15 * DAY)
  expect(Object.keys(invitationReducer(both, forgetOldInvitations()).invitations)).toEqual(['8'])
})
