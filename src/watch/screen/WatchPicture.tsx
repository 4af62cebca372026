import { useState } from 'react'
import { View } from 'react-native'
import { ImageBackground } from '@/components/imageBackground/ImageBackground'
import { Text } from '@/components/text/Text'
import { i18nService } from '@/i18n/i18nService'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { isTablet } from '@/platform/system/device'
import { useIsInFront } from '@/platform/system/useIsInFront'
import { holdsWholeApp } from '@/platform/video/smallWindow'
import { ProviderButton } from './ProviderButton'
import type { Channels } from './useChannels'
import { WatchFailure } from './WatchFailure'
import { WatchPlayer } from './WatchPlayer'
import { watchScreenStyles as styles } from './watchScreenStyles'

const LOOK = isTablet()
  ? {
      content: styles.tabletContentContainer,
      source: require('../../../assets/images/stadium--tablet.png'),
      style: styles.tabletLandingContainer,
    }
  : {
      content: styles.contentContainer,
      source: require('../../../assets/images/stadium--phone.png'),
      style: styles.landingContainer,
    }

/** Shown while nothing plays: what the user can do to watch something. */
const Landing = () => (
  <ImageBackground source={LOOK.source} style={LOOK.style}>
    <View style={LOOK.content}>
      <Text accessibilityRole="header" style={styles.headlineText}>
        {i18nService.t('watchScreen.streamLiveGames')}
      </Text>
      <Text style={styles.bodyText}>{i18nService.t('watchScreen.streamLiveGamesDescription')}</Text>
      <ProviderButton />
      <Text style={styles.footnoteText}>{i18nService.t('watchScreen.dataRatesMayApply')}</Text>
    </View>
  </ImageBackground>
)

/**
 * The connection type for which the player was created. Without a connection, the player goes on with
 * what it has loaded. In the background, Android draws no changes: a new player wouldn't appear in
 * picture-in-picture, so it waits until the user returns.
 */
const usePlayerConnection = (connectionType: string | undefined) => {
  const canReplacePlayer = (useIsInFront() || !holdsWholeApp) && connectionType !== 'none'
  const [last, setLast] = useState(connectionType)
  if (canReplacePlayer && connectionType !== last) setLast(connectionType)
  return canReplacePlayer ? connectionType : last
}

interface Props extends FocusProps {
  readonly channels: Channels
  /** A change restarts the video: Wi-Fi and mobile connections may allow different streams. */
  readonly connectionType: string | undefined
  /** The streams couldn't be loaded. */
  readonly hasFailed: boolean
  readonly isAlone: boolean
  readonly onFullscreenChanged: (isFullScreen: boolean) => void
  readonly onReload: () => void
}

/** Shows the chosen stream. Without one, shows the failure or how to watch something. */
export const WatchPicture = ({ channels, connectionType, isAlone, ...props }: Props) => {
  const { chosen, onClose, onError, onProgramBoundary, onVideoStart, run } = channels
  const { card, stream } = chosen
  const playerConnection = usePlayerConnection(connectionType)
  if (props.hasFailed) {
    return (
      <View style={styles.videoContainer}>
        <View style={styles.videoError}>
          <WatchFailure onPress={props.onReload} text={i18nService.t('watchScreen.notLoaded')} />
        </View>
      </View>
    )
  }
  if (!card || !stream) return <Landing />
  return (
    <View
      key={`${run} ${playerConnection}`}
      style={isAlone ? styles.fullScreenVideoContainer : styles.videoContainer}
    >
      <WatchPlayer
        card={card}
        isFocused={props.isFocused}
        onDismiss={onClose}
        onError={onError}
        onFullscreenChanged={props.onFullscreenChanged}
        onProgramBoundary={onProgramBoundary}
        onVideoStart={onVideoStart}
        stream={stream}
      />
    </View>
  )
}
