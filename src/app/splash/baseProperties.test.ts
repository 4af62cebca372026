/*
 * Checks how the tracked push status follows from the system's permission, a team's alerts and the
 * tags of the push service. The thunk runs by hand with a fixed state: a real store's initial
 * state, extended with league 7 and user 1. The two `PushNotifications` calls are mocked for each
 * row.
 */
import { PushNotifications } from '@/config/push/PushNotifications'
import { reduceGetLeagueSettings } from '@/domain/league/replies'
import { createVuzazadStore } from '@/store/getStore'
import type { RootState } from '@/store/types'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { getPushEnabled } from './baseProperties'

const store = createVuzazadStore()

const leagueState = {
  ...store.getState().leagueState,
  ...reduceGetLeagueSettings(
    sampleReply({ [currentGameId]: [sampleLeague('7', { settings: {} })] }),
  ),
}

/**
 * `count` sets the length of the alert list, which is what the status depends on.
 */
const alerts = (count: number): Partial<RootState> => ({
  teamState: {
    status: '',
    teamSettings: {
      7: { 1: { settings: { notifications: { 1000: Array.from({ length: count }, String) } } } },
    },
    wantedAlerts: {},
  },
})

const signedIn = (changes: Partial<RootState> = {}): RootState => ({
  ...store.getState(),
  leagueState,
  selectedState: { ...store.getState().selectedState, leagueId: '7' },
  userState: { status: '', vuzazad: { loginUser: { vuzazadUser: { userId: '1' } } } },
  ...changes,
})

const asked = (state: RootState) => getPushEnabled()(store.dispatch, () => state, undefined)

/**
 * A stored 'false' overrides the topic's default, so the number of alerts alone decides the
 * result.
 */
const off = { vuzazadUpdates: 'false' }

// Four and five lie on either side of the limit. The last row has no alerts, so its result comes
// from the default.
test.each([
  ['the system says no', 'denied', {}, 5, 'fully disabled'],
  ['four kinds of alerts are allowed', 'authorized', off, 4, 'os enabled'],
  ['five kinds of alerts are allowed', 'authorized', off, 5, 'fully enabled'],
  ['the app’s own news is allowed by default', 'authorized', {}, 0, 'fully enabled'],
] as const)('the tracked push status if %s', async (_name, status, tags, count, pushEnabled) => {
  jest.spyOn(PushNotifications, 'checkNotificationStatus').mockResolvedValue(status)
  jest.spyOn(PushNotifications, 'getTags').mockResolvedValue(tags)
  expect(await asked(signedIn(alerts(count)))).toBe(pushEnabled)
})
