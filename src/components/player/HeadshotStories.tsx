/*
 * Wraps a headshot in a button that plays stories, and mounts the story player next to it while
 * there is a playlist. A press closes another open video, tracks the action and keeps the result
 * of `findStories` in state. That state alone decides whether the player is mounted, and
 * dismissing it clears the state. When a video starts, its position is looked up in the same
 * playlist and the story is marked as watched.
 */
import { type PropsWithChildren, useState } from 'react'
import { useDispatch } from 'react-redux'
import { setWatchedStoryVideo } from '@/api/vuzazad/actions/playerStories'
import { Analytics } from '@/config/analytics/Analytics'
import type { StoryPlaylists } from '@/domain/playerVideos/playerStories'
import type { AppDispatch } from '@/store/types'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { findStories } from './avatarStories'
import type { StoryAds, StoryPage, StoryPlayer, StoryPosition } from './StoryPlayerContext'

export interface HeadshotStoriesProps {
  /** The player's `qorGlobalEntityId`. */
  readonly playerId: string | null | undefined
  /** Vuzazad ids of all players in the same list. Their stories play one after another. */
  readonly avatarGroupIds?: readonly string[] | undefined
  readonly adConfig?: StoryAds | undefined
  readonly analytics?: Partial<StoryPage> | undefined
}

interface Props extends HeadshotStoriesProps {
  readonly accessibilityLabel: string
  readonly hasStories: boolean
  readonly name: string
  /** Height and width of the headshot. */
  readonly size: number
  readonly storyPlayer: StoryPlayer
}

/**
 * Spread before the caller's partial `analytics`, so a field that the caller leaves out is still a
 * string.
 */
const NO_PAGE: StoryPage = { pageDetail: '', siteSection: '', siteSubsection: '' }

/** Plays the player's stories when its child, the headshot, is pressed. */
export const HeadshotStories = ({
  accessibilityLabel,
  adConfig,
  analytics,
  avatarGroupIds,
  children,
  hasStories,
  name,
  playerId,
  size,
  storyPlayer: { VerticalVideo, closeModule, isPresented },
}: PropsWithChildren<Props>) => {
  const dispatch = useDispatch<AppDispatch>()
  const [storyVideoPlaylist, setStoryVideoPlaylist] = useState<StoryPlaylists | null>(null)

  const open = async () => {
    // The other video has to be closed before the playlist is set, because setting it mounts a new
    // player.
    if (await isPresented()) await closeModule()
    Analytics.shared.trackAction({
      linkModule: 'Vertical Video Access Point',
      linkName: `Watch Vertical Video - ${name} Headshot`,
      linkType: 'Button',
    })
    setStoryVideoPlaylist(dispatch(findStories(playerId, avatarGroupIds)))
  }

  const markWatched = ({ index, playlistIndex = 0 }: StoryPosition) => {
    // With a `playlistIndex` the playlist is a list of lists, otherwise a flat list of stories. So
    // { index: 1, playlistIndex: 2 } is the second story of the third list, and { index: 1 } in a
    // flat list is simply the second story.
    const isOfGroup = storyVideoPlaylist?.playlistIndex !== undefined
    const playlist = isOfGroup
      ? storyVideoPlaylist.playlist[playlistIndex]
      : storyVideoPlaylist?.playlist
    const story = playlist?.[index]
    // A position past the end finds no story, and then nothing is dispatched.
    if (story) dispatch(setWatchedStoryVideo(story.id))
  }

  return (
    <>
      {hasStories ? (
        <TouchableDebounce
          accessibilityLabel={accessibilityLabel}
          activeOpacity={1}
          onPress={open}
          style={{ height: size, width: size }}
        >
          {children}
        </TouchableDebounce>
      ) : (
        children
      )}
      {/* The stories keep playing even if `hasStories` becomes false. */}
      {storyVideoPlaylist ? (
        <VerticalVideo
          {...storyVideoPlaylist}
          adConfig={adConfig}
          adFrequency={3}
          analytics={{ ...NO_PAGE, ...analytics }}
          onDismiss={() => setStoryVideoPlaylist(null)}
          onVideoStart={markWatched}
        />
      ) : null}
    </>
  )
}
