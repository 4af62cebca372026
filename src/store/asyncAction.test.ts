import { leagueActions } from '@/store/actionTypes/league'
import { userActions } from '@/store/actionTypes/user'
import { operationTypes } from '@/util/actionTypes'
import { asyncAction } from './asyncAction'
import { createVuzazadStore } from './getStore'

const leaguesOf = (userId: string) => ({
  systemConfig: { currentGameId: '1' },
  games: {
    '1': { gameId: '1', season: '2026', leagues: { '5': { leagueId: '5', name: userId } } },
  },
})

const vuzazad = {
  loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '7' }, gigyaUID: 'account' },
}

test('a reply that comes after the user has signed out reaches nobody', async () => {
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
  expect(getState().leagueState.leagues).toHaveProperty('5')

  const tooLate = dispatch(load(undefined))
  dispatch({ type: userActions.LOGOUT_SUCCESS })
  dispatch({ type: leagueActions.PURGE_ALL })
  waiting[1]?.(leaguesOf('7'))
  await tooLate
  expect(getState().leagueState.leagues ?? {}).toEqual({})
})

test('an older answer for what a newer call fills counts no more, and ends as that one does', async () => {
  const { dispatch, getState } = createVuzazadStore()
  const waiting: ((reply: object) => void)[] = []
  const load = asyncAction({
    types: operationTypes(leagueActions, 'GET_USER_LEAGUES'),
    withToken: false,
    call: (_leagueId: string) => new Promise<object>((resolve) => waiting.push(resolve)),
    toPayload: (leaguesResponse) => ({ leaguesResponse }),
    newestOf: () => 'the list',
  })
  const calls = [dispatch(load('older')), dispatch(load('newer'))]
  waiting[1]?.(leaguesOf('newer'))
  waiting[0]?.(leaguesOf('older'))
  expect(await Promise.all(calls)).toEqual([true, true])
  expect(getState().leagueState.leagues?.[5]?.name).toBe('newer')
})
