/*
 * Shows the recap of one team's matchup and loads it if the store doesn't have it. The connector
 * supplies the store's data as props, `load` requests the matchup and then the recap, and the
 * stored result comes back through those props. While nothing is stored, a running load draws the
 * loading state, and a finished one leaves the empty message. The sections on points and notes
 * appear only if both the recap and `teams` are there.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getGameMatchup, getGameMatchupRecap } from '@/api/vuzazad/actions/matchup'
import { getAdCategoryId } from '@/components/ads/adCategoryId'
import { Bling } from '@/components/ads/Bling'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { useLoadOnce } from '@/loading/useLoad'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { trackingValues } from '@/tracking/trackingValues'
import { ScoreboardCard } from '../cards/ScoreboardCard'
import { DifferenceMakersPlayerCard } from './DifferenceMakersPlayerCard'
import type { MatchupRecap } from './matchupRecap'
import { PlayerNotes } from './PlayerNotes'
import { PointsBreakdown } from './PointsBreakdown'
import { PointsByAcquisition } from './PointsByAcquisition'
import { PointsByPosition } from './PointsByPosition'
import { createRecapView } from './recapView'

const connector = connect(createRecapView, { getGameMatchup, getGameMatchupRecap })

/**
 * Derived from the connector, so the props follow the recap view and the two bound actions without
 * a second list to maintain.
 */
type Props = ConnectedProps<typeof connector> & FocusProps

/** The recap of a finished matchup: its most important players, and where the points came from. */
export const BaseMatchupRecapScreen = (props: Props) => {
  const { currentWeek, differenceMakers, hasLeagueSettings, isFocused, positions } = props
  const { recap, selectedId, sides, teams } = props
  const { leagueId, season, teamId, userId, week } = selectedId
  useOpenedLeague(isFocused, leagueId)

  const load = async () => {
    // A recap with at least one paragraph is taken as loaded and spares both requests. One without
    // paragraphs is requested again.
    if (recap?.paragraphs.length) return true
    const options = { includePlayerLiveProjectedStats: true, includePlayerVideos: true }
    const params = { currentWeek, leagueId, options, season, userId, week }
    // The order matters, because recaps are stored with their matchups. The recap is requested
    // even if the matchup load reports failure, but the result is only truthy if both worked.
    const hasMatchup = await props.getGameMatchup(params)
    const hasRecap = await props.getGameMatchupRecap({ leagueId, teamId, week })
    return hasMatchup && hasRecap
  }
  // Loading waits for focus and for the league settings. The list holds the same three values as
  // the recap request, which tell one recap from another.
  const { status } = useLoadOnce(isFocused && hasLeagueSettings, load, [leagueId, teamId, week])

  const categoryId = getAdCategoryId(selectedId)
  // For week 5 the detail reads `week 5:recap`.
  const view = { ...trackingValues.view.matchupRecap, pageDetail: `week ${week}:recap` }
  // A recap that is already stored stays on screen during a load. The hooks above must run on each
  // render, so this early return has to stay below them.
  if (!recap && status === 'loading') return <ScreenContainer loading />
  // Without `teams` the summary and the difference makers can still be drawn. The tracker is keyed
  // by the week, so another week mounts a new tracker instead of updating the old one.
  return (
    <ScreenContainer column noPadding scroll>
      {recap ? (
        <>
          <View style={styles.top}>
            <View style={styles.ad}>
              <Bling
                adUnitId="/matchup/recap"
                customTargeting={{ categoryId, title: 'recap' }}
                spon
              />
            </View>
            <ScoreboardCard {...sides} currentWeek={currentWeek} progress={false} />
            <Summary {...recap} />
          </View>
          {sides.homeTeamStats.otherWeek ? (
            <Text style={styles.ofWeek}>{i18nService.t('matchupRecap.ofWeek', { week })}</Text>
          ) : null}
          <DifferenceMakersPlayerCard sides={differenceMakers} />
          {teams ? (
            <>
              <PointsByPosition positions={positions} teams={teams} />
              <PointsByAcquisition teams={teams} />
              <PointsBreakdown teams={teams} />
              <PlayerNotes teams={teams} />
            </>
          ) : null}
        </>
      ) : (
        <NoRecap />
      )}
      <TabTracker isFocused={isFocused} key={week} pageAnalytics={view} />
    </ScreenContainer>
  )
}

/**
 * The focus wrapper is outermost, so `isFocused` passes through `connect`, which hands on the
 * props it is given.
 */
export const MatchupRecapScreen = withNavigationFocus(connector(BaseMatchupRecapScreen))

const Summary = ({ paragraphs, title }: Pick<MatchupRecap, 'paragraphs' | 'title'>) => {
  // Starts folded on each mount and can only be unfolded. An undefined `numberOfLines` lifts the
  // limit of four lines, and the button disappears with it, so one mount tracks the action once.
  const [isWhole, setWhole] = useState(false)
  const readOn = () => {
    Analytics.shared.trackAction(trackingValues.action.matchupRecapReadMore)
    setWhole(true)
  }
  return (
    <View style={styles.summary}>
      <Text accessibilityRole="header" style={LETTERING.heading}>
        {title}
      </Text>
      <Text numberOfLines={isWhole ? undefined : 4} style={LETTERING.text}>
        {paragraphs.join('\n\n')}
      </Text>
      {isWhole ? null : (
        <Button accessibilityLabel="Keep Reading" onPress={readOn} text>
          Keep Reading
        </Button>
      )}
    </View>
  )
}

/**
 * Stands in whenever there is no recap after loading, whether it doesn't exist yet or its request
 * failed.
 */
const NoRecap = () => (
  <View style={styles.empty}>
    <Icon color={COLORS.NOBEL} name={ICON_TYPES.NEWS} size={150} />
    <Text accessibilityRole="header" style={LETTERING.heading}>
      Nothing to Report
    </Text>
    <Text style={styles.centred}>
      The matchup recap has not posted for this week. Check back soon.
    </Text>
  </View>
)

/**
 * The fixed height of `ad` keeps its room free, so the scoreboard below doesn't move when the ad
 * arrives.
 */
const styles = StyleSheet.create({
  top: { backgroundColor: COLORS.WHITE },
  ad: { alignItems: 'center', height: 46, justifyContent: 'center' },
  summary: { gap: 8, padding: 16 },
  ofWeek: { ...LETTERING.text, color: COLORS.SCORPION, paddingHorizontal: 16, paddingTop: 16 },
  empty: { alignItems: 'center', gap: 8, padding: 32 },
  centred: { ...LETTERING.text, textAlign: 'center' },
})
