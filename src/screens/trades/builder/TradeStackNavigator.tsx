import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackButton, closeButtonOf } from '@/components/header/flowButtons'
import { stackHeader } from '@/components/header/stackHeader'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { withRouteParams } from '@/navigation/withRouteParams'
import { TradeDropScreen } from './TradeDropScreen'
import { TradeProposeScreen } from './TradeProposeScreen'
import { TradeReviewScreen } from './TradeReviewScreen'
import { TradeScreen } from './TradeScreen'
import { exchangeOf, partnerOf, tradeOf } from './tradeRoutes'

const Stack = createStackNavigatorWithErrorBoundary()

const CloseButton = closeButtonOf(NAVIGATORS.TRADE)

const STEPS = [
  { name: SCREENS.TRADE.KEY, component: withRouteParams(TradeScreen, () => ({})) },
  {
    name: SCREENS.TRADE_PROPOSE.KEY,
    component: withRouteParams(TradeProposeScreen, partnerOf, { anew: true }),
  },
  {
    name: SCREENS.TRADE_DROP.KEY,
    component: withRouteParams(TradeDropScreen, exchangeOf, { anew: true }),
  },
  {
    name: SCREENS.TRADE_REVIEW.KEY,
    component: withRouteParams(TradeReviewScreen, tradeOf, { anew: true }),
  },
]

/** Builds a trade with all rosters of the league in view: with whom, for whom, and who goes. */
export const TradeStackNavigator = () => {
  const { top } = useSafeAreaInsets()
  useLanguage()
  return (
    <Stack.Navigator
      screenOptions={({ route }) => ({
        ...stackHeader(top),
        headerLeft: BackButton,
        headerRight: CloseButton,
        title: titleOfRoute(route),
      })}
    >
      {STEPS.map((step) => (
        <Stack.Screen {...step} key={step.name} />
      ))}
    </Stack.Navigator>
  )
}
