/*
 * Builds the card for a team's week: a week picker on top, then the matchup or the coming draft,
 * then the optimize button, the tip and the lineup method where they apply. All data and callbacks
 * come in as props, and the card keeps no state. `Week` decides which parts appear, and `Matchup`
 * passes each team through `getTeamProps` to a `MatchupSide`. The picker, the button and the
 * method row are memoised, so a change in points alone needn't redraw them.
 */
import { type ComponentProps, memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { namedGroup } from '@/components/button/concernedButtons'
import { Card } from '@/components/card/Card'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { Trophy } from '@/components/leagueCard/Trophy'
import { LoadingPlace } from '@/components/list/LoadingPlace'
import { OptimizeButton } from '@/components/optimizeButton/OptimizeButton'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_LYNRIX } from '@/config/features/features'
import type { getWeekOptions } from '@/domain/league/weekSelectors'
import { AutoOptimizeTip } from './AutoOptimizeTip'
import { LineupMethod } from './LineupMethod'
import { MatchupSide } from './MatchupSide'
import { getTeamProps, type SideStats, type SideTeam } from './teamSide'

/**
 * Taken from the button's own props, so that `optimizeLineupTimestamp` follows if the button's
 * type changes.
 */
type OptimizeProps = ComponentProps<typeof OptimizeButton>

interface Draft {
  readonly name: string
  /**
   * Can be empty, in which case only the name is shown.
   */
  readonly time: string
}

interface Props {
  /** Smaller margins, for narrow windows. */
  readonly compact?: boolean | undefined
  /** Shown in place of the matchup until the league has drafted. */
  readonly draft?: Draft | undefined
  /** The week's lineups are still loading. */
  readonly isLoading?: boolean | undefined
  /** How the lineup is set automatically. Empty if it is set by hand. */
  readonly lynrix?: string | null | undefined
  /**
   * Without a team the side is still drawn, with a default picture and an empty name.
   */
  readonly myTeam: SideTeam | null | undefined
  readonly myTeamStats: SideStats | null | undefined
  readonly onOptimizeButtonPress?: (() => void) | undefined
  /**
   * Should be the same function from render to render. `WeekChoice` is memoised, and a new
   * function each time would redraw the dropdown with every change in points.
   */
  readonly onWeekChange: (week: number) => void
  /** Without a `teamId`, the card shows a bye. */
  readonly opponentTeam?: SideTeam | null | undefined
  readonly opponentTeamStats?: SideStats | null | undefined
  /** The user doesn't manage `myTeam`. */
  readonly opponentView?: boolean | undefined
  readonly optimizeButtonAnimated?: boolean | undefined
  readonly optimizeLineupTimestamp?: OptimizeProps['timestamp']
  readonly optimizePoints?: string | null | undefined
  /**
   * Has an effect only together with `showOptimizePoints`, because the tip is placed under the
   * optimize button.
   */
  readonly showAutoOptimizePromo?: boolean | undefined
  readonly showOptimizePoints?: boolean | undefined
  readonly week: number | undefined
  /** Trophy for the place that the matchup decides. */
  readonly weekIcon?: string | undefined
  /**
   * Like `onWeekChange`, this should keep its reference while the options are the same, or the
   * memoised dropdown redraws anyway.
   */
  readonly weekOptions: ReturnType<typeof getWeekOptions>
  /** Title of a playoff matchup. */
  readonly weekTitle?: string | null | undefined
}

/** The team's matchup, with a choice of the week and a button that optimizes the lineup. */
export const RosterMatchupCard = (props: Props) => (
  <View style={{ marginHorizontal: props.compact ? 8 : 16 }}>
    <Card>
      <View {...namedGroup('Matchup of the week')} style={styles.content}>
        <WeekChoice
          onWeekChange={props.onWeekChange}
          week={props.week}
          weekOptions={props.weekOptions}
        />
        {props.isLoading ? <LoadingPlace height={MATCHUP_HEIGHT} /> : <Week {...props} />}
      </View>
    </Card>
  </View>
)

/**
 * Shared by the loading placeholder, the matchup and the draft, so the card changes little in
 * height when one takes the place of another. The components above and below read it only when
 * they render, by which time it is set.
 */
const MATCHUP_HEIGHT = 64

/**
 * Everything below the week picker. The picker stays outside, so the user can still choose another
 * week while this one is loading. The optimize button and the method row don't depend on `draft`,
 * so they can also appear under a coming draft.
 */
