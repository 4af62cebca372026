/*
 * Runs the store with `startPersistence` on storages held in memory, where each `launch` stands
 * for a start of the app that finds what earlier ones wrote. A test dispatches actions, waits with
 * `settled` until they are written, then launches again and checks the restored state. The
 * storages outlive a launch and are shared by the tests, so they are emptied before each one.
 * `mockTab` is the current browser tab; putting another map there switches tabs.
 */
import { secureStorage } from '@/platform/storage/secureStorage'
import { textStorage } from '@/platform/storage/storage'
import { debugActions } from './actionTypes/debug'
import { playerActions } from './actionTypes/player'
import { selectedActions } from './actionTypes/selected'
import { userActions } from './actionTypes/user'
import { userPreferenceActions } from './actionTypes/userPreference'
import { createVuzazadStore } from './getStore'
import { startPersistence } from './persistence'
import { setLeagueId, setWeek } from './selectedSlice'

// A function declaration, because jest moves the mocks that call it to the top.
function mockTexts() {
  // Each call has its own map, so the secure and the plain storage stay separate and a test can
  // tell which one got a text.
  const texts = new Map<string, string>()
  return {
    getItem: async (key: string) => texts.get(key) ?? null,
    setItem: async (key: string, text: string) => void texts.set(key, text),
    removeItem: async (key: string) => void texts.delete(key),
  }
}

jest.mock('@/platform/storage/storage', () => ({
  textStorage: mockTexts(),
  loadStorage: async () => undefined,
}))
jest.mock('@/platform/storage/secureStorage', () => ({ secureStorage: mockTexts() }))

/** The session storage of a browser tab. */
let mockTab = new Map<string, unknown>()
jest.mock('@/platform/storage/sessionStorage', () => ({
  SessionStorage: {
    get: (key: string) => mockTab.get(key),
    // The round trip through JSON stores a copy and drops undefined members, so a later launch
    // shares no objects with an earlier state.
    set: (key: string, value: object) => mockTab.set(key, JSON.parse(JSON.stringify(value))),
  },
}))

/**
 * The storages above answer with promises that are already settled. Those steps all run before a
 * timer fires, so the writes begun by earlier dispatches have ended by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve))

/** A launch of the app on the same device. */
const launch = async () => {
  const store = createVuzazadStore()
  // Resolves after the restore, so a test can read the state or dispatch at once. Stores of
  // earlier launches stay subscribed, but write only after an action of their own.
  await startPersistence(store)
  return store
}

const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '1' } } }
const watchStory = {
  type: playerActions.SET_WATCHED_STORY_VIDEO_SUCCESS,
  payload: { storyVideoId: 'story' },
}
const signIn = {
  type: userActions.LOGIN_SUCCESS,
  payload: { qor: { UIDSignature: 'secret' }, vuzazad },
}

beforeEach(async () => {
  mockTab = new Map()
  for (const key of ['root', 'userPreferenceState', 'playerVideosState']) {
    await Promise.all([secureStorage.removeItem(key), textStorage.removeItem(key)])
  }
})

test('a restart keeps the user and their choices, but not the week or the state of requests', async () => {
  const { dispatch } = await launch()
  dispatch(signIn)
  dispatch(setLeagueId('7'))
  dispatch(setWeek(7))
  dispatch({ type: debugActions.SET_ENVIRONMENT_SUCCESS, payload: { environment: 'staging' } })
  dispatch({ type: userPreferenceActions.INCREMENT_APP_OPENED_SUCCESS })
  dispatch({ type: userPreferenceActions.UPDATE_CONNECTION_TYPE_SUCCESS, payload: 'wifi' })
  dispatch(watchStory)
  await settled()

  // `mockTab` is still the same, so the selection comes from the tab's own copy. That copy holds
  // week 7, which `afterRestart` resets to null just as it does for stored data.
  const { getState } = await launch()
  expect(getState()).toMatchObject({
    debugState: { environment: 'staging', status: 'start' },
    playerVideosState: { playerStoryVideos: {}, watchedStoryVideos: { story: expect.any(Number) } },
    selectedState: { leagueId: '7', status: 'start', week: null },
    userState: { status: 'start', vuzazad },
  })
  // `toEqual` would fail if the connection type had been stored. This slice's status isn't stored
  // either, so it stays the one that the reducer starts with.
  expect(getState().userPreferenceState).toEqual({
    adobeTracking: {},
    numberTimesOpened: 1,
    status: userPreferenceActions.START,
  })
})

