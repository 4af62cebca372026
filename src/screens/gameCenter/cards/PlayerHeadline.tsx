import { type ComponentProps, type PropsWithChildren, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { PlayerAvatar } from '@/components/player/PlayerAvatar'
import { logoDisc, QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Points } from '@/components/points/Points'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'

type OfAvatar = 'adConfig' | 'analytics' | 'avatarGroupIds' | 'hidePlayerStories' | 'playerId'

interface Props extends Pick<ComponentProps<typeof PlayerAvatar>, OfAvatar> {
  readonly dark?: boolean | undefined
  readonly points: number
  /** Mirrors the layout, for a player on the right. */
  readonly right?: boolean | undefined
  readonly teamAbbr: string
}

/** A player with club and points. `children` are shown below the points. */
export const PlayerHeadline = (props: PropsWithChildren<Props>) => {
  const { children, dark, points, right, teamAbbr, ...avatar } = props
  const { narrowWidth } = useContext(LayoutContext).formFactor
  return (
    <View style={[styles.row, right && styles.mirrored]}>
      {/* No rank is shown. It would be today's, even if the week is long over, and most players would
      have none, since only other screens load ranks. */}
      <PlayerAvatar {...avatar} hideRank size={52} />
      {narrowWidth ? null : (
        <QORTeamLogo
          {...logoDisc}
          {...(dark && { backgroundColor: rgba(COLORS.WHITE, 0.04) })}
          teamAbbr={teamAbbr}
        />
      )}
      <View style={[styles.points, right && styles.pointsOnLeft]}>
        <Points dark={dark} value={points} />
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 4, margin: 4, marginBottom: 0 },
  mirrored: { flexDirection: 'row-reverse' },
  points: { alignItems: 'flex-end', flex: 1 },
  pointsOnLeft: { alignItems: 'flex-start' },
})
