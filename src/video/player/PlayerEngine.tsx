/*
 * Chooses between the cast player and one of two engines, and gives the chosen one its props from
 * the shell. It reads the shell's props, state and the store during rendering without subscribing,
 * so a parent has to render it again when they change.
 */
import { StyleSheet } from 'react-native'
import { getPrerollAd } from '../ads/getPrerollAd'
import { VizbeeProxyPlayer } from '../cast/VizbeeProxyPlayer'
import { AnvatoVideoPlayer } from '../engines/anvato/AnvatoVideoPlayer'
import type { EngineProps } from '../engines/engine'
import { TheoVideoPlayer } from '../engines/theo/TheoVideoPlayer'
import type { VideoItem } from '../videoItem'
import type { PlayerShell } from './PlayerShell'
import { readFeatures } from './playerFeatures'

interface Props extends EngineProps {
  readonly isDocked: boolean
  readonly shell: PlayerShell
}

/** Draws what plays the video: `VizbeeProxyPlayer` while casting, otherwise the chosen engine. */
export const PlayerEngine = ({ isDocked, shell, ...engine }: Props) => {
  const { enableTheoPlayer, expandVideoAspect, isVertical, nowPlayingStore, ...props } = shell.props
  const { currentVideo = {}, playerConfig } = shell.state
  // Takes the video as an argument, since an engine may ask about another one than the current,
  // and whether it is live is decided for that video.
  const findPreroll = (video: VideoItem) =>
    getPrerollAd({ ...props, live: shell.isLive(video), video })
  if (nowPlayingStore.getVideoState().casting) {
    return (
      <VizbeeProxyPlayer
        {...engine}
        getPrerollAd={() => findPreroll(currentVideo)}
        isInline={props.inline}
        isStories={isVertical}
        style={styles.picture}
      />
    )
  }
  // An unset `isActive` counts as active; only `false` rules the small window out.
  const isWatched = engine.playing && !engine.audio && !isDocked && props.isActive !== false
  const picture = {
    ...engine,
    entersSmallWindow: isWatched && props.enablePictureInPictureMode,
    expandVideoAspect,
    getPrerollAd: props.disableAds || props.enableServersidePreroll ? undefined : findPreroll,
    isStories: isVertical,
    style: styles.picture,
  }
  if (!enableTheoPlayer) return <AnvatoVideoPlayer {...picture} />
  // The features come after `picture`, so they win if both have a prop of the same name.
  return (
    <TheoVideoPlayer
      {...picture}
      {...readFeatures(playerConfig)}
      abrConfig={props.abrConfigTheo}
      PALConnector={shell.loader.finder.adSession}
      playerInstanceId={props.playerInstanceId}
    />
  )
}

const styles = StyleSheet.create({ picture: { flex: 1 } })
