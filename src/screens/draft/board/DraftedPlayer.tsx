/*
 * Fills a board cell once its pick is made: the caller's title, the avatar, the short name and, at
 * the bottom, a band with the club line. The whole cell is one touch target that reports the
 * player's id through `onPress`. The player's position picks the band's colour, and `isKeeper`
 * adds a badge and changes the spoken label.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { getClubLine } from '@/components/player/tablePlayerTexts'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { READABLE } from '@/components/theme/readable'
import { rgba } from '@/components/theme/rgba'
import type { LiveDraftPlayer } from '@/domain/draft/types'
import { getPlayerShortName } from '@/domain/player/selectors'
import { LARGE_TEXT } from './boardSizes'

interface Props {
  readonly compact?: boolean | undefined
  readonly isKeeper: boolean
  readonly onPress: (playerId: string) => void
  readonly player: LiveDraftPlayer
}

/**
 * Keyed by the player's `position`. A position that isn't listed, or none at all, leaves the band
 * transparent while its text is still drawn.
 */
const POSITION_COLORS: Readonly<Record<string, string>> = {
  QB: COLORS.BRIGHT_TURQUOISE,
  RB: COLORS.FLUSH_ORANGE,
  WR: COLORS.GOLD,
  TE: COLORS.SPRING_GREEN,
  K: COLORS.MYSTIC,
  DEF: COLORS.WESTAR,
  DL: COLORS.PURPLE_PIZZAZZ,
  LB: COLORS.CHARTREUSE,
  DB: COLORS.CORN,
}

export const DraftedPlayer = ({
  children,
  compact,
  isKeeper,
  onPress,
  player,
}: PropsWithChildren<Props>) => {
  const shortName = getPlayerShortName(player)
  const backgroundColor = POSITION_COLORS[player.position ?? ''] ?? COLORS.TRANSPARENT
  // `children` sits inside the touchable, so a press on the title opens the player too.
  // `LARGE_TEXT` comes last in its style arrays because it must override the smaller sizes; with
  // `compact` the entry is `false`, which React Native ignores.
  return (
    <TouchableDebounce
      accessibilityLabel={`${isKeeper ? 'Keeper Player' : 'Player'} ${shortName}`}
      onPress={() => onPress(player.playerId)}
      style={styles.player}
    >
      {children}
      <Avatar accessibilityLabel={player.name ?? ''} size={32} source={player.imageUrl ?? ''}>
        {isKeeper ? (
          <View style={styles.keeper}>
            <View style={styles.diamond} />
            <Text style={styles.letter}>K</Text>
          </View>
        ) : null}
      </Avatar>
      <Text numberOfLines={1} style={[styles.name, !compact && LARGE_TEXT]}>
        {shortName}
      </Text>
      <View style={[styles.band, { backgroundColor }]}>
        <Text style={[styles.club, !compact && LARGE_TEXT]}>{getClubLine(player)}</Text>
      </View>
    </TouchableDebounce>
  )
}

/**
 * The diamond is a 12 wide square turned by 45 degrees, so it is about 17 across, close to the 16
 * wide badge. It is drawn before the letter, which therefore lies on top.
 */
const styles = StyleSheet.create({
  player: { alignItems: 'center', height: '100%', width: '100%' },
  keeper: {
    alignItems: 'center',
    height: 16,
    justifyContent: 'center',
    position: 'absolute',
    right: -4,
    top: -4,
    width: 16,
  },
  diamond: {
    backgroundColor: COLORS.WHITE,
    boxShadow: `0px 0px 2px ${rgba(COLORS.BLACK, 0.4)}`,
    height: 12,
    position: 'absolute',
    transform: [{ rotate: '45deg' }],
    width: 12,
  },
  letter: { fontFamily: FONTS.TITILLIUM_WEB_BOLD, fontSize: 9, lineHeight: 12 },
  name: {
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 10,
    lineHeight: 12,
    maxWidth: '100%',
    paddingHorizontal: 4,
  },
  band: { bottom: 0, position: 'absolute', width: '100%' },
  club: {
    color: READABLE.ON_BRIGHT,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 9,
    lineHeight: 14,
    textAlign: 'center',
  },
})
