/*
 * Draws the scoreboard of a matchup: optional headings, the two teams, and below them a recap
 * button and the results of a two-week matchup. Points are computed once from both teams' stats
 * and handed to the teams and the week results. If the page passes `collapseAnimation`, the card
 * measures itself, reports how far it can shrink, and turns the animation into the `cutOff` that
 * the teams follow. The card is memoised with a shallow comparison, so callers should keep objects
 * and callbacks stable.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { memo, useState } from 'react'
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { pressArea } from '@/components/button/pressArea'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import type { ScoreboardTeamProps } from '@/domain/matchup/scoreboardTeam'
import type { TeamWeekStats } from '@/domain/roster/teamStats'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import { ExpandingCardBackground } from './ExpandingCardBackground'
import { MatchupTeams } from './MatchupTeams'
import { MatchupTitle, TopScore } from './ScoreboardHeadings'
import { getMatchupPoints, getPlayoffWeeks } from './scoreboardPoints'
import { WeekResults } from './WeekResults'

export interface ScoreboardCardProps {
  /** Without a `teamId`, there is no team on this side. */
  readonly awayTeam: ScoreboardTeamProps
  readonly homeTeam: ScoreboardTeamProps
  /**
   * May be missing. The team is then still drawn, with 0 minutes.
   */
  readonly awayTeamStats?: TeamWeekStats | null | undefined
  readonly homeTeamStats?: TeamWeekStats | null | undefined
  /** The season's current week. Tells whether a two-week matchup is over. */
  readonly currentWeek?: number | null | undefined
  readonly headerTitle?: string | null | undefined
  /** "first" marks the final. */
  readonly headerIcon?: string | null | undefined
  readonly topScoringTeam?: boolean | undefined
  readonly adCategoryId?: string | undefined
  /** Shows a button for the recap. */
  readonly matchupRecap?: boolean | undefined
  /** Shows the teams' remaining playing time. Default: true. */
  readonly progress?: boolean | undefined
  /** Shows projected points. Default: true. */
  readonly projected?: boolean | undefined
  /**
   * Only an explicit `false` removes the shadow.
   */
  readonly shadow?: boolean | undefined
  /**
   * Takes precedence over `customBackgroundColor`, which then has no effect.
   */
  readonly dark?: boolean | undefined
  /** One of `COLORS`. */
  readonly customBackgroundColor?: string | undefined
  readonly showPlayoffSeed?: boolean | undefined
  /** How far the card widens on each side while the page scrolls. */
  readonly expandRadius?: number | undefined
  /** From 0 to 1, while the card widens. */
  readonly expandAnimation?: AnimatedNumber | undefined
  /** The height by which the card's bottom is hidden. */
  readonly collapseAnimation?: AnimatedNumber | undefined
  /** Whether the results of both weeks are open. Default: the card has its own state. */
  readonly weekResultsOpen?: boolean | undefined
  /**
   * Makes the whole card one button. `onTeamCardPress` is then not called.
   */
  readonly onPress?: (() => void) | undefined
  readonly onTeamCardPress?:
    | ((team: { readonly teamId: string | undefined; readonly teamName: string }) => void)
    | undefined
  /** Called with the away team. */
  readonly onMatchupRecapButtonPress?: ((team: { readonly teamId: string }) => void) | undefined
  /**
   * If given, the card leaves its own state alone, so the caller has to pass the new value back as
   * `weekResultsOpen`.
   */
  readonly onToggleWeekResults?: ((open: boolean) => void) | undefined
  /** Called with the height by which the card can collapse. */
  readonly onCollapseDistanceChange?: ((distance: number) => void) | undefined
}

export const cardBackground = COLORS.WHITE
export const cardBackgroundDark = COLORS.MINE_SHAFT
export const cardShadowDark = COLORS.TRANSPARENT

/** Height of the part that stays visible when a card collapses. */
const COLLAPSED_HEIGHT = 80

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height

