import type { VuzazadPlayer } from '@/domain/player/types'
import type { PlayerVideo } from '@/domain/playerVideos/videos'
import type { PlayerPoints } from '@/domain/points/types'
import type { QorGame, QorTeam } from '@/domain/qor/types'
import type { FilmRoomWeek } from '@/domain/stats/filmRoom'
import type { StatsTableData } from '@/domain/stats/gameLog'
import type { MatchupStatGroup } from '@/domain/stats/matchupCard'
import type { OpponentRanking } from '@/domain/stats/opponentRankings'
import type { ViewTrackingData } from '@/tracking/trackingData'

// What the tabs of a player's profile are given. A tab out of view keeps its last drawing.

interface ProfileTab {
  /** It is the tab in view, on the card in view. */
  readonly isFocused: boolean
  /** The profile's first load is still running. */
  readonly isLoading: boolean
  /** Empty until the player is known. */
  readonly playerId: string
  readonly showAd: boolean
}

interface WithVideos {
  /** "none" without a network. */
  readonly connectionType: string | null | undefined
  readonly defaultClosedCaptionEnabled: boolean | undefined
  readonly pageAnalytics: Pick<ViewTrackingData, 'pageDetail' | 'siteSection' | 'siteSubsection'>
}

/** A side of a game: what the game says of the club, over what the club's record says. */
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
  /** Its first week has begun, and no game of it. */
  readonly showPreseasonOutlook: boolean
  /** Of the week, the newest first. */
  readonly videos: readonly PlayerVideo[]
  readonly week: number
}

export interface StatsProps extends ProfileTab {
  /** The seasons to choose from, the current one first. */
  readonly gameLogSeasons: readonly string[]
  readonly gameLogSelectedSeason: string
  readonly onGameLogSeason: (season: string) => void
  /** Null until the games of that season are known. */
  readonly statsTableData: StatsTableData | null
}

export interface FilmRoomProps extends ProfileTab, WithVideos {
  /** By week, the newest first. */
  readonly videos: readonly FilmRoomWeek<PlayerVideo>[]
}
