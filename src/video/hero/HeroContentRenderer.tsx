import { type ReactNode, useSyncExternalStore } from 'react'
import type { VideoState } from '../nowPlaying/NowPlayingStore'
import { useNowPlayingStore } from '../nowPlaying/useNowPlayingStore'

interface Props {
  readonly render: (player: { readonly videoState: VideoState }) => ReactNode
}

/** What a host draws, anew with whatever changes in its player. */
export const HeroContentRenderer = ({ render }: Props) => {
  const { getVideoState, subscribe } = useNowPlayingStore()
  return render({ videoState: useSyncExternalStore(subscribe, getVideoState) })
}
