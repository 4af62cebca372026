/*
 * Shows what a trade does to both teams, from an analysis that is worked out elsewhere; nothing is
 * calculated here. The rating comes first, followed by the range of ratings in the league when
 * both of its ends are known. Below that are rows of signed figures under pairs of column
 * headings. A row has no heading of its own, so its meaning depends on the pair of headings last
 * rendered above it, and moving a row past such a pair changes what its figures say.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { doesExist, withSign } from '@/util/values'
import { FeatureDescription } from '../FeatureDescription'
import type { TradeAnalysis } from './tradeAnalysis'

interface Props {
  readonly analysis: TradeAnalysis
}

const RATING =
  'One number to evaluate the impact of the trade. See if it makes a difference on your optimal starting lineup or adds bench depth.'

/**
 * The weighing described here isn't done on this screen: both adjusted values arrive ready in
 * `trade`. If that calculation changes, this text has to change with it.
 */
const ADJUSTED_VALUE =
  'It’s not just subtracting starter and bench points. We make bench points weigh less than starter points to give a more realistic read of the roster impact.'

/** The effect of the trade, as one rating and for each team. */
export const TradeEffects = ({ analysis }: Props) => {
  // The two ends of the range come from optional league statistics and can be undefined while the
  // trade itself is there. The sentence needs both, so one missing end hides the whole range.
  const { maxRating, minRating, teams, trade } = analysis
  return (
    <>
      <Text accessibilityRole="header" style={styles.heading}>
        Overall Trade Rating
      </Text>
      <Text style={styles.text}>{RATING}</Text>
      <Text style={styles.rating}>{trade.rating}</Text>
      <Text style={[styles.text, styles.centred]}>Overall Trade Rating</Text>
      {doesExist(minRating) && doesExist(maxRating) ? (
        <View style={styles.range}>
          <Icon color={COLORS.BLACK} name={ICON_TYPES.STATS} size={24} />
          <Text style={styles.rangeText}>
            {`Trades proposed in your league have had Overall Trade Ratings ranging from ${minRating} to ${maxRating}`}
          </Text>
        </View>
      ) : null}
      <Sides left={teams.theirs.name} right={teams.ours.name} />
      <StatComparison
        ours={trade.ourDeltaStartingPoints}
        stat="Starter Points"
        theirs={trade.theirDeltaStartingPoints}
      />
      <StatComparison
        ours={trade.ourDeltaBenchPoints}
        stat="Bench Points"
        theirs={trade.theirDeltaBenchPoints}
      />
      {/* The figures below are what each player brings to the new team, so the sides change. */}
      <Sides left="You receive" right="They receive" />
      <StatComparison
        ours={trade.ourTradeValue}
        stat="Adjusted Trade Value"
        theirs={trade.theirTradeValue}
      />
      <FeatureDescription id="trade-analyzer-value" title="Adjusted Trade Value">
        {ADJUSTED_VALUE}
      </FeatureDescription>
      <Text accessibilityRole="header" style={styles.heading}>
        Both rosters improve
      </Text>
    </>
  )
}

interface SidesProps {
  /**
   * Heads the column where `StatComparison` puts `theirs`; `right` heads the column of `ours`. The
   * two components share this order only by convention, so swap both or neither.
   */
  readonly left: string
  readonly right: string
}

/** Headings for the two columns of figures below. */
const Sides = ({ left, right }: SidesProps) => (
  <View style={styles.sides}>
    <Text numberOfLines={1} style={styles.side}>
      {left}
    </Text>
    <Text numberOfLines={1} style={[styles.side, styles.ours]}>
      {right}
    </Text>
  </View>
)

interface StatProps {
  /**
   * Drawn on the right, although it's named first. With `ours` 3 and `theirs` -2, the row reads
   * -2, the name of the statistic, then 3.
   */
  readonly ours: number
  readonly stat: string
  readonly theirs: number
}

/** The figures of both sides, with the name of the statistic in between. */
const StatComparison = ({ ours, stat, theirs }: StatProps) => (
  <View style={styles.row}>
    <Text style={styles.figure}>{withSign(theirs)}</Text>
    <Text style={styles.stat}>{stat}</Text>
    <Text style={[styles.figure, styles.ours]}>{withSign(ours)}</Text>
  </View>
)

/**
 * The components above can use these styles because they read them on rendering, after the whole
 * module has run. In a row, the two figures take 25% each and the name gets the remaining half, so
 * names stay centred however long the figures are.
 */
const styles = StyleSheet.create({
  heading: { ...LETTERING.heading, color: COLORS.BLACK },
  text: { ...LETTERING.lead, color: COLORS.BLACK },
  centred: { textAlign: 'center' },
  rating: {
    color: COLORS.BLACK,
    fontFamily: FONTS.QUENTADISPLAYC_BLACK_ITALIC,
    fontSize: 58,
    lineHeight: 72,
    textAlign: 'center',
  },
  range: { alignItems: 'center', flexDirection: 'row', gap: 8, marginTop: 24 },
  rangeText: { ...LETTERING.text, color: COLORS.BLACK, flex: 1 },
  sides: {
    flexDirection: 'row',
    gap: 16,
    justifyContent: 'space-between',
    marginBottom: 8,
    marginTop: 24,
  },
  side: { ...LETTERING.strongCaption, color: COLORS.SCORPION, flex: 1 },
  ours: { textAlign: 'right' },
  row: { alignItems: 'center', flexDirection: 'row', marginBottom: 32 },
  figure: { ...LETTERING.heading, color: COLORS.BLACK, width: '25%' },
  stat: { ...LETTERING.caption, color: COLORS.BLACK, flex: 1, textAlign: 'center' },
})
