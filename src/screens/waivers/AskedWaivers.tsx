import { useRoute } from '@react-navigation/native'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { WaiversScreen } from './WaiversScreen'

/** Opens the tab that the route's parameters name, each time the screen is opened. */
export const AskedWaivers = ({ initialTabIndex }: ParamsOf<'waivers'>) => (
  <WaiversScreen asked={useRoute().params} initialTabIndex={initialTabIndex === 1 ? 1 : 0} />
)
