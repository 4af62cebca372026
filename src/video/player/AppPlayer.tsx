import { useEffect, useEffectEvent, useId, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector, useStore } from 'react-redux'
import { userActions } from '@/store/actionTypes/user'
import type { RootState } from '@/store/types'
import { getMVPD } from '@/store/userSelectors'
import { DISPLAY_MODE } from '../broadcast'
import { useCastingSignIn } from '../cast/useCastingSignIn'
import { useNowPlayingStore } from '../nowPlaying/useNowPlayingStore'
import { shapeVideoItem } from '../shapeVideoItem'
import type { VideoProps } from '../Video'
import { getPlayerSettings } from './playerSettings'
import { useHeroCallbacks } from './useHeroCallbacks'
import { useUnchanged } from './useUnchanged'
import { VideoPlayer } from './VideoPlayer'

/** Closes the player when a sign-out begins: what it plays belongs to its user. */
const useEndAtSignOut = (close: (() => void) | undefined) => {
  const isLeaving = useSelector(
    ({ userState }: RootState) => userState.status === userActions.LOGOUT_PENDING,
  )
  const leave = useEffectEvent(() => close?.())
  useEffect(() => {
    if (isLeaving) leave()
  }, [isLeaving])
}

/** Plays a screen's videos with the app's settings: feature flags, consent and the user's data. */
export const AppPlayer = (host: VideoProps) => {
  const { displayMode = DISPLAY_MODE.HERO, enableFullscreen = true, loop = false } = host
  const { getState } = useStore<RootState>()
  const hasProvider = useSelector(({ userState }: RootState) => getMVPD(userState) !== null)
  const listed = useUnchanged(host.playlist)
  const playlist = useMemo(() => listed.map(shapeVideoItem), [listed])
  // Settings are made once per playlist. Another playlist can come from another page, with other
  // ads and measurements.
  // biome-ignore lint/correctness/useExhaustiveDependencies: one set of settings per playlist
  const settings = useMemo(() => getPlayerSettings({ ...host, displayMode }, getState), [listed])
  const isInline = displayMode === DISPLAY_MODE.INLINE_JS
  const isVertical = displayMode === DISPLAY_MODE.VERTICAL
  const store = useNowPlayingStore(host.enableMultipleInstancesSupport)
  useEffect(() => {
    if (!isInline) store.updateVideoState({ videoPlayerProps: settings })
  }, [isInline, settings, store])
  useHeroCallbacks(!isInline, host)
  useCastingSignIn()
  useEndAtSignOut(host.onDismiss)
  return (
    <View style={styles.player}>
      <VideoPlayer
        {...host}
        {...settings}
        connectionType={host.connectionTypeOverride}
        currentVideoIndex={host.playlistVideoIndex ?? 0}
        hasProvider={hasProvider}
        hideFullScreenControl={!enableFullscreen}
        inline={isInline}
        isVertical={isVertical}
        loop={loop}
        nowPlayingStore={store}
        onClose={host.onDismiss}
        playerInstanceId={useId()}
        playlist={playlist}
      />
    </View>
  )
}

const styles = StyleSheet.create({ player: { flex: 1 } })