const Week = (props: Props) => {
  const { weekTitle } = props
  // Someone else's team never gets the row, since its settings aren't the user's to change. For
  // the user's own team, the feature also has to be on.
  const hasMethod = !props.opponentView && FeatureService.shared.isKeyEnabled(FEATURE_LYNRIX)
  return (
    <>
      {weekTitle ? (
        <View style={styles.title}>
          {props.weekIcon ? <Trophy place={props.weekIcon} size={18} /> : null}
          <Text style={styles.titleText}>{weekTitle}</Text>
        </View>
      ) : null}
      {props.draft ? <DraftAhead {...props.draft} /> : <Matchup {...props} />}
      {props.showOptimizePoints ? (
        <>
          <OptimizeOffer
            animated={props.optimizeButtonAnimated}
            onPress={props.onOptimizeButtonPress}
            points={props.optimizePoints}
            timestamp={props.optimizeLineupTimestamp}
          />
          {props.showAutoOptimizePromo ? <AutoOptimizeTip /> : null}
        </>
      ) : null}
      {hasMethod ? <LineupMethod lynrix={props.lynrix} /> : null}
    </>
  )
}

type Sides = Pick<Props, 'myTeam' | 'myTeamStats' | 'opponentTeam' | 'opponentTeamStats'>

/**
 * Each side gets its own stats as `stats` and the other team's as `otherStats`, so the two calls
 * are mirror images. If your team is projected at 90 and the opponent at 80, the same ten points
 * are a lead in the first call and a deficit in the second. Mixing up the arguments in one call
 * would show both teams as winning. The bye depends on the opponent's `teamId` alone, even if
 * there are stats.
 */
const Matchup = ({ myTeam, myTeamStats, opponentTeam, opponentTeamStats }: Sides) => (
  <View style={styles.matchup}>
    <MatchupSide
      {...getTeamProps({
        otherStats: opponentTeamStats,
        stats: myTeamStats,
        team: myTeam,
      })}
    />
    <View style={styles.separator}>
      <View style={styles.rule} />
      <Text accessibilityLabel="Versus" style={styles.versus}>
        VS
      </Text>
    </View>
    {opponentTeam?.teamId ? (
      <MatchupSide
        {...getTeamProps({
          otherStats: myTeamStats,
          stats: opponentTeamStats,
          team: opponentTeam,
        })}
        right
      />
    ) : (
      <Text style={styles.bye}>BYE</Text>
    )}
  </View>
)

const DraftAhead = ({ name, time }: Draft) => (
  <View style={styles.draft}>
    <Text style={styles.draftName}>{name}</Text>
    {time ? <Text style={styles.draftTime}>{time}</Text> : null}
  </View>
)

// Memoised, because new points redraw the card often during games.

const WeekChoice = memo(
  ({ onWeekChange, week, weekOptions }: Pick<Props, 'onWeekChange' | 'week' | 'weekOptions'>) => (
    <Dropdown
      accessibilityLabel={week ? `Week ${week}` : 'Select a week'}
      onValueChange={onWeekChange}
      selectedValue={week}
      tertiary
    >
      {weekOptions.map(({ key, label, value }) => (
        <Dropdown.Option key={key} label={label} value={value} />
      ))}
    </Dropdown>
  ),
)

/**
 * Wrapped once, outside the components. Calling `memo` during a render would make a new component
 * type each time, and React would mount the button again and lose its state. The callback passed
 * as `onPress` has to keep its reference for this to save redraws.
 */
const OptimizeOffer = memo(OptimizeButton)

/**
 * The rule is a line positioned absolutely over the full height of the separator, which
 * `alignSelf: 'stretch'` makes as tall as the row. The white background behind 'VS' covers the
 * middle of that line, so it has to match the colour of the card. `bye` takes `flex: 1` like a
 * side, which keeps the separator centred without an opponent.
 */
const styles = StyleSheet.create({
  content: { gap: 12, padding: 12 },
  title: { alignItems: 'center', flexDirection: 'row', gap: 8, justifyContent: 'center' },
  titleText: LETTERING.strongText,
  matchup: { alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: MATCHUP_HEIGHT },
  separator: { alignItems: 'center', alignSelf: 'stretch', justifyContent: 'center', width: 24 },
  rule: {
    backgroundColor: rgba(COLORS.BLACK, 0.08),
    bottom: 0,
    position: 'absolute',
    top: 0,
    width: 1,
  },
  versus: { ...LETTERING.strongCaption, backgroundColor: COLORS.WHITE, color: COLORS.SCORPION },
  bye: { ...LETTERING.subheading, flex: 1, textAlign: 'center' },
  draft: { justifyContent: 'center', minHeight: MATCHUP_HEIGHT },
  draftName: { ...LETTERING.subheading, textAlign: 'center' },
  draftTime: { ...LETTERING.text, color: COLORS.SCORPION, textAlign: 'center' },
})
