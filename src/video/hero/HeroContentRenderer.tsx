import { type ReactNode, useSyncExternalStore } from 'react'
import type { VideoState } from '../nowPlaying/NowPlayingStore'
import { useNowPlayingStore } from '../nowPlaying/useNowPlayingStore'

interface Props {
  readonly render: (player: { readonly videoState: VideoState }) => ReactNode
}

/** Draws a screen's own content again whenever the player's state changes. */
export const HeroContentRenderer = ({ render }: Props) => {
  const { getVideoState, subscribe } = useNowPlayingStore()
  return render({ videoState: useSyncExternalStore(subscribe, getVideoState) })
}
