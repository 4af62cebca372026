import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { MockDraftJoinScreen } from './MockDraftJoinScreen'
import { MockDraftScreen } from './MockDraftScreen'

export const MockDraftStackNavigator = createFlowStack(
  NAVIGATORS.MOCK_DRAFT,
  { 'mock-draft': MockDraftScreen, 'mock-draft-join': MockDraftJoinScreen },
  { 'mock-draft-join': () => ({ title: titleOfRoute({ name: SCREENS.MOCK_DRAFT.KEY }) }) },
)
