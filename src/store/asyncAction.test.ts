/*
 * Checks how `asyncAction` treats replies that arrive late or out of order. Each `call` returns a
 * promise that the test resolves by hand, so it controls the order of the replies. The results are
 * read from a real store or from the payloads made.
 */
import { seasonMoment } from '@/loading/seasonMoment'
import { leagueActions } from '@/store/actionTypes/league'
import { userActions } from '@/store/actionTypes/user'
import { asyncAction } from './asyncAction'
import { createVuzazadStore } from './getStore'
import { operationTypes } from './operationTypes'

/**
 * The argument is also the league's name, which lets a later test see whose answer was stored.
 */
const leaguesOf = (userId: string) => ({
  systemConfig: { currentGameId: '1' },
  games: {
    '1': { gameId: '1', season: '2026', leagues: { '5': { leagueId: '5', name: userId } } },
  },
})

const vuzazad = {
  loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '7' }, gigyaUID: 'account' },
}

test('a reply that comes after the user has signed out is ignored', async () => {
  const { dispatch, getState } = createVuzazadStore()
  dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
  const waiting: ((reply: object) => void)[] = []
  const load = asyncAction({
    types: operationTypes(leagueActions, 'GET_USER_LEAGUES'),
    withToken: false,
    call: () => new Promise<object>((resolve) => waiting.push(resolve)),
    toPayload: (leaguesResponse) => ({ leaguesResponse }),
  })

  const inTime = dispatch(load(undefined))
  waiting[0]?.(leaguesOf('7'))
  await inTime
  // Proves that a reply in time is stored; otherwise the check after signing out would show
  // nothing.
  expect(getState().leagueState.leagues).toHaveProperty('5')

  const tooLate = dispatch(load(undefined))
  dispatch({ type: userActions.LOGOUT_SUCCESS })
  // Empties the leagues, so that only the late reply could bring them back.
  dispatch({ type: leagueActions.PURGE_ALL })
  waiting[1]?.(leaguesOf('7'))
  await tooLate
  expect(getState().leagueState.leagues ?? {}).toEqual({})
})

test.each([
  ['the reply to an older call is ignored', ['a 1', 'b 1'], ['b 1']],
  [
    'a list’s next pages don’t make earlier pages outdated',
    ['a 1', 'a 2', 'a 3'],
    ['a 3', 'a 2', 'a 1'],
  ],
  [
    'loading another list makes all pages of the old one outdated',
    ['a 1', 'a 2', 'b 1', 'b 2'],
    ['b 2', 'b 1'],
  ],
])('%s', async (_name, asked, taken) => {
  const { dispatch } = createVuzazadStore()
  const waiting: (() => void)[] = []
  const answers: string[] = []
  const load = asyncAction({
    types: operationTypes(leagueActions, 'GET_LEAGUE_TEAMS'),
    withToken: false,
    call: (page: string) => new Promise<string>((resolve) => waiting.push(() => resolve(page))),
    // Records which replies are taken, as an ignored one never gets this far.
    toPayload: (page) => answers.push(page),
    // One name for all calls, so that lists "a" and "b" replace each other.
    newestOf: () => 'the list',
    // "a 1" begins a list, while "a 2" and "a 3" continue it.
    isNextPage: (page) => !page.endsWith('1'),
  })
  const calls = asked.map((page) => dispatch(load(page)))
  // The newest call is answered first. With "a 1" and "b 1", the reply to "b 1" is taken and the
  // later one to "a 1" is ignored.
  for (const answer of waiting.toReversed()) answer()
  // Callers get `true` even if their reply was ignored.
  expect(await Promise.all(calls)).toEqual(asked.map(() => true))
  expect(answers).toEqual(taken)
})

test.each([
  ['a newer answer replaces an older one', ['older', 'newer'], ['older', 'newer'], 0],
  [
    'an older answer doesn’t replace a newer one, and the screens load again',
    ['newer', 'older'],
    ['newer', 'newer'],
    1,
  ],
])('of two changes to a league, %s', async (_name, answers, shown, reloads) => {
  const { dispatch, getState } = createVuzazadStore()
  // Keyed by name, so that the answers can come in either order.
  const waiting = new Map<string, () => void>()
  const rename = asyncAction({
    types: operationTypes(leagueActions, 'EDIT_SETTINGS'),
    withToken: false,
    call: ({ name }: { readonly leagueId: string; readonly name: string }) =>
      new Promise<object>((resolve) => waiting.set(name, () => resolve(leaguesOf(name)))),
    toPayload: (editSettingsResponse) => ({ editSettingsResponse }),
    ofLeague: 'change',
  })
  const moment = seasonMoment.get()
  // The order of these calls decides which change is newer, whatever the order of the answers.
  const [older, newer] = ['older', 'newer'].map((name) => dispatch(rename({ leagueId: '5', name })))
  const names: unknown[] = []
  for (const answer of answers) {
    waiting.get(answer)?.()
    // Waits for this change alone, since the other one may still be unanswered.
    await (answer === 'older' ? older : newer)
    names.push(getState().leagueState.leagues?.[5]?.name)
  }
  expect(names).toEqual(shown)
  // The moment moves on by one only when the older answer comes last.
  expect(seasonMoment.get()).toBe(moment + reloads)
})
