/*
 * Shows a player's short name on one line above a coloured position badge and the club's
 * abbreviation. It takes its colours from the position alone and holds no state, so the wide and
 * narrow columns and the trade summary can share it.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import type { PlayerDetail } from '@/domain/player/selectors'
import { fitted } from '@/platform/views/fitted'
import { badgeOf } from './positionColors'

interface Props {
  /** Uses a smaller font, for narrow columns. */
  readonly isNarrow?: boolean
  readonly player: PlayerDetail
}

/** A player's name, position and club in a small space. */
export const PlayerInfo = ({ isNarrow = false, player }: Props) => {
  const { position, qorTeamAbbr, shortName } = player
  const { backgroundColor, color } = badgeOf(position)
  // The name is also the key of its `Text`, so another name in the same place mounts a new element
  // and nothing kept by the old one carries over.
  return (
    <View style={styles.player}>
      <Text
        {...fitted}
        key={shortName}
        numberOfLines={1}
        style={isNarrow ? styles.smallName : styles.name}
      >
        {shortName}
      </Text>
      <View style={styles.line}>
        <View style={[styles.badge, { backgroundColor }]}>
          <Text style={[styles.position, { color }]}>{position}</Text>
        </View>
        <Text style={styles.club}>{qorTeamAbbr}</Text>
      </View>
    </View>
  )
}

/**
 * `flex: 1` gives the block the width left over by an avatar, disc or radio button beside it,
 * which bounds the name's single line.
 */
const styles = StyleSheet.create({
  player: { flex: 1, gap: 2 },
  name: LETTERING.strongText,
  smallName: LETTERING.strongCaption,
  line: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  badge: {
    borderRadius: 4,
    boxShadow: `0px 1px 0px ${COLORS.SCORPION}`,
    paddingHorizontal: 4,
  },
  position: {
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 9,
    lineHeight: 14,
  },
  club: { ...LETTERING.caption, color: COLORS.SCORPION },
})
