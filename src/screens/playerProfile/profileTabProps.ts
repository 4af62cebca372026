import type { VuzazadPlayer } from '@/domain/player/types'
import type { PlayerVideo } from '@/domain/playerVideos/videos'
import type { PlayerPoints } from '@/domain/points/types'
import type { QorGame, QorTeam } from '@/domain/qor/types'
import type { FilmRoomWeek } from '@/domain/stats/filmRoom'
import type { StatsTableData } from '@/domain/stats/gameLog'
import type { MatchupStatGroup } from '@/domain/stats/matchupCard'
import type { OpponentRanking } from '@/domain/stats/opponentRankings'
import type { ViewTrackingData } from '@/tracking/trackingData'

// Properties of the tabs of a player's profile.

interface ProfileTab {
  /** Whether the tab and its card are in view. */
  readonly isFocused: boolean
  /** The tab shows a spinner, because its content is still loading. */
  readonly isLoading: boolean
  readonly playerId: string
  readonly showAd: boolean
}

interface WithVideos {
  /** "none" without a network. */
  readonly connectionType: string | null | undefined
  readonly defaultClosedCaptionEnabled: boolean | undefined
  readonly pageAnalytics: Pick<ViewTrackingData, 'pageDetail' | 'siteSection' | 'siteSubsection'>
}

/** A club's general data, overridden by its data in the game. */
type Side = Partial<QorTeam> & Partial<NonNullable<QorGame['homeTeam']>>

export type ProfiledGame = Omit<QorGame, 'awayTeam' | 'homeTeam'> & {
  readonly awayTeam: Side
  readonly homeTeam: Side
}

export interface LiveStream {
  readonly streamId: string
  readonly streamType: string
}

export interface OverviewProps extends ProfileTab, WithVideos {
  readonly matchupRanks: readonly OpponentRanking[]
  readonly matchupStats: readonly MatchupStatGroup[]
  readonly onSocialMediaCardPress: (postId: string) => () => void
  readonly onWatchLiveGamesButtonPress: (stream: LiveStream) => void
  readonly player: VuzazadPlayer | undefined
  readonly points: PlayerPoints | undefined
  readonly qorGame: ProfiledGame | undefined
  /** True in the season's first week until its first game starts. */
  readonly showPreseasonOutlook: boolean
  /** Videos of the week, newest first. */
  readonly videos: readonly PlayerVideo[]
  readonly week: number
}

export interface StatsProps extends ProfileTab {
  /** The seasons to choose from, the current one first. */
  readonly gameLogSeasons: readonly string[]
  readonly gameLogSelectedSeason: string
  readonly onGameLogSeason: (season: string) => void
  /** `null` until the season's games have loaded. */
  readonly statsTableData: StatsTableData | null
}

export interface FilmRoomProps extends ProfileTab, WithVideos {
  /** By week, newest first. */
  readonly videos: readonly FilmRoomWeek<PlayerVideo>[]
}
