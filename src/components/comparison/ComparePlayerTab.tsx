/*
 * Shows one of two compared players as a tab: avatar, short name, and club with position, above a
 * coloured line. Without a player, the avatar gets no id and the texts are left out, but the tab
 * keeps its size.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { getPlayerShortName } from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'
import { fitted } from '@/platform/views/fitted'
import { cardTexts } from '../player/cardTexts'
import { PlayerAvatar } from '../player/PlayerAvatar'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'

interface Props extends Pick<ComponentProps<typeof PlayerAvatar>, 'adConfig' | 'analytics'> {
  readonly player?: VuzazadPlayer | undefined
  /** Colour of the line below the player. */
  readonly color?: string | undefined
  /** Mirrors the tab, for the right side. */
  readonly right?: boolean | undefined
}

/**
 * The transparent default keeps the line's 4 units in the layout. The name is keyed by player, so
 * another player mounts a new text element instead of updating the old one. Club and position are
 * filtered before joining, so if one is missing no stray dash remains.
 */
export const ComparePlayerTab = ({
  adConfig,
  analytics,
  color = COLORS.TRANSPARENT,
  player,
  right = false,
}: Props) => (
  <View style={[styles.tab, right && styles.right, { borderBottomColor: color }]}>
    <View style={styles.avatar}>
      <PlayerAvatar
        adConfig={adConfig}
        analytics={analytics}
        playerId={player?.qorGlobalEntityId}
        size={56}
      />
    </View>
    {player ? (
      <View style={styles.texts}>
        <Text
          {...fitted}
          key={player.playerId}
          numberOfLines={1}
          style={[styles.name, right && styles.atEnd]}
        >
          {getPlayerShortName(player)}
        </Text>
        <Text style={[styles.club, right && styles.atEnd]}>
          {[player.qorTeamAbbr, player.position].filter(Boolean).join(' - ')}
        </Text>
      </View>
    ) : null}
  </View>
)

/**
 * The tab's height is the sum of its parts: 56 for the avatar, 2 * 4 padding and the 4 high line
 * make 68. `right` must follow `tab` in the style array, because it reverses the row and swaps the
 * side paddings.
 */
const styles = StyleSheet.create({
  tab: {
    alignItems: 'center',
    borderBottomWidth: 4,
    flex: 1,
    flexDirection: 'row',
    height: 68,
    paddingLeft: 8,
    paddingVertical: 4,
  },
  right: { flexDirection: 'row-reverse', paddingLeft: 0, paddingRight: 8 },
  avatar: { paddingHorizontal: 8 },
  texts: { flex: 1 },
  name: { ...cardTexts.name, letterSpacing: 0.48 },
  club: { ...cardTexts.club, letterSpacing: 0.36 },
  atEnd: { textAlign: 'right' },
})
