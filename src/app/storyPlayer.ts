import type { StoryPlayer } from '@/components/player/StoryPlayerContext'
import { presentedVideo } from '@/video/presentedVideo'
import { VerticalVideo } from '@/video/VerticalVideo'

/** What the kit's headshots play their stories with. */
export const storyPlayer: StoryPlayer = { VerticalVideo, ...presentedVideo }
