import { useRoute } from '@react-navigation/native'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { WaiversScreen } from './WaiversScreen'

/** Whatever leads to the waivers names their tab, and they turn to it each time. */
export const AskedWaivers = ({ initialTabIndex }: ParamsOf<'waivers'>) => (
  <WaiversScreen asked={useRoute().params} initialTabIndex={initialTabIndex === 1 ? 1 : 0} />
)
