/*
 * Draws the picture at the top of a celebration: the team's avatar, decorated according to the
 * kind of celebration. The group selects a mark from a table, which becomes the avatar's child. A
 * league champion also gets confetti behind the avatar, and an inactive loss shows a silhouette in
 * place of the team's picture.
 */
import { Image, StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { Badge } from '@/components/badge/Badge'
import { HexagonWithShadow } from '@/components/hexagon/HexagonWithShadow'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import type { CelebrationGroup } from './celebrationEvents'

const checkmark = require('../../../assets/images/icon-checkmark--green.png')
const confetti = require('../../../assets/images/celebration-confetti.png')
const silhouette = require('../../../assets/images/silhouette.png')

const InactiveMark = () => (
  <Badge accessibilityLabel="Inactive" bottom error>
    INACTIVE
  </Badge>
)

const WinMark = () => (
  <View style={styles.mark} testID="celebration-win">
    <Image source={checkmark} />
  </View>
)

const PlayoffsMark = () => (
  <View style={styles.mark} testID="celebration-playoffs">
    <Icon color={COLORS.WHITE} name={ICON_TYPES.PLAYOFFS} size={20} />
  </View>
)

const FirstPlace = () => (
  <View style={styles.place} testID="celebration-champion">
    <HexagonWithShadow color={COLORS.CORN} shadowColor={COLORS.BUDDAH_GOLD} size={38}>
      <Text style={styles.placeText}>1</Text>
    </HexagonWithShadow>
  </View>
)

/** Decorations of the avatar. Other celebrations have none. */
const MARKS: Partial<Record<CelebrationGroup, () => React.JSX.Element>> = {
  LEAGUE_CHAMPION: FirstPlace,
  MADE_PLAYOFFS: PlayoffsMark,
  WEEK_INACTIVE_LOSS: InactiveMark,
  WEEK_WIN: WinMark,
}

interface Props {
  readonly avatarUrl: string
  readonly group: CelebrationGroup
}

export const CelebrationAvatar = ({ avatarUrl, group }: Props) => {
  // A group without an entry, such as WEEK_LOSS, gives undefined, and the avatar then has no mark.
  const Mark = MARKS[group]
  // The confetti comes before the avatar, so the avatar is drawn over it.
  return (
    <View style={styles.container}>
      {group === 'LEAGUE_CHAMPION' ? <Image source={confetti} style={styles.confetti} /> : null}
      <Avatar
        backgroundColor={COLORS.WESTAR}
        size={AVATAR_SIZE}
        source={group === 'WEEK_INACTIVE_LOSS' ? silhouette : avatarUrl}
      >
        {Mark ? <Mark /> : null}
      </Avatar>
    </View>
  )
}

/**
 * The celebration screen also computes its card's margins from this size, so a change here moves
 * the card and the avatar together.
 */
export const AVATAR_SIZE = 96
/**
 * Wider than the avatar, so that (152 - 96) / 2 = 28 of the confetti shows on each side of it.
 */
const CONFETTI_WIDTH = 152

/**
 * "as const" keeps the literal types. As plain strings, the values wouldn't fit the style types.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const

/**
 * The mark's radius is half its side of 32, which makes it a circle. It hangs 12 below its
 * parent's bottom edge.
 */
const styles = StyleSheet.create({
  container: { ...centred, width: CONFETTI_WIDTH },
  confetti: { height: AVATAR_SIZE, left: 0, position: 'absolute', top: 0, width: CONFETTI_WIDTH },
  mark: {
    ...centred,
    backgroundColor: COLORS.JADE,
    borderRadius: 16,
    bottom: -12,
    height: 32,
    position: 'absolute',
    width: 32,
  },
  place: { height: 38, left: -8, position: 'absolute', top: -8, width: 38 },
  placeText: { color: COLORS.BLACK, fontFamily: FONTS.QUENTA_BLACK, fontSize: 18, lineHeight: 24 },
})
