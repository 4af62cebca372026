/*
 * Checks that a change of environment signs the user out first, and that a failed sign-out
 * prevents the change. Both tests begin with a signed-in user and a stored token, then look at the
 * store and the last dialog. The restart is mocked and `Gigya.logout` is stubbed, so neither
 * really happens.
 */
import { Gigya } from '@/auth/Gigya'
import { expiringStorage } from '@/platform/storage/expiringStorage'
import { restartApp } from '@/platform/system/restart'
import { showDialog } from '@/platform/views/dialog'
import { userActions } from '@/store/actionTypes/user'
import { createVuzazadStore } from '@/store/getStore'
import { isLoggedIn } from '@/store/userSelectors'
import { changeEnvironment } from './changeEnvironment'

jest.mock('@/platform/system/restart')

const TOKEN = 'qor.vuzazad.refreshableToken'

const open = async () => {
  const store = createVuzazadStore()
  const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '1' } } }
  store.dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
  await expiringStorage.save({ key: TOKEN, data: 'of production', expires: null })
  // Reads the store anew on each call and returns environment and login together, such as
  // `['staging', false]`.
  const stand = () => {
    const { debugState, userState } = store.getState()
    return [debugState.environment, isLoggedIn(userState)]
  }
  return { stand, store }
}

const dialog = () => jest.mocked(showDialog).mock.lastCall?.[0]

beforeEach(() => {
  // `dialog()` looks at the last call, so a warning from the previous test would otherwise count
  // as one from this test.
  jest.mocked(showDialog).mockClear()
  jest.spyOn(Gigya, 'logout').mockResolvedValue({})
})

test('changing the environment signs the user out and asks for a restart', async () => {
  const { stand, store } = await open()
  // Choosing the current environment returns before the sign-out, so the user stays signed in and
  // no dialog appears.
  await store.dispatch(changeEnvironment('production'))
  expect([stand(), dialog()]).toEqual([['production', true], undefined])

  await store.dispatch(changeEnvironment('staging'))
  expect(stand()).toEqual(['staging', false])
  await expect(expiringStorage.load({ key: TOKEN })).rejects.toThrow('NotFoundError')

  expect(dialog()).toMatchObject({ title: 'Warning', message: 'The app requires a restart' })
  // With `false` for a restart that didn't begin, pressing OK must lead to a second warning.
  jest.mocked(restartApp).mockResolvedValue(false)
  await dialog()?.buttons?.[0]?.onPress?.()
  expect(dialog()?.message).toMatch(/couldn’t restart/)
})

test('if the sign-out fails, the environment stays and the user is told', async () => {
  const { stand, store } = await open()
  // A removal that rejects makes the sign-out fail, so `changeEnvironment` returns before it
  // reaches `setEnvironment`.
  const remove = jest.spyOn(expiringStorage, 'remove').mockRejectedValue(new Error('disk'))
  await store.dispatch(changeEnvironment('staging'))
  remove.mockRestore()
  expect(stand()).toEqual(['production', true])
  expect(dialog()?.message).toMatch(/hasn’t changed/)
})
