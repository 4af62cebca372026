/*
 * Draws two heading bars with a title on the left and an ad slot on the right. One has a fixed
 * title and always includes its ad; the other shows the title it is given and includes an ad only
 * when `isFinal` is set. Both pass the category on to the ad's targeting and share one row style.
 */
import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'

interface Sponsored {
  readonly categoryId: string
}

/** Heading of the matchup with the week's highest score. */
export const TopScore = ({ categoryId }: Sponsored) => (
  <View style={[styles.row, styles.topScore]}>
    <Text style={styles.title}>Top Score</Text>
    <Bling
      adUnitId="/scoreboard"
      customTargeting={{ categoryId, slot: 'topscore', title: 'landing' }}
      spon
    />
  </View>
)

interface Titled extends Sponsored {
  readonly dark: boolean
  readonly isFinal: boolean
  readonly title: string
}

/** Heading of a playoff matchup. */
export const MatchupTitle = ({ categoryId, dark, isFinal, title }: Titled) => (
  <View style={[styles.row, styles.matchupTitle]}>
    <Text numberOfLines={1} style={[styles.title, dark && styles.onDark]}>
      {title}
    </Text>
    {isFinal ? (
      <Bling
        adUnitId="/matchup"
        customTargeting={{ categoryId, slot: 'fsb-spon', title: 'landing' }}
        spon2
      />
    ) : null}
  </View>
)

/**
 * `row` rounds only the top corners, so the card's body has to continue straight below it.
 * `flexShrink` on the title lets a long one give way to the ad beside it.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  topScore: { backgroundColor: COLORS.ALABASTER, height: 40 },
  matchupTitle: { backgroundColor: rgba(COLORS.BLACK, 0.03), height: 48 },
  title: { ...LETTERING.strongText, flexShrink: 1 },
  onDark: { color: COLORS.WHITE },
})
