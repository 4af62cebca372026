/*
 * Draws the two teams of a scoreboard next to each other, with a line and "VS" between them. Each
 * side shows either its team or, without a `teamId`, a short text that depends on the other side.
 * While the card collapses, `cutOff` moves "VS", that text and the line's end upwards, so that
 * they keep their position relative to the visible part.
 */
import { Animated, StyleSheet, View } from 'react-native'
import { ScoreboardTeam } from '@/components/scoreboard/ScoreboardTeam'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import type { ScoreboardTeamProps } from '@/domain/matchup/scoreboardTeam'
import type { TeamWeekStats } from '@/domain/roster/teamStats'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import type { getMatchupPoints } from './scoreboardPoints'

type SideStanding = ReturnType<typeof getMatchupPoints>['away']

interface Look {
  readonly dark: boolean
  readonly matchupRecap: boolean
  readonly progress: boolean
  readonly showPlayoffSeed?: boolean | undefined
}

export interface MatchupSide {
  readonly onPress: (() => void) | undefined
  readonly standing: SideStanding
  readonly stats: TeamWeekStats | null | undefined
  readonly team: ScoreboardTeamProps
}

interface Props extends Look {
  readonly away: MatchupSide
  readonly home: MatchupSide
  readonly faceColor: string
  /** The height by which the collapsing card hides the teams, as a negative number. */
  readonly cutOff: AnimatedNumber | undefined
}

/**
 * Moves an element by a share of the hidden height. The range is only one unit long, but Animated
 * continues it beyond its ends: at a `cutOff` of -40, a share of 0.5 gives -20 and a share of 1
 * gives -40. Without `cutOff` there is no transform.
 */
const shift = (cutOff: AnimatedNumber | undefined, share: number) =>
  cutOff && {
    transform: [
      { translateY: cutOff.interpolate({ inputRange: [-1, 0], outputRange: [-share, 0] }) },
    ],
  }

/** Both sides of a matchup: `away` on the left, `home` on the right. */
export const MatchupTeams = ({ away, cutOff, faceColor, home, ...look }: Props) => {
  // Elements in the vertical middle stay in the middle of the visible part.
  const centred = shift(cutOff, 0.5)
  // `other` is needed only for the text of a side without a team.
  const renderSide = (side: MatchupSide, other: MatchupSide, right: boolean) => {
    // The first fallback covers `null` stats, the defaults cover missing minutes. Either way the
    // team gets 0 instead of `undefined`.
    const { minutesRemaining = 0, minutesTotal = 0 } = side.stats ?? {}
    if (side.team.teamId) {
      return (
        <ScoreboardTeam
          {...look}
          {...side.team}
          {...side.standing}
          minutesRemaining={minutesRemaining}
          minutesTotal={minutesTotal}
          onPress={side.onPress}
          right={right}
        />
      )
    }
    // A missing team facing a known one means "BYE". If both are missing, each side shows "TBD".
    // The box is 120 high, or 154 with `progress`.
    return (
      <Animated.View style={[styles.noTeam, look.progress && styles.withProgress, centred]}>
        <Text style={[styles.noTeamText, look.dark && styles.onDark]}>
          {other.team.teamId ? 'BYE' : 'TBD'}
        </Text>
      </Animated.View>
    )
  }
  // The divider lies over both sides and ignores touches, so that taps near the middle still reach
  // the teams. Its order matters: the line is drawn first, then the line's end and "VS" cover
  // parts of it with the card's `faceColor`.
  return (
    <View style={styles.teams}>
      <View style={styles.side}>{renderSide(away, home, false)}</View>
      <View style={styles.side}>{renderSide(home, away, true)}</View>
      <View pointerEvents="none" style={styles.divider}>
        <View style={[styles.line, look.dark && styles.lineOnDark]} />
        <Animated.View style={[styles.lineEnd, { backgroundColor: faceColor }, shift(cutOff, 1)]} />
        <Animated.View style={[styles.versus, { backgroundColor: faceColor }, centred]}>
          <Text
            accessibilityLabel="Versus"
            style={[styles.versusText, look.dark && styles.quietOnDark]}
          >
            VS
          </Text>
        </Animated.View>
      </View>
    </View>
  )
}

/**
 * The divider starts at the middle and moves back by half of this width, 12, which centres it.
 */
const DIVIDER_WIDTH = 24

const styles = StyleSheet.create({
  // The gap leaves room for "VS" between the names.
  teams: { flexDirection: 'row', gap: 8 },
  side: { flex: 1 },
  noTeam: { alignItems: 'center', height: 120, justifyContent: 'center' },
  withProgress: { height: 154 },
  noTeamText: { ...LETTERING.subheading, color: COLORS.SCORPION },
  onDark: { color: COLORS.WHITE },
  quietOnDark: { color: COLORS.SILVER },
  divider: {
    alignItems: 'center',
    bottom: 0,
    justifyContent: 'center',
    left: '50%',
    marginLeft: -DIVIDER_WIDTH / 2,
    position: 'absolute',
    top: 0,
    width: DIVIDER_WIDTH,
  },
  line: {
    backgroundColor: rgba(COLORS.BLACK, 0.06),
    bottom: 0,
    position: 'absolute',
    top: 0,
    width: 1,
  },
  lineOnDark: { backgroundColor: COLORS.SCORPION },
  // Covers the line's lower end, so that the line stops before the card's edge.
  lineEnd: { bottom: 0, height: 18, position: 'absolute', width: 2 },
  versus: { paddingVertical: 4 },
  versusText: { ...LETTERING.strongCaption, color: COLORS.SCORPION },
})
