/*
 * Draws the top of the roster page: a coloured background, then the sponsor, the team with its
 * tools, and the matchup card. Nearly everything shown comes ready-made in `view`, and presses go
 * back through the callbacks. The only state here is the dot on the trades button, which `Tools`
 * reads from storage when it mounts and clears at the first press. An opponent's team gets another
 * background and no tools.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { memo, useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { COLORS } from '@/components/theme/colors'
import { Analytics } from '@/config/analytics/Analytics'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_TRADE_BUILDER } from '@/config/features/features'
import { useLanguage } from '@/i18n/useLanguage'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { syncStorage } from '@/platform/storage/storage'
import { trackingValues } from '@/tracking/trackingValues'
import { RosterMatchupCard } from '../matchupCard/RosterMatchupCard'
import type { TeamRosterView } from '../teamRosterView'
import { GmToolButton } from '../tools/GmToolButton'
import { TeamSponsor } from './RosterAds'
import { rosterColumn } from './rosterLook'
import { TeamLine } from './TeamLine'

interface Props {
  readonly isLoading: boolean
  /**
   * Taken out of the props by name, because the matchup card knows it as `onOptimizeButtonPress`.
   * The other props besides `view` are spread onto that card under their own names, so a prop
   * added here reaches it too.
   */
  readonly onOptimize: () => void
  readonly onWeekChange: (week: number) => void
  readonly optimizeButtonAnimated: boolean
  readonly showAutoOptimizePromo: boolean
  readonly view: TeamRosterView['header']
}

/** The team, its manager's tools and its matchup of the week. */
export const RosterHeader = memo(({ onOptimize, view, ...ofCard }: Props) => {
  // `wideWidth` puts the team and its tools side by side; `compactWidth` is handed down to the
  // team line, the tools and the matchup card.
  const { compactWidth, wideWidth } = useContext(LayoutContext).formFactor
  const { myTeamProps, opponentView } = view
  // The background comes first and is positioned absolutely, so the content is drawn over it and
  // alone sets the height of the header.
  return (
    <View>
      <View style={[styles.ground, opponentView ? styles.opponentGround : styles.ownGround]}>
        <View style={styles.beyondTop} />
        <LinearGradient colors={SHADES} locations={[0, 0.5]} style={styles.gradient} />
      </View>
      <View style={[rosterColumn, styles.content]}>
        <TeamSponsor categoryId={view.adCategoryId} />
        <View style={[styles.team, wideWidth && styles.sideBySide]}>
          <View style={wideWidth && styles.teamBesideTools}>
            <TeamLine {...myTeamProps} compact={compactWidth} isOwn={!opponentView} />
          </View>
          {opponentView ? null : (
            <View style={wideWidth && styles.toolsBesideTeam}>
              <Tools
                allowsTrades={view.allowsTrades}
                allowsWaivers={view.allowsWaivers}
                compact={compactWidth}
                pendingTradeCountBadge={view.pendingTradeCountBadge}
                pendingWaiverCountBadge={view.pendingWaiverCountBadge}
              />
            </View>
          )}
        </View>
        <RosterMatchupCard
          {...ofCard}
          compact={compactWidth}
          draft={view.draft}
          lynrix={view.lynrix}
          myTeam={myTeamProps}
          myTeamStats={view.myTeamStats}
          onOptimizeButtonPress={onOptimize}
          opponentTeam={view.opponentTeamProps}
          opponentTeamStats={view.opponentTeamStats}
          opponentView={opponentView}
          optimizeLineupTimestamp={view.optimizeLineupTimestamp}
          optimizePoints={view.optimizePointsFormatted}
          showOptimizePoints={view.showOptimizePoints}
          week={view.week}
          weekIcon={view.weekIcon}
          weekOptions={view.weekOptions}
          weekTitle={view.weekTitle}
        />
      </View>
    </View>
  )
})

/**
 * The fields are passed one by one instead of as the whole `view`, so that `memo` can skip the
 * tools when a new `view` holds the same values for them.
 */
