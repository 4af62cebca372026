import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { textParams } from '@/navigation/textParams'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { withRouteParams } from '@/navigation/withRouteParams'
import { MockDraftJoinScreen } from './MockDraftJoinScreen'
import { MockDraftScreen } from './MockDraftScreen'

export const MockDraftStackNavigator = createFlowStack(
  NAVIGATORS.MOCK_DRAFT,
  {
    [SCREENS.MOCK_DRAFT.KEY]: withRouteParams(MockDraftScreen, () => ({})),
    [SCREENS.MOCK_DRAFT_JOIN.KEY]: withRouteParams(
      MockDraftJoinScreen,
      textParams('mockDraftLeagueId'),
      { anew: true },
    ),
  },
  {
    [SCREENS.MOCK_DRAFT_JOIN.KEY]: () => ({
      title: titleOfRoute({ name: SCREENS.MOCK_DRAFT.KEY }),
    }),
  },
)
