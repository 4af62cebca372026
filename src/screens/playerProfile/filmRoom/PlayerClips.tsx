/*
 * Draws a heading and a player's videos below it, for either of two tabs. The tab's key and the
 * player's id go to the ads, and the page's analytics go to the list.
 */
import { View } from 'react-native'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import type { PlayerVideo } from '@/domain/playerVideos/videos'
import { VideosList } from '@/video/VideosList'
import type { FilmRoomProps } from '../profileTabProps'

/**
 * Props that the component doesn't take out by name are spread onto `VideosList`: the connection,
 * the caption setting and the videos. A prop added here reaches the list too.
 */
interface Props
  extends Pick<
    FilmRoomProps,
    'connectionType' | 'defaultClosedCaptionEnabled' | 'pageAnalytics' | 'playerId'
  > {
  readonly heading: string
  /** The profile's tab that shows the videos. */
  readonly tab: 'filmroom' | 'overview'
  readonly videos: readonly PlayerVideo[]
}

/** A player's videos of one week. */
export const PlayerClips = ({ heading, pageAnalytics, playerId, tab, ...list }: Props) => (
  <View>
    <SectionHeader paddingHorizontal={8}>
      <SectionHeaderSubhead>{heading}</SectionHeaderSubhead>
    </SectionHeader>
    <VideosList
      {...list}
      adParams={{ categoryId: playerId, section: 'video/playercard', title: tab }}
      analytics={pageAnalytics}
    />
  </View>
)