test('changes in two tabs are both kept, and a sign-out in one survives a restart', async () => {
  const { dispatch } = await launch()
  dispatch(signIn)
  await settled()
  // Both launch before either changes anything, so `there` doesn't learn of the Spanish setting.
  // Its write must add only its own changes to the stored data; writing its whole slice would undo
  // those of `here`.
  const [here, there] = [await launch(), await launch()]
  const savePreference = (payload: object) => ({
    type: userPreferenceActions.SAVE_PREFERENCE_SUCCESS,
    payload,
  })
  here.dispatch({ type: userActions.UPDATE_LANGUAGE, payload: { language: 'es' } })
  here.dispatch(setLeagueId('7'))
  here.dispatch(savePreference({ sort: 'rank' }))
  await settled()
  there.dispatch({
    type: userActions.UPDATE_CLOSED_CAPTIONING,
    payload: { closedCaptioning: true },
  })
  there.dispatch(savePreference({ view: 'list' }))
  there.dispatch(watchStory)
  await settled()
  expect((await launch()).getState()).toMatchObject({
    selectedState: { leagueId: '7' },
    userPreferenceState: { preferences: { sort: 'rank', view: 'list' } },
    userState: { closedCaptioning: true, language: 'es', vuzazad },
  })

  there.dispatch({ type: userActions.LOGOUT_SUCCESS })
  for (const { PURGE_ALL } of [selectedActions, playerActions, userPreferenceActions]) {
    there.dispatch({ type: PURGE_ALL })
  }
  await settled()
  const { playerVideosState, selectedState, userPreferenceState, userState } = (
    await launch()
  ).getState()
  expect(selectedState).toEqual({ status: 'start' })
  // `there` removed the caption setting and the user, so they count as changes to undefined, which
  // JSON leaves out. It never held a language, so that is no change and the stored 'es' stays.
  expect(userState).toEqual({ language: 'es', status: 'start' })
  // An emptied record replaces the stored one. Merging `{}` into it would have kept the watched
  // story.
  expect(playerVideosState.watchedStoryVideos).toEqual({})
  expect(userPreferenceState.preferences).toBeNull()
})

test('a reloaded tab keeps its own league until the user signs out', async () => {
  const { dispatch } = await launch()
  dispatch(signIn)
  dispatch(setLeagueId('7'))
  await settled()
  const own = mockTab
  // A second tab without a selection of its own, so it starts with the stored league 7.
  mockTab = new Map()
  const other = await launch()
  expect(other.getState().selectedState.leagueId).toBe('7')
  other.dispatch(setLeagueId('8'))
  await settled()
  // The stored league is 8 by now, but the first tab remembers 7 together with user '1', who is
  // still the stored user, so its own league wins.
  mockTab = own
  expect((await launch()).getState().selectedState.leagueId).toBe('7')

  other.dispatch({ type: userActions.LOGOUT_SUCCESS })
  await settled()
  mockTab = own
  expect((await launch()).getState().selectedState.leagueId).toBe('8')
})

test('the account’s data is stored only in the secure storage', async () => {
  const { dispatch } = await launch()
  dispatch(signIn)
  await settled()
  expect(await secureStorage.getItem('root')).toContain('secret')
  expect(await textStorage.getItem('root')).toBeNull()
})

test('a sign-out deletes the stored user, their league and the stories that they watched', async () => {
  const { dispatch } = await launch()
  dispatch(signIn)
  dispatch(setLeagueId('7'))
  dispatch(watchStory)
  await settled()
  dispatch({ type: userActions.LOGOUT_SUCCESS })
  // The sign-out action leaves the selected league in place, so the league and the stories need
  // purge actions of their own.
  dispatch({ type: selectedActions.PURGE_ALL })
  dispatch({ type: playerActions.PURGE_ALL })
  await settled()
  const { getState } = await launch()
  expect(getState().userState).toEqual({ status: 'start' })
  expect(getState().selectedState).toEqual({ status: 'start' })
  expect(getState().playerVideosState.watchedStoryVideos).toEqual({})
})

// The texts are JSON that breaks off, JSON that isn't a record, and a record with a wrong slice
// and an unknown one. Only slices named by `pick` are read, which keeps `stranger` out. Spreading
// the string 'gone' into the slice would add its letters as members, so `recordAt` must not let it
// through.
test.each(['{"userState":', '5', '{"userState":"gone","stranger":{}}'])(
  'unreadable stored data is ignored: %s',
  async (text) => {
    await secureStorage.setItem('root', text)
    const { getState } = await launch()
    expect(getState().userState).toEqual({ status: userActions.START })
    expect(getState().debugState.environment).toBe('production')
    expect(getState()).not.toHaveProperty('stranger')
  },
)

test('the app runs even if the storage fails, and tries to write again later', async () => {
  // The first read is the one for 'root'. `Promise.allSettled` turns its failure into an empty
  // part, so the launch still completes.
  jest.spyOn(secureStorage, 'getItem').mockRejectedValueOnce(new Error('locked'))
  const write = jest.spyOn(secureStorage, 'setItem').mockRejectedValueOnce(new Error('full'))
  const { dispatch } = await launch()
  dispatch(setLeagueId('7'))
  await settled()
  dispatch(setLeagueId('8'))
  await settled()
  // `saved` moves on only after a successful write. League 7 therefore still counts as unsaved,
  // and the action for league 8 starts the second write. Nothing tries again without an action.
  expect(write).toHaveBeenCalledTimes(2)
  expect((await launch()).getState().selectedState.leagueId).toBe('8')
})
