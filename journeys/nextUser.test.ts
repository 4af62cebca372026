/** @jest-environment node */
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { logout } from '@/auth/session'
import { getSelectedId } from '@/domain/selected/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { onAutopickCardToggle } from '@/screens/home/myLeagues/leaguePresses'
import { saveLeaguesOrder } from '@/screens/leagueOrder/leaguesOrder'
import { saveTeam } from '@/screens/team/editTeam/saveTeam'
import { moveInLineup } from '@/screens/team/lineup/lineupChanges'
import { changeOrder, deleteClaim } from '@/screens/waivers/claimChanges'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'
import { MINUTE, SECOND } from '@/util/durations'
import { FOUNDER } from '../server/leagues/owners'
import { openWorld } from './support/changes/world'

/**
 * Puts a screen in front without drawing it. The current route and the root state get the same
 * key, so code that asks for either one sees the same screen.
 */
const open = (key: string) => {
  jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue({ key })
  jest
    .spyOn(NavigationService, 'getRootState')
    .mockReturnValue({ index: 0, routes: [{ key, name: key }] })
}

test('changes that fail after their user has signed out aren’t told to the next user', async () => {
  const { dispatch, getState, network, own, signIn, team } = await openWorld()
  dispatch(setLeagueId(own.leagueId))
  const id = getSelectedId(getState())
  await dispatch(getTeamRoster(id))
  const [playerId = ''] = Object.keys(team.rosters[id.week] ?? {})
  // These are thunks that haven't started yet. They are dispatched together further down, once the
  // network has begun to lose replies.
  const changes: readonly AppThunk<Promise<unknown>>[] = [
    changeOrder({ ...own, waiverRequestIds: '1,2' }),
    deleteClaim({ ...own, waiverRequestId: '1' }),
    moveInLineup(id, { edits: [{ playerId, rosterSlotId: '20' }], slots: [] }),
    onAutopickCardToggle({ autopickId: '1', isReady: true }),
    saveLeaguesOrder([own.leagueId]),
    saveTeam({ ...own, teamName: 'Punt Fiction' }, 'Your team couldn’t be saved.'),
  ]
  // Only changes under /v2 lose their reply. Requests without a changeId get through, so loads
  // aren't disturbed by the fault.
  network.travel(({ changeId, path }) =>
    changeId && path.startsWith('/v2') ? { fault: 'reply lost' } : {},
  )
  open('waivers')
  // Not awaited here, because the sign-out has to happen while the changes can still be waiting or
  // trying again.
  const ended = Promise.all(changes.map((change) => dispatch(change)))
  // One second lets the requests leave while the first user is still signed in and the waivers
  // screen is in front.
  await jest.advanceTimersByTimeAsync(SECOND)
  open('settings')
  await dispatch(logout())
  await signIn(FOUNDER.email)
  // Gives late failures two minutes to be reported while the next user is signed in. Awaiting
  // `ended` afterwards makes sure that each change has finished, so that no alert can come after
  // the checks.
  await jest.advanceTimersByTimeAsync(2 * MINUTE)
  await ended
  expect(getState().flowState.alerts).toEqual([])
  expect(showDialog).not.toHaveBeenCalled()
})
