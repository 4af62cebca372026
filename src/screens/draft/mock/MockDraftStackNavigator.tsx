/*
 * Keeps the mock draft screens behind sign-in. A signed-out user sees a loading screen while
 * `signIn` asks for an account; once the store says that they are signed in, the stack takes its
 * place.
 */
import { useSelector } from 'react-redux'
import { askForAccount } from '@/auth/askForAccount'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { createFlowStack } from '@/components/stack/createFlowStack'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import type { RootState } from '@/store/types'
import { isLoggedIn } from '@/store/userSelectors'
import { MockDraftJoinScreen } from './MockDraftJoinScreen'
import { MockDraftScreen } from './MockDraftScreen'

const MockDraftStack = createFlowStack(
  NAVIGATORS.MOCK_DRAFT,
  { 'mock-draft': MockDraftScreen, 'mock-draft-join': MockDraftJoinScreen },
  { 'mock-draft-join': () => ({ title: titleOfRoute({ name: SCREENS.MOCK_DRAFT.KEY }) }) },
)

/**
 * Without an account the user is led out, as they would otherwise stay on the loading screen. On
 * success nothing is left to do here: the change in `userState` renders the stack.
 */
const signIn = async () => {
  if (!(await askForAccount())) NavigationService.goBack(NAVIGATORS.MOCK_DRAFT)
}

export const MockDraftStackNavigator = () => {
  const isSignedIn = useSelector(({ userState }: RootState) => isLoggedIn(userState))
  // In a browser, users can open this screen by its address without signing in.
  useShown(!isSignedIn, signIn)
  return isSignedIn ? <MockDraftStack /> : <ScreenContainer loading />
}
