import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { MVPDLandingScreen } from './MVPDLandingScreen'
import { MVPDProviderListScreen } from './MVPDProviderListScreen'
import { MVPDProviderSignInScreen } from './MVPDProviderSignInScreen'
import { openerOf, signInOf } from './tvProvider'

const withoutBar = () => ({ headerShown: false })

/** Signs the user in with the company that brings him television. */
export const MVPDStackNavigator = createFlowStack(
  NAVIGATORS.MVPD,
  {
    [SCREENS.MVPD_LANDING.KEY]: withRouteParams(MVPDLandingScreen, openerOf),
    [SCREENS.MVPD_PROVIDER_LIST.KEY]: withRouteParams(MVPDProviderListScreen, openerOf),
    [SCREENS.MVPD_PROVIDER_SIGN_IN.KEY]: withRouteParams(MVPDProviderSignInScreen, signInOf, {
      anew: true,
    }),
  },
  { [SCREENS.MVPD_LANDING.KEY]: withoutBar },
)
