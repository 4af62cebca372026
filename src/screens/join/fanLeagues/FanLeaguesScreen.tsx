/*
 * Loads the directory and shows a spinner, the leagues or a retry, depending on how that load
 * stands. `FoundLeagues` is drawn after the first load has succeeded and reads the result from the
 * store. Later searches and their failures are handled there, so they don't bring back the
 * full-screen states here.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Analytics } from '@/config/analytics/Analytics'
import { useLoadOnce } from '@/loading/useLoad'
import { useShown } from '@/loading/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { trackingValues } from '@/tracking/trackingValues'
import { listAllLeagues } from './directoryQuery'
import { FoundLeagues } from './FoundLeagues'

/**
 * No state is mapped, because this component needs just the status of the load, not the leagues.
 */
const connector = connect(null, { listAllLeagues })

type Props = ConnectedProps<typeof connector> & FocusProps

/** The directory of leagues that their commissioners have published. */
export const BaseFanLeaguesScreen = ({ isFocused, listAllLeagues }: Props) => {
  const { reload, status } = useLoadOnce(isFocused, listAllLeagues)
  useShown(isFocused, () => Analytics.shared.trackView(trackingValues.view.fanLeagues))

  if (status === 'loading') return <ScreenContainer loading />
  if (status === 'loaded') return <FoundLeagues isFocused={isFocused} />
  // What remains is a failed load, which `reload` starts again.
  return (
    <ScreenContainer>
      <LoadFailure onPress={reload} text="Couldn’t load leagues" />
    </ScreenContainer>
  )
}

export const FanLeaguesScreen = withNavigationFocus(connector(BaseFanLeaguesScreen))
