/*
 * Draws a card for one player, with a title band, the player's details and a band that leads to an
 * explanation. It chooses nothing itself: the caller passes the player and leaves the card out
 * when there is none. The rank on the card is a fixed 1, so it fits only the player at the top of
 * the adaptive ranking, which is the one that `createPoolView` looks up.
 */
import { StyleSheet, View } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { PlayerAvatar } from '@/components/player/PlayerAvatar'
import { getClubLine } from '@/components/player/tablePlayerTexts'
import { VeloraLogoPavix } from '@/components/player/VeloraLogoPavix'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { DEFAULT_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import type { LiveDraftPlayer } from '@/domain/draft/types'
import { getPlayerShortName } from '@/domain/player/selectors'
import type { ViewTrackingData } from '@/tracking/trackingData'

interface Props {
  /**
   * Passed on to the avatar. The band at the bottom reports nothing itself and leaves that to
   * `onLearnMorePress`.
   */
  readonly analytics: Partial<ViewTrackingData>
  readonly onLearnMorePress: () => void
  readonly player: LiveDraftPlayer
}

/** The player that Velora recommends on the user's turn. */
export const VeloraPick = ({ analytics, onLearnMorePress, player }: Props) => (
  <View style={styles.card}>
    <View style={styles.top}>
      <Text style={styles.title}>VELORA Recommendation</Text>
    </View>
    <View style={styles.player}>
      {/* The emblem isn't square, so that long names have more space. */}
      <VeloraLogoPavix height={32} width={21} />
      <PlayerAvatar
        accessibilityLabel={player.name ?? ''}
        analytics={analytics}
        hidePlayerStories
        hideRank
        playerId={player.qorGlobalEntityId}
        size={48}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {getPlayerShortName(player)}
        </Text>
        <Text numberOfLines={1} style={styles.club}>
          {getClubLine(player, true)}
        </Text>
      </View>
      <View style={styles.rank}>
        <Text style={styles.figure}>1</Text>
        <Text style={styles.caption}>ADAPTIVE RANK</Text>
      </View>
    </View>
    <TouchableDebounce
      accessibilityLabel="Learn More"
      accessibilityRole="button"
      onPress={onLearnMorePress}
      style={styles.help}
    >
      <Icon accessibilityLabel="Info Icon" color={COLORS.WHITE} name={ICON_TYPES.INFO} size={24} />
      <Text style={styles.explanation}>VELORA Learn More about Adaptive Rank</Text>
    </TouchableDebounce>
  </View>
)

/**
 * Spread after the lettering in the styles below, so that this color wins over one set there.
 */
const onDark = { color: COLORS.WHITE }
/**
 * `as const` keeps 'center' and 'row' as literal types. As plain strings they wouldn't fit the
 * style types once spread into the styles below.
 */
const band = { alignItems: 'center', flexDirection: 'row', paddingHorizontal: 16 } as const

/**
 * The three bands share the card's fixed height: 136 less 32 for `top` and 32 for `help` leaves 72
 * for `player`, which takes the rest with `flex: 1`. The avatar of 48 then has 12 above and below.
 * A change to one of these heights takes space from the player or gives it back.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    backgroundColor: COLORS.MIDNIGHT,
    height: 136,
    maxWidth: DEFAULT_CONTAINER_MAX_WIDTH,
    width: '100%',
  },
  top: { ...band, backgroundColor: COLORS.SPRING_GREEN, height: 32, justifyContent: 'center' },
  title: { ...LETTERING.strongText, color: COLORS.MIDNIGHT },
  player: { ...band, flex: 1, gap: 12 },
  texts: { flex: 1 },
  name: { ...LETTERING.subheading, color: COLORS.SPRING_GREEN },
  club: { ...LETTERING.caption, ...onDark },
  rank: { alignItems: 'center' },
  figure: {
    color: COLORS.SPRING_GREEN,
    fontFamily: FONTS.EXO2_BOLD_ITALIC,
    fontSize: 28,
    lineHeight: 32,
  },
  caption: { ...LETTERING.caption, ...onDark },
  help: { ...band, backgroundColor: COLORS.MIDNIGHT_DARK, gap: 8, height: 32 },
  explanation: { ...LETTERING.caption, color: COLORS.SPRING_GREEN },
})
