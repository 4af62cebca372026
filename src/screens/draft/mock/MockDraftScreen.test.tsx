/*
 * Tests the list of mock drafts against a fake backend, and the way into it for a signed-out user.
 * `listing` sets what the backend answers, so calling it a second time changes what the screen's
 * next load gets.
 */
import { render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { askForAccount } from '@/auth/askForAccount'
import { NavigationService } from '@/navigation/NavigationService'
import { createVuzazadStore } from '@/store/getStore'
import { backend, openStore } from '@/testing/fakeBackend'
import { pass, settle } from '@/testing/steps'
import { MockDraftScreen } from './MockDraftScreen'
import { MockDraftStackNavigator } from './MockDraftStackNavigator'

jest.mock('@/auth/askForAccount')
jest.mock('@/navigation/NavigationService')

const listing = (...mockDraftLeagueIds: readonly string[]) => {
  // The draft begins in 10 s. `useMockDrafts` adds 1 s, so its next load is due after about 11 s,
  // well before its limit of 30 s.
  const draftDateTime = new Date(Date.now() + 10_000).toISOString()
  const league = { draftDateTime, draftFormat: 'standard', maxTeams: 10, numTeams: 4, teams: [] }
  backend({
    'game/mockdraftleagues': {
      games: { 1: { mockDraftLeagueIds, mockDraftLeagues: { 900: league } } },
      systemConfig: { currentGameId: '1' },
    },
  })
}

test('a draft leaves the list when it begins', async () => {
  listing('900')
  render(
    <Provider store={openStore('1')}>
      <MockDraftScreen />
    </Provider>,
  )
  await settle()
  expect(screen.getByText('4/10 TEAMS')).toBeOnTheScreen()
  // From now on the backend lists no drafts, but the screen learns of it when its timer fires, not
  // before.
  listing()
  await pass(11_000)
  expect(screen.queryByText('4/10 TEAMS')).toBeNull()
})

test('a signed-out user who opens the address can sign in, or is led away', async () => {
  jest.mocked(askForAccount).mockResolvedValue(false)
  render(
    <Provider store={createVuzazadStore()}>
      <MockDraftStackNavigator />
    </Provider>,
  )
  await settle()
  expect(askForAccount).toHaveBeenCalledTimes(1)
  expect(NavigationService.goBack).toHaveBeenCalledWith('mock-draft-navigator')
})
