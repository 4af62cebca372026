/*
 * Runs the hook against a faked partner, with the screen's focus under the test's control. The
 * hook keeps its answers in a module-wide map that outlives a test, so each test signs in a
 * different user; a reused id could find an earlier answer and send no request.
 */
import { useIsFocused } from '@react-navigation/native'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { httpRequest } from '@/platform/network/http'
import { openUrl } from '@/platform/system/links'
import { useFreeToPlay } from './useFreeToPlay'

jest.mock('@/platform/system/links')
// The hook answers false without a request if the service's address or the credential is empty, so
// these settings need a value.
jest.mock('@/platform/system/buildSettings', () => ({
  buildSetting: (name: string, fallback: string) =>
    name.includes('FREE_TO_PLAY') ? `https://${name.toLowerCase()}.test` : fallback,
}))

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }))

const send = jest.mocked(httpRequest)

/**
 * Stays in force for later requests until it is called again. The field's name must end in the
 * game of `entry`.
 */
const partnerSays = (played: string) =>
  send.mockResolvedValue({
    status: 200,
    url: '',
    headers: { get: () => null },
    json: async () => ({ content: { played_cardpack: played } }),
    text: async () => '',
  })

const entry = { campaign: 'car-home', environment: 'production', game: 'cardpack' } as const

const look = (userId: string) =>
  renderHook((user: { userId: string }) => useFreeToPlay({ ...entry, ...user }), {
    initialProps: { userId },
  })

beforeEach(() => {
  // Resets the call count, which the tests compare with exact numbers.
  send.mockClear()
  jest.mocked(useIsFocused).mockReturnValue(true)
})

test('two cards of a game share one request, and a visit to the game causes another', async () => {
  partnerSays('no')
  const { result, rerender } = look('ann')
  look('ann')
  await act(async () => undefined)
  expect(send).toHaveBeenCalledTimes(1)
  expect(result.current.opened).toBe(false)

  await act(() => result.current.open())
  expect(jest.mocked(openUrl).mock.lastCall?.[0]).toMatch(/card-pack\?icampaign=car-home$/)
  // `open` has dropped the stored "no", so the next look asks again. The capitals show that case
  // doesn't matter.
  partnerSays('YES')
  // The hook looks again when the screen is shown anew, so focus has to be lost and then regained.
  jest.mocked(useIsFocused).mockReturnValue(false)
  rerender({ userId: 'ann' })
  jest.mocked(useIsFocused).mockReturnValue(true)
  rerender({ userId: 'ann' })
  await waitFor(() => expect(result.current.opened).toBe(true))
})

test('after a sign-out, no game counts as entered', async () => {
  partnerSays('yes')
  const { result, rerender } = look('bob')
  await waitFor(() => expect(result.current.opened).toBe(true))
  rerender({ userId: '' })
  await waitFor(() => expect(result.current.opened).toBe(false))
  // Still one: an empty user id is answered without asking the partner.
  expect(send).toHaveBeenCalledTimes(1)
})

test('if the partner can’t be reached, the game counts as not entered', async () => {
  send.mockRejectedValue(new Error('Network request failed'))
  const { result } = look('cleo')
  await act(async () => undefined)
  expect(result.current.opened).toBe(false)
})
