import { StyleSheet } from 'react-native'
import { getPrerollAd } from '../ads/getPrerollAd'
import { VizbeeProxyPlayer } from '../cast/VizbeeProxyPlayer'
import { AnvatoVideoPlayer } from '../engines/anvato/AnvatoVideoPlayer'
import type { EngineProps } from '../engines/engine'
import { TheoVideoPlayer } from '../engines/theo/TheoVideoPlayer'
import type { PlayerShell } from './PlayerShell'
import { readFeatures } from './playerFeatures'

interface Props extends EngineProps {
  readonly shell: PlayerShell
}

/** What plays the video: another screen while there is one, or the engine that the host has chosen. */
export const PlayerEngine = ({ shell, ...engine }: Props) => {
  const { enableTheoPlayer, expandVideoAspect, isVertical, nowPlayingStore, ...props } = shell.props
  const { currentVideo = {}, playerConfig } = shell.state
  if (nowPlayingStore.getVideoState().casting) {
    const getPreroll = () => getPrerollAd({ ...props, video: currentVideo })
    return (
      <VizbeeProxyPlayer
        {...engine}
        getPrerollAd={getPreroll}
        isStories={isVertical}
        style={styles.picture}
      />
    )
  }
  const picture = { ...engine, expandVideoAspect, style: styles.picture }
  if (!enableTheoPlayer) return <AnvatoVideoPlayer {...picture} />
  return (
    <TheoVideoPlayer
      {...picture}
      {...readFeatures(playerConfig)}
      PALConnector={shell.loader.finder.adSession}
      playerInstanceId={props.playerInstanceId}
    />
  )
}

const styles = StyleSheet.create({ picture: { flex: 1 } })
