/*
 * Draws one half of a matchup from the props that `getTeamProps` prepares: picture, actual points
 * and, below them, the projected points. One component serves both teams, and `right` turns it
 * into a mirror image. The colour of the projection tells who is expected to win, and narrow
 * windows get a smaller picture and smaller points.
 */
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { Points } from '@/components/points/Points'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'
import { formatPoints } from '@/domain/points/points'
import type { TeamSide } from './teamSide'

interface Props extends TeamSide {
  /** Mirrors the layout, for the opponent. */
  readonly right?: boolean | undefined
}

/**
 * The neutral colour is left for when neither flag is set, such as equal projections or a week
 * that is over for both teams.
 */
const projectedColor = ({ projectedLoss, projectedWin }: TeamSide) => {
  if (projectedWin) return READABLE.JADE
  return projectedLoss ? READABLE.TRINIDAD : COLORS.SCORPION
}

/** A team in a matchup: its picture at the outer edge, then its points. */
export const MatchupSide = (props: Props) => {
  const { actualPoints, imageUrl, lost, projectedPoints, right = false, teamName } = props
  const { narrowWidth } = useContext(LayoutContext).formFactor
  // The points sit against the centre of the card. On the left side that is the end of their box;
  // on the mirrored side the picture is at the far right, so the centre is at the start.
  const towardsCentre = right ? 'flex-start' : 'flex-end'
  const projected = formatPoints(projectedPoints)
  return (
    <View style={[styles.side, right && styles.mirrored]}>
      <Avatar size={narrowWidth ? 40 : 48} source={imageUrl} />
      <View style={styles.points}>
        <Points
          justifyContent={towardsCentre}
          large={!narrowWidth}
          lost={lost}
          teamName={teamName}
          value={actualPoints}
        />
        <Text
          accessibilityLabel={`${projected} Projected Points`}
          style={[styles.projected, { alignSelf: towardsCentre, color: projectedColor(props) }]}
        >
          {projected}
        </Text>
      </View>
    </View>
  )
}

/**
 * `flex: 1` gives both sides the same width, which keeps the separator between them in the middle.
 */
const styles = StyleSheet.create({
  side: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 8 },
  mirrored: { flexDirection: 'row-reverse' },
  points: { flex: 1 },
  projected: LETTERING.strongText,
})
