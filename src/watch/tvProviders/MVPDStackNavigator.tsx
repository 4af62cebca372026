import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS } from '@/navigation/screens'
import { shapedBy } from '@/navigation/withRouteParams'
import { MVPDLandingScreen } from './MVPDLandingScreen'
import { MVPDProviderListScreen } from './MVPDProviderListScreen'
import { MVPDProviderSignInScreen } from './MVPDProviderSignInScreen'
import { openerOf, signInOf } from './tvProvider'

/** The sign-in with a television provider. */
export const MVPDStackNavigator = createFlowStack(
  NAVIGATORS.MVPD,
  {
    'mvpd-landing': shapedBy(openerOf, MVPDLandingScreen),
    'mvpd-provider-list': shapedBy(openerOf, MVPDProviderListScreen),
    'mvpd-provider-sign-in': shapedBy(signInOf, MVPDProviderSignInScreen),
  },
  { 'mvpd-landing': () => ({ headerShown: false }) },
)