/** A matchup of two teams, with points and projections. */
export const ScoreboardCard = memo((props: ScoreboardCardProps) => {
  const { adCategoryId = '', awayTeam, awayTeamStats, homeTeam, homeTeamStats } = props
  const { collapseAnimation, expandAnimation, expandRadius = 8, onPress, onTeamCardPress } = props
  const { dark = false, matchupRecap = false, progress = true, projected = true } = props
  /** Height of the parts below the teams, which are hidden first. */
  const [heightBelow, setHeightBelow] = useState(0)
  const [isOpenByItself, setOpenByItself] = useState(false)

  const stats = { awayTeamStats, homeTeamStats }
  const standing = getMatchupPoints({ ...stats, projected })
  // Also decides whether the week results are shown at all.
  const weeks = getPlayoffWeeks(stats)
  const faceColor = dark ? cardBackgroundDark : (props.customBackgroundColor ?? cardBackground)

  // Collects what one side needs. `side` has to fit `team`, since it selects the points and stats.
  // With neither callback, `onPress` is `undefined`.
  const sideOf = (team: ScoreboardTeamProps, side: keyof typeof standing) => {
    const { teamId, teamName } = team
    return {
      onPress: onPress ?? (onTeamCardPress && (() => onTeamCardPress({ teamId, teamName }))),
      standing: standing[side],
      stats: side === 'away' ? awayTeamStats : homeTeamStats,
      team,
    }
  }
  const openRecap = () => {
    // Without an away team there is no id to report, so the tap does nothing.
    if (awayTeam.teamId) props.onMatchupRecapButtonPress?.({ teamId: awayTeam.teamId })
  }
  // `??` keeps a `false` from the caller, so that he can hold the results closed. Only a missing
  // value falls back to the card's own state.
  const isOpen = props.weekResultsOpen ?? isOpenByItself
  const toggleWeekResults = () => {
    if (props.onToggleWeekResults) props.onToggleWeekResults(!isOpen)
    else setOpenByItself(!isOpen)
  }
  // Measures teams, recap and week results together, without the headings. A body of 200 can
  // collapse by 120. Opening the week results changes the height, so the distance is reported
  // again.
  const measureBody = (event: LayoutChangeEvent) =>
    props.onCollapseDistanceChange?.(heightOf(event) - COLLAPSED_HEIGHT)

  // The teams aren't cut off until the parts below them are hidden. With 50 below, a collapse of
  // 30 gives 0, held there by the clamp, and a collapse of 90 gives -40, since the right end
  // continues beyond its range.
  const cutOff = collapseAnimation?.interpolate({
    extrapolateLeft: 'clamp',
    inputRange: [heightBelow, heightBelow + 1],
    outputRange: [0, -1],
  })
  // Heights are measured only for a card that can collapse; otherwise `onLayout` is `undefined`.
  const body = (
    <View onLayout={collapseAnimation && measureBody}>
      <MatchupTeams
        away={sideOf(awayTeam, 'away')}
        cutOff={cutOff}
        dark={dark}
        faceColor={faceColor}
        home={sideOf(homeTeam, 'home')}
        matchupRecap={matchupRecap}
        progress={progress}
        showPlayoffSeed={props.showPlayoffSeed}
      />
      {matchupRecap || weeks ? (
        <View onLayout={collapseAnimation && ((event) => setHeightBelow(heightOf(event)))}>
          {matchupRecap ? (
            <View style={styles.recap}>
              <Button accessibilityLabel="View matchup recap" onPress={openRecap} primary>
                VIEW MATCHUP RECAP
              </Button>
            </View>
          ) : null}
          {weeks ? (
            <WeekResults
              awayPoints={standing.away.points}
              dark={dark}
              homePoints={standing.home.points}
              isOpen={isOpen}
              isOver={(props.currentWeek ?? 0) > weeks.second}
              onToggle={toggleWeekResults}
              weeks={weeks}
            />
          ) : null}
        </View>
      ) : null}
    </View>
  )
  // Shared by shadow and face, so that both widen together.
  const ground = { animation: expandAnimation, expandRadius }
  // The margin makes room for a radius above 8: a radius of 20 gives 12, while 8 or less gives 0.
  // Later children cover earlier ones, so the order has to stay shadow, face, content, fade. The
  // content moves by `collapseAnimation` inside a window that clips it, and the fade softens the
  // clipped edge.
  return (
    <View style={{ marginHorizontal: Math.max(0, expandRadius - 8) }}>
      {props.shadow === false ? null : (
        <ExpandingCardBackground {...ground} color={dark ? cardShadowDark : undefined} shadow />
      )}
      <ExpandingCardBackground {...ground} color={faceColor} />
      <View style={collapseAnimation && styles.window}>
        <Animated.View
          style={collapseAnimation && { transform: [{ translateY: collapseAnimation }] }}
        >
          {props.topScoringTeam ? <TopScore categoryId={adCategoryId} /> : null}
          {props.headerTitle ? (
            <MatchupTitle
              categoryId={adCategoryId}
              dark={dark}
              isFinal={props.headerIcon === 'first'}
              title={props.headerTitle}
            />
          ) : null}
          {onPress ? (
            <TouchableDebounce {...pressArea} activeOpacity={1} onPress={onPress}>
              {body}
            </TouchableDebounce>
          ) : (
            body
          )}
        </Animated.View>
      </View>
      {collapseAnimation ? (
        <LinearGradient
          colors={[rgba(faceColor, 0), faceColor]}
          pointerEvents="none"
          style={styles.fade}
        />
      ) : null}
    </View>
  )
})

/**
 * The fade runs from the transparent to the full face colour, so it blends into the card whatever
 * its colour is.
 */
const styles = StyleSheet.create({
  // Hides the content outside of the collapsing card.
  window: { overflow: 'hidden' },
  recap: { paddingBottom: 12, paddingHorizontal: 12 },
  fade: { bottom: 0, height: 10, left: 8, position: 'absolute', right: 8 },
})
