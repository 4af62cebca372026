/*
 * Runs the watch screen: it asks for location access, loads the live content and, for signed-in
 * users, their matchups, and joins the results in one layout. The location request and the first
 * loads depend on focus, not on each other. Once access is given and the live load has settled,
 * `isReady` starts the repeated load and the choice of a channel. The channel changer, the picture
 * and the network picker share the result of `useChannels`, so a pick in one shows in the others.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { TabTracker } from '@/components/tabs/TabTracker'
import { getCurrentWeek, hasWeekGamesRunning } from '@/domain/game/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { useLoadOnce } from '@/loading/useLoad'
import { useMinute } from '@/loading/useMinute'
import { useRepeatedLoad } from '@/loading/useRepeatedLoad'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { areSlicesSame } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { getMVPD, getUserId } from '@/store/userSelectors'
import { trackingValues } from '@/tracking/trackingValues'
import { askForLocation } from './askForLocation'
import { ChannelChanger } from './ChannelChanger'
import { NetworkPicker } from './NetworkPicker'
import { trackCardTap } from './trackCardTap'
import { useChannels } from './useChannels'
import { usePictureAlone } from './usePictureAlone'
import { WatchLayout } from './WatchLayout'
import { WatchLoading } from './WatchLoading'
import { WatchMatchups } from './WatchMatchups'
import { WatchPicture } from './WatchPicture'
import { followWatch, loadWatch, loadWatchMatchups } from './watchLoads'
import { watchScreenStyles as styles } from './watchScreenStyles'

const connector = connect(
  (state: RootState) => {
    // The component itself doesn't read `configState`, `liveVideoState` or `qorState`; they reach
    // `useChannels` through `...props`, so removing one here affects that hook.
    const { configState, gameState, liveVideoState, qorState } = state
    const { selectedState, userPreferenceState, userState } = state
    const week = getCurrentWeek(gameState)
    return {
      areGamesRunning: hasWeekGamesRunning({ gameState, week }),
      configState,
      connectionType: userPreferenceState.connectionType,
      hasProvider: getMVPD(userState) !== null,
      isPermitted: userPreferenceState.locationOptInStatus === true,
      leagueId: getSelectedLeagueId(selectedState),
      liveVideoState,
      qorState,
      userId: getUserId(userState),
      week,
    }
  },
  { askForLocation, followWatch, loadWatch, loadWatchMatchups },
  null,
  // Each request changes a slice's status, which the screen doesn't show.
  { areStatePropsEqual: areSlicesSame },
)

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  /** The stream to start with: a card's id, a game's id or a stream's playback id. */
  readonly deeplinkSelectedStream: string
}

/** Live games, shows and channels, and the selected league's matchups. */
export const BaseWatchScreen = ({ deeplinkSelectedStream, isFocused, ...props }: Props) => {
  const { areGamesRunning, leagueId, userId, week } = props
  const { setParams } = useNavigation<NavigationProp<ParamListBase>>()
  const { isAlone, onFullscreenChanged } = usePictureAlone()

  // Draws the screen again, since channels begin and end with time.
  useMinute(isFocused)
  useShown(isFocused, props.askForLocation)
  const live = useLoadOnce(isFocused, props.loadWatch)
  const isSignedIn = userId !== ''
  // Matchups belong to a user, a league and a week, so these three are the load's keys.
  const own = useLoadOnce(isFocused && isSignedIn, props.loadWatchMatchups, [
    userId,
    leagueId,
    week,
  ])

  // A failed load counts as ready too, so the repeated load still runs after a failure.
  // `TabTracker` gets this value as its focus, so a visit that stays on the spinner isn't passed
  // on as focused.
  const isReady = isFocused && props.isPermitted && live.status !== 'loading'
  useRepeatedLoad(isReady, props.followWatch, [leagueId, areGamesRunning])
  // `isFocused` and the link's id were taken out of `props` above, so the hook learns of them as
  // `isReady` and `asked`. The named fields come after the spread and win over it.
  const channels = useChannels({
    ...props,
    asked: deeplinkSelectedStream,
    isReady,
    // Clearing the route's parameter keeps a handled id from being asked for again, and lets a
    // later link with the same id count as a change.
    onAsked: () => setParams({ deeplinkSelectedStream: undefined }),
  })

  // Users who sign out leave this screen.
  const lastUserId = useRef(userId)
  // Compares the user with the one seen at the last run, and only then stores the new one. Going
  // from a user to none returns to the top, while a visitor who was signed out from the start
  // stays.
  useShown(isFocused, () => {
    if (lastUserId.current && !userId) NavigationService.popToTop()
    lastUserId.current = userId
  }, [userId])

  // Must stay below the hooks, which have to run in the same order on each draw. While access is
  // missing, the spinner remains behind the dialogs of `askForLocation`, whose buttons leave the
  // screen.
  if (!props.isPermitted || live.status === 'loading') {
    return <WatchLoading style={styles.screenContainerLoading} />
  }
  // The cards also decide whether a failure is shown: if a load fails while cards are still
  // listed, the picture goes on, and with none the failure takes its place.
  const { cards, chosen, openCard } = channels
  return (
    <>
      <WatchLayout
        channels={<ChannelChanger {...channels} />}
        isAlone={isAlone}
        matchups={
          // Behind a full-screen player, nobody sees the matchups, so new points don't redraw them.
          isSignedIn ? <WatchMatchups isFocused={isFocused && !isAlone} loading={own} /> : null
        }
        onRefresh={() => {
          live.refresh()
          if (isSignedIn) own.refresh()
        }}
        player={
          <WatchPicture
            channels={channels}
            connectionType={props.connectionType}
            hasFailed={live.status === 'failed' && !cards.length}
            isAlone={isAlone}
            isFocused={isFocused}
            onFullscreenChanged={onFullscreenChanged}
            onReload={live.reload}
          />
        }
        refreshing={live.isRefreshing || own.isRefreshing}
      />
      {openCard?.cardType === 'game' ? (
        <NetworkPicker
          game={openCard}
          onClose={channels.closePicker}
          onPick={(streamId) => {
            trackCardTap(openCard, 1, cards.length)
            channels.watch(openCard, streamId)
          }}
          playing={chosen.card === openCard ? chosen.stream : undefined}
        />
      ) : null}
      <TabTracker isFocused={isReady} pageAnalytics={trackingValues.view.watch} />
    </>
  )
}

/**
 * The focus wrapper is the outer one, so `isFocused` comes in as an ordinary prop and passes
 * through `connector` to the screen.
 */
export const WatchScreen = withNavigationFocus(connector(BaseWatchScreen))
