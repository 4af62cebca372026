/*
 * Draws a promotional card for one online game in either of two states. The texts and artwork come
 * from `PROMOS`, the sponsor and its disclosure from `SPONSORS`, both looked up by `game`, while
 * `useFreeToPlay` tells whether the user has entered and supplies the action for a press. Both
 * states call that same action; they differ in the control that triggers it.
 */
import { memo } from 'react'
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
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { PROMOS } from './promos'

/**
 * Derived from the keys of `PROMOS`, so a game without an entry there is a type error.
 */
type Game = keyof typeof PROMOS

interface Props {
  /** Tells the game's page where in the app the user came from. */
  readonly campaign: string
  readonly environment: string
  readonly game: Game
  /** Account id; "" if nobody is signed in. */
  readonly userId: string
}

/** Promotes another of QOR's online games, or shows that the user has entered it. */
export const FreeToPlayPromo = memo((promo: Props) => {
  const { open, opened: hasEntered } = useFreeToPlay(promo)
  const { artwork, description, entered, headline, invitation } = PROMOS[promo.game]
  const disclosure = SPONSORS[promo.game]?.disclosure
  // `entered` is a pair: the text beside the check mark, then the label of the link. For
  // `sundaypicks` that label is "See my picks".
  const [status, action] = entered
  // With a picture, the headline is drawn as text beside it. With other artwork the image takes
  // the headline's place, so the headline becomes the image's accessibility label and would
  // otherwise be missing for screen readers.
  return (
    <View style={styles.card}>
      {artwork.look === 'picture' ? (
        <View style={styles.header}>
          <Image source={artwork.source} style={styles.picture} />
          <View style={styles.texts}>
            <Text style={styles.headline}>{headline}</Text>
            <Text style={styles.description}>{description}</Text>
            <Sponsor game={promo.game} />
          </View>
        </View>
      ) : (
        <View style={styles.texts}>
          <Image
            accessibilityLabel={headline}
            resizeMode="contain"
            source={artwork.source}
            style={styles.wordmark}
          />
          <Sponsor game={promo.game} />
          <Text style={styles.description}>{description}</Text>
        </View>
      )}
      {hasEntered ? (
        <View style={styles.entered}>
          <Icon color={COLORS.SPRING_GREEN} name={ICON_TYPES.CHECK_FILL} size={18} />
          <Text style={styles.status}>{status}</Text>
          <TouchableDebounce accessibilityLabel={action} onPress={open} style={styles.action}>
            <Text style={styles.status}>{action}</Text>
            <Icon color={COLORS.WHITE} name={ICON_TYPES.CHEVRON_RIGHT} size={18} />
          </TouchableDebounce>
        </View>
      ) : (
        <Button accessibilityLabel={invitation} cta onPress={open}>
          {invitation}
        </Button>
      )}
      {disclosure ? <Text style={styles.disclosure}>{disclosure}</Text> : null}
    </View>
  )
})

/**
 * A game without an entry in `SPONSORS` gets no sponsor line, just as it gets no disclosure. Using
 * this component above its definition works because components run after the module has loaded.
 */
const Sponsor = ({ game }: Pick<Props, 'game'>) => {
  const sponsor = SPONSORS[game]
  if (!sponsor) return null
  // Prefers the light logo, which suits the dark card, and falls back to the standard one.
  return (
    <View style={styles.sponsor}>
      <Text style={styles.presentedBy}>Presented by</Text>
      <Image
        resizeMode="contain"
        source={sponsor.logoLight ?? sponsor.logo}
        style={styles.sponsorLogo}
      />
    </View>
  )
}

/**
 * In `description` this is spread after `LETTERING.lead`, so white wins over a colour set there.
 */
const onDark = { color: COLORS.WHITE }

/**
 * `texts` may shrink so that long texts wrap beside the picture; `marginLeft: 'auto'` pushes the
 * link to the far edge of its row.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: COLORS.MIDNIGHT_BLUE,
    borderRadius: 8,
    gap: 16,
    margin: 8,
    padding: 16,
  },
  header: { flexDirection: 'row', gap: 16 },
  picture: { height: 126, width: 104 },
  wordmark: { height: 36, maxWidth: '100%', width: 236 },
  texts: { flexShrink: 1, gap: 8 },
  headline: {
    ...onDark,
    fontFamily: FONTS.QUENTADISPLAYC_BLACK_ITALIC,
    fontSize: 24,
    lineHeight: 28,
  },
  description: { ...LETTERING.lead, ...onDark },
  sponsor: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  presentedBy: { ...onDark, fontFamily: FONTS.QUENTA_MEDIUM, fontSize: 10, lineHeight: 16 },
  sponsorLogo: { height: 19, width: 70 },
  entered: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  status: { ...onDark, fontFamily: FONTS.QUENTA_MEDIUM, fontSize: 14, lineHeight: 24 },
  action: { alignItems: 'center', flexDirection: 'row', marginLeft: 'auto' },
  disclosure: { ...onDark, fontFamily: FONTS.QUENTA_LIGHT, fontSize: 10, lineHeight: 16 },
})
