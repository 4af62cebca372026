/*
 * Draws one half of a matchup card: the picture and points on top, then the team's name, the
 * managers with the record, and the remaining minutes with a bar. It keeps no state of its own and
 * derives the layout from its props and the form factor. `right` reverses the rows, the alignment
 * and the bar together, so that both halves face the centre. `TeamBadge` gets all props and
 * chooses between rank and seed itself.
 */
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatPoints } from '@/domain/points/points'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { Avatar } from '../avatar/Avatar'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { LayoutContext } from '../layout/LayoutProvider'
import { Points } from '../points/Points'
import { ProgressBar } from '../progressBar/ProgressBar'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'
import { READABLE } from '../theme/readable'
import { TeamBadge } from './TeamBadge'

interface Props {
  readonly points: {
    readonly actual?: number | null | undefined
    /**
     * `null` and `undefined` differ here: `null` removes the line, while `undefined` shows a dash.
     */
    readonly projected?: number | null | undefined
  }
  /**
   * Can fall below 0 in overtime. The text then stays at 0.
   */
  readonly minutesRemaining: number
  readonly minutesTotal: number
  readonly lost?: boolean | undefined
  readonly projectedWin?: boolean | undefined
  readonly projectedLoss?: boolean | undefined
  /** Shows the minutes that the team's players still have to play. */
  readonly progress?: boolean | undefined
  readonly matchupRecap?: boolean | undefined
  /** Mirrors the team, for the right half of a card. */
  readonly right?: boolean | undefined
  readonly dark?: boolean | undefined
  readonly showPlayoffSeed?: boolean | undefined
  /**
   * Without it, the side can't be pressed.
   */
  readonly onPress?: (() => void) | undefined
  readonly imageUrl: string
  /**
   * 0 counts as no rank, so there is neither a badge nor space for one.
   */
  readonly rank?: number | null | undefined
  readonly playoffSeed?: number | string | null | undefined
  readonly teamName: string
  /** The names of all managers. */
  readonly userName: string
  /** Such as "7-3", or "7-2-1" with ties. */
  readonly userRecord: string
}

/**
 * The height is fixed, so it doesn't depend on the texts. `matchupRecap` is tested first and gives
 * 120 whatever `progress` is. Otherwise the minutes and their bar add 24 to the 130.
 */
const heightOf = (matchupRecap: boolean, progress: boolean) => {
  if (matchupRecap) return 120
  return progress ? 154 : 130
}

/**
 * A win is tested before a loss, so it decides if both flags are set. With neither, the colour
 * depends on the background alone.
 */
const projectedColor = ({ dark, projectedLoss, projectedWin }: Props) => {
  if (projectedWin) return dark ? COLORS.JADE : READABLE.JADE
  if (projectedLoss) return dark ? READABLE.TRINIDAD_ON_DARK : READABLE.TRINIDAD
  return dark ? COLORS.SILVER : COLORS.SCORPION
}

/** One side of a matchup: the team, its points and its managers. */
export const ScoreboardTeam = (props: Props) => {
  const { dark = false, lost, minutesRemaining, minutesTotal, onPress, points } = props
  // `progress` is on unless the caller turns it off, unlike the other flags.
  const { matchupRecap = false, progress = true, right = false, userName, userRecord } = props
  // The result isn't used. `i18nService.t` below is a plain call, which by itself wouldn't draw
  // the side again after a change of language.
  useLanguage()
  const { narrowWidth } = useContext(LayoutContext).formFactor
  // On the right half, the reversed row puts the picture at the outer edge and the points next to
  // the centre, with the children in the same order.
  const row = [styles.row, right && styles.mirrored]
  const quiet = [styles.small, dark && styles.quietOnDark]
  // The points fill the space between the picture and the centre of the card. Their text therefore
  // ends at the right edge on the left half, and begins at the left edge on the right half.
  const towardsCentre = right ? 'flex-start' : 'flex-end'
  const projected = formatPoints(points.projected)
  // The badge reaches 10 to the left of the picture, so a ranked team's picture gets a margin. A
  // right half at full width goes without, because the points' padding of 8 already lies on that
  // side. In a narrow layout that padding is only 2, so the margin is needed there too.
  return (
    <TouchableDebounce
      activeOpacity={1}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.side, { height: heightOf(matchupRecap, progress) }]}
    >
      <View style={row}>
        <View style={(narrowWidth || !right) && props.rank ? styles.inset : null}>
          <Avatar size={narrowWidth ? 40 : 64} source={props.imageUrl} />
          <TeamBadge {...props} />
        </View>
        <View style={[styles.points, narrowWidth && styles.narrowPoints]}>
          <Points
            dark={dark}
            justifyContent={towardsCentre}
            large={!narrowWidth}
            lost={lost}
            value={points.actual}
          />
          {points.projected === null ? null : (
            <Text
              accessibilityLabel={`${projected} projected points`}
              style={[styles.projected, { alignSelf: towardsCentre, color: projectedColor(props) }]}
            >
              {projected}
            </Text>
          )}
        </View>
      </View>
      <View style={row}>
        <Text numberOfLines={1} style={[styles.name, dark && styles.nameOnDark]}>
          {props.teamName}
        </Text>
      </View>
      <View style={row}>
        <Text
          accessibilityLabel={`Team manager ${userName}`}
          numberOfLines={1}
          style={[quiet, styles.managers]}
        >
          {userName}
        </Text>
        <Text style={[quiet, styles.separator]}>|</Text>
        <Text accessibilityLabel={`record ${userRecord}`} style={quiet}>
          {userRecord}
        </Text>
      </View>
      {progress ? (
        <View style={styles.progress}>
          <ProgressBar
            color={COLORS.BRIGHT_TURQUOISE}
            dark={dark}
            max={minutesTotal}
            reverse={!right}
            value={minutesRemaining}
          />
          <View style={[row, styles.minutes]}>
            <Text style={quiet}>{i18nService.t('scoreboard.minRemaining')}</Text>
            <Text style={quiet}>{Math.max(0, minutesRemaining)}</Text>
          </View>
        </View>
      ) : null}
    </TouchableDebounce>
  )
}

/**
 * Where styles are combined, the later one wins. `managers` has to follow `small` to replace its
 * `flexShrink` of 0, and `narrowPoints` has to follow `points`.
 */
const styles = StyleSheet.create({
  side: { paddingHorizontal: 8, paddingTop: 8 },
  row: { alignItems: 'center', flexDirection: 'row' },
  mirrored: { flexDirection: 'row-reverse' },
  // Space for the badge, which extends beyond the picture.
  inset: { marginLeft: 8 },
  points: { flex: 1, paddingHorizontal: 8 },
  narrowPoints: { paddingHorizontal: 2 },
  projected: LETTERING.strongText,
  name: { ...LETTERING.strongText, flexShrink: 1, maxWidth: 144 },
  nameOnDark: { color: COLORS.WHITE },
  // The record never shrinks. The managers' names do.
  small: { ...LETTERING.caption, color: COLORS.SCORPION, flexShrink: 0 },
  quietOnDark: { color: COLORS.SILVER },
  managers: { flexShrink: 1, maxWidth: 112 },
  separator: { marginHorizontal: 4 },
  progress: { gap: 4, marginTop: 8 },
  minutes: { justifyContent: 'space-between' },
})
