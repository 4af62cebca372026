import { useContext, useState } from 'react'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { useOpenHero } from '../hero/useOpenHero'
import { NowPlayingStore } from '../nowPlaying/NowPlayingStore'
import { useVideoState } from '../nowPlaying/useVideoState'
import { AppPlayer } from '../player/AppPlayer'
import type { Story, VerticalVideoProps } from '../VerticalVideo'
import { VerticalVideoOverlay } from './VerticalVideoOverlay'

/** In ms. Between stories, only short ads are shown. */
const MAX_AD_DURATION = 15_000

interface Props extends Omit<VerticalVideoProps, 'playlist'> {
  readonly playlists: readonly (readonly Story[])[]
}

/** Plays groups of stories, such as those about a football player, one group after another. */
export const VerticalPlayer = ({ onVideoStart, parts, playlists, ...props }: Props) => {
  const videoData = useVideoState(NowPlayingStore, 'videoData')
  const [wanted, setWanted] = useState({
    index: props.index,
    playlistIndex: props.playlistIndex ?? 0,
    since: videoData,
  })
  const { playlistIndex } = wanted
  const stories = playlists[playlistIndex] ?? []
  // The video player also moves on by itself, and stores the new index in `videoData`.
  const index = videoData && videoData !== wanted.since ? videoData.currentVideoIndex : wanted.index
  const { formFactor } = useContext(LayoutContext)
  useOpenHero(NowPlayingStore)

  /** Moves to the next or previous group of stories. Returns false if there is none. */
  const swipe = (forward: boolean) => {
    const next = playlistIndex + (forward ? 1 : -1)
    if (!playlists[next]) return false
    setWanted({ index: 0, playlistIndex: next, since: videoData })
    return true
  }

  /**
   * Moves to the next story, which may be in the next group, or to the previous one of this group.
   * Returns false if there is none. Quick taps all count, even while a story is loading.
   */
  const skip = (forward: boolean) => {
    const next = index + (forward ? 1 : -1)
    if (!stories[next]) return forward && swipe(true)
    setWanted({ index: next, playlistIndex, since: videoData })
    return true
  }

  return (
    <AppPlayer
      {...props}
      adConfig={props.adConfig && { ...props.adConfig, maxAdDuration: MAX_AD_DURATION }}
      displayMode="vertical"
      expandVideoAspect={formFactor.compactWidth}
      onPlaylistFinished={() => !swipe(true)}
      onVideoStart={(started) =>
        onVideoStart?.({
          index: started,
          ...(props.playlistIndex !== undefined && { playlistIndex }),
        })
      }
      playlist={stories}
      playlistVideoIndex={index}
      renderCustomOverlay={(player) => (
        <VerticalVideoOverlay
          index={index}
          isCropped={formFactor.compactWidth}
          onSkip={skip}
          onSwipe={swipe}
          parts={parts}
          player={player}
          stories={stories}
        />
      )}
    />
  )
}
