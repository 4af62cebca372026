/*
 * Shows a matchup's highlight videos, a placeholder while they are awaited, or nothing. The
 * connector selects the videos and works out from the store whether more are to be expected.
 * BaseMatchupHighlights chooses between the three outcomes, and the memoised Highlights draws the
 * list from just the props it needs.
 */
import { useIsFocused } from '@react-navigation/native'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { LoadingPlace } from '@/components/list/LoadingPlace'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_MATCHUP_HIGHLIGHTS } from '@/config/features/features'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import { useKeptPlace } from '@/loading/lateSections'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { VideosList } from '@/video/VideosList'
import { areHighlightsMissing, getMatchupHighlights } from './highlights'

interface OwnProps {
  readonly categoryId: string
  readonly isLoading: boolean
  readonly matchup: VuzazadMatchup
  readonly ownTeamId: string
}

const connector = connect(() => {
  const getVideos = keptView(getMatchupHighlights)
  // `isAwaited` needs both conditions: once `isLoading` is false it is false too, even if the load
  // failed and brought no videos.
  return (state: RootState, { isLoading, matchup, ownTeamId }: OwnProps) => ({
    closedCaptioning: state.userState.closedCaptioning || undefined,
    connectionType: state.userPreferenceState.connectionType,
    isAwaited: isLoading && areHighlightsMissing(state, { matchup, ownTeamId }),
    videos: getVideos({
      matchup,
      ownTeamId,
      players: state.playerState.players,
      teamRosters: state.teamRosterState.teamRosters,
      videos: state.playerVideosState.videos,
    }),
  })
}, {})

const HEIGHT = 156

type Props = OwnProps & ConnectedProps<typeof connector>

const BaseMatchupHighlights = (props: Props) => {
  const { categoryId, closedCaptioning, connectionType, isAwaited, matchup, videos } = props
  const isThere = isAwaited || videos.length > 0
  // The week and the matchup's ID tell the hook which section the place belongs to, so another
  // week or a swipe counts as a new one.
  const hasPlace = useKeptPlace(useIsFocused(), isThere, [matchup.id.week, matchup.matchupId])
  // The feature check comes after the hook, because React needs the same hooks to run on each
  // render.
  if (!hasPlace || !FeatureService.shared.isKeyEnabled(FEATURE_MATCHUP_HIGHLIGHTS)) return null
  // Two cases lead here without videos: they are still awaited, or the place is kept although
  // nothing is there. In the second case `loading` is false.
  if (!videos.length) return <LoadingPlace height={HEIGHT} loading={isAwaited} />
  return (
    <Highlights
      categoryId={categoryId}
      closedCaptioning={closedCaptioning}
      connectionType={connectionType}
      videos={videos}
    />
  )
}

type Shown = 'categoryId' | 'closedCaptioning' | 'connectionType' | 'videos'

/**
 * The shallow comparison of `memo` skips drawing when just `isLoading`, `isAwaited` or `matchup`
 * has changed, as long as `videos` is still the same array.
 */
const Highlights = memo((props: Pick<Props, Shown>) => (
  <View style={styles.highlights}>
    <SectionHeader paddingHorizontal={8}>
      <SectionHeaderSubhead>Matchup Highlights</SectionHeaderSubhead>
    </SectionHeader>
    <VideosList
      adParams={{ categoryId: props.categoryId, section: 'video/matchup', title: 'landing' }}
      connectionType={props.connectionType}
      defaultClosedCaptionEnabled={props.closedCaptioning}
      videos={props.videos}
    />
  </View>
))

/** The week's highlight videos of a matchup's players, if there are any. */
export const MatchupHighlights = connector(BaseMatchupHighlights)

const styles = StyleSheet.create({ highlights: { paddingBottom: 8 } })
