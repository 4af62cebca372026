/*
 * Plays one chosen stream, or shows a message in its place. The checks run in a fixed order: a
 * channel that is off, a refused stream, a lost focus, a video open elsewhere, and then the
 * player. A refusal travels from the player's `onAuthError` into state, and the next draw swaps
 * the player for the refusal's words and a provider button. Once the store has a provider, that
 * check no longer holds and the player can return.
 */
import { useMemo, useState } from 'react'
import { View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Text } from '@/components/text/Text'
import type { LiveStream } from '@/domain/liveVideo/types'
import { i18nService } from '@/i18n/i18nService'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { useWindowKeys } from '@/platform/system/keyboard'
import { readAsAlert } from '@/platform/system/screenReader'
import type { RootState } from '@/store/types'
import { getMVPD } from '@/store/userSelectors'
import { trackingValues } from '@/tracking/trackingValues'
import { DISPLAY_MODE } from '@/video/broadcast'
import { heroes } from '@/video/hero/heroes'
import { NowPlayingStore } from '@/video/nowPlaying/NowPlayingStore'
import { useVideoState } from '@/video/nowPlaying/useVideoState'
import type { AuthError } from '@/video/player/hostCallbacks'
import { Video, type VideoProps } from '@/video/Video'
import type { ChannelChangerCard } from '../channelChangerCard'
import { ProviderButton } from './ProviderButton'
import { watchScreenStyles as styles } from './watchScreenStyles'

/**
 * `|| undefined` turns a caption setting of `false` into no setting at all, so `Video` falls back
 * to its own default.
 */
const connector = connect(
  ({ debugState, userState }: RootState) => ({
    closedCaptioning: userState.closedCaptioning || undefined,
    provider: getMVPD(userState),
    staging: debugState.environment === 'staging',
  }),
  {},
)

type Callbacks = Pick<
  VideoProps,
  'onDismiss' | 'onError' | 'onFullscreenChanged' | 'onProgramBoundary' | 'onVideoStart'
>

interface Props extends Callbacks, ConnectedProps<typeof connector>, FocusProps {
  readonly card: ChannelChangerCard
  readonly stream: LiveStream
}

const FORBIDDEN = 403

/** Removes the technical code before the message. */
const wordsOf = ({ errorMessage }: AuthError) => errorMessage.replace(/^[^:]*: /, '')

const BaseWatchPlayer = ({ card, isFocused, provider, stream, ...props }: Props) => {
  const { closedCaptioning, staging, ...callbacks } = props
  const isHeroOpen = useVideoState(NowPlayingStore, 'isHeroPlayerOpen')
  // Keeps the same array while the stream is the same; a new one on each draw would look like a
  // changed playlist to code that compares by identity.
  const playlist = useMemo(() => [stream], [stream])
  const [refusal, setRefusal] = useState<AuthError>()
  // Escape leaves the full screen or a menu. A player over the app does that by itself.
  useWindowKeys(isFocused && !isHeroOpen ? { Escape: heroes.escape } : {})

  if (card.cardType === 'brivio' && !stream.mcpID) {
    return (
      <View style={styles.videoError}>
        <Text style={styles.videoErrorText}>{i18nService.t('watchScreen.brivioIsOff')}</Text>
      </View>
    )
  }
  // The refusal is never cleared, so it is matched to the current stream, and one for an earlier
  // stream has no effect. Without a refusal and without an `mcpID`, both sides are undefined and
  // this is true, which is harmless because the next check also needs the refusal's error code.
  const isRefused = refusal?.videoData.currentVideo.mcpID === stream.mcpID
  if (refusal?.errorCode === FORBIDDEN && isRefused && !provider) {
    return (
      <View style={styles.videoError}>
        <Text {...readAsAlert} style={styles.videoErrorText}>
          {wordsOf(refusal)}
        </Text>
        <ProviderButton />
      </View>
    )
  }
  // Stands below the messages above, so those stay while the screen is out of focus, whereas the
  // player is unmounted.
  if (!isFocused) return null
  // Only one video plays at a time.
  if (isHeroOpen) {
    return (
      <View style={styles.videoError}>
        <Text style={styles.videoErrorText}>{i18nService.t('watchScreen.otherVideo')}</Text>
      </View>
    )
  }
  const mvpdProvider = provider?.authentication?.name ?? 'na'
  // `Video` has no `formFactor`, since phones, tablets and computers get the same streams.
  return (
    <Video
      {...callbacks}
      adFrequency={0}
      analytics={{ ...trackingValues.view.watch, mvpdProvider }}
      autoplay
      defaultClosedCaptionEnabled={closedCaptioning}
      displayMode={DISPLAY_MODE.INLINE_JS}
      live
      onAuthError={setRefusal}
      playlist={playlist}
      staging={staging}
    />
  )
}

/** Plays the chosen live stream inside the screen. */
export const WatchPlayer = connector(BaseWatchPlayer)