interface ToolsProps
  extends Pick<
    TeamRosterView['header'],
    'allowsTrades' | 'allowsWaivers' | 'pendingTradeCountBadge' | 'pendingWaiverCountBadge'
  > {
  readonly compact: boolean
}

/** Storage key. Set to "false" at the first press of the trades button, which removes its dot. */
const TRADES_SEEN = 'qor.tradebuilder.dot'

/**
 * Needs nothing from the component, so it lives outside it and stays the same function at every
 * render.
 */
const openPlayers = () => {
  Analytics.shared.trackAction(trackingValues.action.teamAddPlayersButton)
  debouncedNavigate(NAVIGATORS.PLAYERS)
}

const Tools = memo(({ allowsTrades, allowsWaivers, compact, ...badges }: ToolsProps) => {
  useLanguage()
  // The initialiser runs only at mount, which saves a read of the storage at each render. A key
  // that was never written isn't "false", so the dot shows for a new user as long as the feature
  // is enabled.
  const [isTradesNew, setTradesNew] = useState(
    () =>
      FeatureService.shared.isKeyEnabled(FEATURE_TRADE_BUILDER) &&
      syncStorage.getItem(TRADES_SEEN) !== 'false',
  )
  const openTrades = () => {
    // Writes only while the dot is showing. With the feature disabled there is no dot, so a press
    // then doesn't use it up, and the dot can still appear once the feature is enabled.
    if (isTradesNew) syncStorage.setItem(TRADES_SEEN, 'false')
    setTradesNew(false)
    debouncedNavigate(SCREENS.TRADES.KEY)
  }
  return (
    <View style={styles.tools}>
      {allowsTrades ? (
        <GmToolButton
          badgeText={badges.pendingTradeCountBadge}
          compact={compact}
          dot={isTradesNew}
          onPress={openTrades}
          testID="TEAM_ROSTER_TRADES_BUTTON"
          trades
        />
      ) : null}
      {allowsWaivers ? (
        <GmToolButton
          badgeText={badges.pendingWaiverCountBadge}
          compact={compact}
          onPress={() => debouncedNavigate(SCREENS.WAIVERS.KEY)}
          testID="TEAM_ROSTER_WAIVERS_BUTTON"
          waivers
        />
      ) : null}
      <GmToolButton
        addPlayers
        compact={compact}
        onPress={openPlayers}
        testID="TEAM_ROSTER_PLAYERS_BUTTON"
      />
    </View>
  )
})

/**
 * The first colour is also that of the area above the header, so no edge shows between them when
 * the page is pulled down. The gradient reaches the second colour at half its height and keeps it
 * below.
 */
const SHADES = [COLORS.DEEP_CERULEAN, COLORS.SHERPA_BLUE] as const

/** Height of the background above the header, which shows while the page is pulled down. */
const PULL = 1000

/**
 * Side by side, team and tools need 280 + 16 + 320 = 616 points, or 648 with the padding of 16 on
 * both sides. In a narrower row the tools wrap below the team; in a wider one the team takes the
 * extra space, because only it grows.
 */
const styles = StyleSheet.create({
  // Ends behind the matchup card.
  ground: { left: 0, position: 'absolute', right: 0, top: 0 },
  ownGround: { bottom: 96 },
  opponentGround: { bottom: 48 },
  beyondTop: {
    backgroundColor: COLORS.DEEP_CERULEAN,
    height: PULL,
    left: 0,
    position: 'absolute',
    right: 0,
    top: -PULL,
  },
  gradient: { flex: 1 },
  content: { gap: 16 },
  team: { gap: 16, paddingHorizontal: 16 },
  // Wraps, because the column stays narrow if the app started on a small screen.
  sideBySide: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap' },
  teamBesideTools: { flexBasis: 280, flexGrow: 1 },
  toolsBesideTeam: { width: 320 },
  tools: { flexDirection: 'row', gap: 8 },
})
