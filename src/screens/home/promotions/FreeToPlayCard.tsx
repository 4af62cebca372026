/*
 * Draws the promotion of one free game from an editorial entry. The entry's slug selects the game,
 * and the game selects the button's texts, the sponsor and the campaign code. `useFreeToPlay` then
 * supplies `open`, which both forms of the button call, and `opened`, which decides between the
 * invitation and the quieter confirmation.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { SPONSORS } from '@/components/freeToPlay/games'
import { useFreeToPlay } from '@/components/freeToPlay/useFreeToPlay'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { shadow } from '@/components/theme/shadow'
import type { ContentItem } from '@/domain/content/contentSlice'
import { DEFAULT_GAME, FREE_TO_PLAY_BUTTON_TEXTS, FREE_TO_PLAY_GAME_SLUGS } from './freeToPlayGames'

interface Props {
  /**
   * Like `userId`, only passed on to `useFreeToPlay`.
   */
  readonly environment: string
  readonly item: ContentItem
  readonly userId: string
}

/** One of QOR's other free games. The button changes once the user has entered the game. */
export const FreeToPlayCard = ({ environment, item, userId }: Props) => {
  // The slug "card-pack" gives `cardpack`, and an unknown slug gives `sundaypicks`, so the lookups
  // below always have a game. `FreeToPlayCarousel` drops entries with unknown slugs, so its cards
  // never reach the fallback.
  const game = FREE_TO_PLAY_GAME_SLUGS.get(item.slug) ?? DEFAULT_GAME
  // The order of the pair matters: for `cardpack`, "Open pack" is the invitation and "Pack opened"
  // the confirmation.
  const [invitation, confirmation] = FREE_TO_PLAY_BUTTON_TEXTS[game]
  // May be missing; the row with "Presented by" is then left out.
  const sponsor = SPONSORS[game]
  // Starts with the first three letters of the game: `sundaypicks` gives
  // "sun-edi-cpr-vuzazad_more_ways_to_play", `cardpack` begins with "car". Renaming a game
  // therefore changes its campaign code.
  const campaign = `${game.slice(0, 3)}-edi-cpr-vuzazad_more_ways_to_play`
  const { open, opened } = useFreeToPlay({ campaign, environment, game, userId })
  return (
    <View style={styles.card}>
      <Image source={item.imageUrl} style={styles.image} />
      {sponsor ? (
        <View style={styles.sponsor}>
          <Text style={styles.presentedBy}>Presented by</Text>
          <Image resizeMode="contain" source={sponsor.logo} style={styles.logo} />
        </View>
      ) : null}
      <Text numberOfLines={1} style={styles.title}>
        {item.displayTitle}
      </Text>
      {opened ? (
        <TouchableDebounce accessibilityLabel={confirmation} onPress={open} style={styles.entered}>
          <Icon color={COLORS.SPRING_GREEN} name={ICON_TYPES.CHECK_FILL} size={15} />
          <Text style={styles.enteredText}>{confirmation}</Text>
        </TouchableDebounce>
      ) : (
        <Button accessibilityLabel={invitation} cta onPress={open} uppercase>
          {invitation}
        </Button>
      )}
    </View>
  )
}

/**
 * The card's size is fixed, so cards in a row are equally high with or without a sponsor, and
 * `space-between` spreads what is left. The picture fills the width inside the padding: 160 − 2 ×
 * 8 = 144. A change of the width or the padding has to be carried over to the picture.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: COLORS.WHITE,
    borderRadius: 8,
    height: 238,
    justifyContent: 'space-between',
    padding: 8,
    width: 160,
    ...shadow({ offset: { height: 2, width: 0 }, radius: 4 }),
  },
  image: { alignSelf: 'center', height: 117, width: 144 },
  sponsor: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  presentedBy: LETTERING.finePrint,
  logo: { height: 19, width: 70 },
  title: { ...LETTERING.strongText, textAlign: 'center' },
  entered: {
    alignItems: 'center',
    backgroundColor: rgba(COLORS.BLACK, 0.04),
    borderRadius: 4,
    flexDirection: 'row',
    gap: 8,
    // The height of the button that it replaces.
    height: 32,
    justifyContent: 'center',
  },
  enteredText: { ...LETTERING.label, textTransform: 'uppercase' },
})
