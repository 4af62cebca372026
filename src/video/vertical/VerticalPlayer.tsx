import { useContext, useState } from 'react'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { AppPlayer } from '../player/AppPlayer'
import type { Story, VerticalVideoProps } from '../VerticalVideo'
import { VerticalVideoOverlay } from './VerticalVideoOverlay'

interface Props extends Omit<VerticalVideoProps, 'playlist'> {
  readonly playlists: readonly (readonly Story[])[]
}

/** Plays the stories of one player after the other, and leads from player to player. */
export const VerticalPlayer = ({ onVideoStart, playlists, ...props }: Props) => {
  const [place, setPlace] = useState({
    first: props.index,
    playlistIndex: props.playlistIndex ?? 0,
  })
  const { first, playlistIndex } = place
  const stories = playlists[playlistIndex] ?? []
  const { formFactor } = useContext(LayoutContext)

  /** Says whether there is anybody to go on to. */
  const swipe = (forward: boolean) => {
    const next = playlistIndex + (forward ? 1 : -1)
    if (!playlists[next]) return false
    setPlace({ first: 0, playlistIndex: next })
    return true
  }

  return (
    <AppPlayer
      {...props}
      displayMode="vertical"
      expandVideoAspect={formFactor.compactWidth}
      onPlaylistFinished={() => !swipe(true)}
      onVideoStart={(index) =>
        onVideoStart?.(props.playlistIndex === undefined ? { index } : { index, playlistIndex })
      }
      playlist={stories}
      playlistVideoIndex={first}
      renderCustomOverlay={(player) => (
        <VerticalVideoOverlay onSwipe={swipe} player={player} stories={stories} />
      )}
    />
  )
}
