import { useRoute } from '@react-navigation/native'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { WaiversScreen } from './WaiversScreen'

/** The waivers screen. Each time it is opened, it starts with the tab that the route names. */
export const WaiversOfRoute = ({ initialTabIndex }: ParamsOf<'waivers'>) => (
  <WaiversScreen initialTabIndex={initialTabIndex === 1 ? 1 : 0} visit={useRoute().params} />
)
