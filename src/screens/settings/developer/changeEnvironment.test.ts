import { Gigya } from '@/auth/Gigya'
import { isLoggedIn } from '@/auth/userSelectors'
import { expiringStorage } from '@/platform/storage/expiringStorage'
import { restartApp } from '@/platform/system/restart'
import { showDialog } from '@/platform/views/dialog'
import { userActions } from '@/store/actionTypes/user'
import { createVuzazadStore } from '@/store/getStore'
import { changeEnvironment } from './changeEnvironment'

jest.mock('@/platform/network/http')
jest.mock('@/platform/system/restart')
jest.mock('@/platform/views/dialog')

const TOKEN = 'qor.vuzazad.refreshableToken'

const open = async () => {
  const store = createVuzazadStore()
  const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '1' } } }
  store.dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
  await expiringStorage.save({ key: TOKEN, data: 'of production', expires: null })
  const stand = () => {
    const { debugState, userState } = store.getState()
    return [debugState.environment, isLoggedIn(userState)]
  }
  return { stand, store }
}

const dialog = () => jest.mocked(showDialog).mock.lastCall?.[0]

beforeEach(() => {
  jest.mocked(showDialog).mockClear()
  jest.spyOn(Gigya, 'logout').mockResolvedValue({})
})

test('another environment takes over with the next start, and knows nobody', async () => {
  const { stand, store } = await open()
  await store.dispatch(changeEnvironment('production'))
  expect([stand(), dialog()]).toEqual([['production', true], undefined])

  await store.dispatch(changeEnvironment('staging'))
  expect(stand()).toEqual(['staging', false])
  await expect(expiringStorage.load({ key: TOKEN })).rejects.toThrow('NotFoundError')

  expect(dialog()).toMatchObject({ title: 'Warning', message: 'The app requires a restart' })
  jest.mocked(restartApp).mockResolvedValue(false)
  await dialog()?.buttons?.[0]?.onPress?.()
  expect(dialog()?.message).toMatch(/could not restart/)
})

test('a sign-out that fails leaves the environment as it was, and is told', async () => {
  const { stand, store } = await open()
  const remove = jest.spyOn(expiringStorage, 'remove').mockRejectedValue(new Error('disk'))
  await store.dispatch(changeEnvironment('staging'))
  remove.mockRestore()
  expect(stand()).toEqual(['production', true])
  expect(dialog()?.message).toMatch(/stays as it is/)
})
