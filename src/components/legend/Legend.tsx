import type { ComponentProps, PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon as KitIcon } from '../icons/Icon'
import { Text as KitText } from '../text/Text'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'

// A legend explains icons. Each `LegendItem` contains an `Icon`, and a `Text` with a `Title` and a
// `Subtitle`. `Icon` and `Text` are the legend's own, not the kit's.

export const LegendItem = ({ children }: PropsWithChildren) => (
  <View style={styles.item}>{children}</View>
)

export const Icon = (glyph: ComponentProps<typeof KitIcon>) => (
  <View style={styles.icon}>
    <KitIcon color={COLORS.NOBEL} size={24} {...glyph} />
  </View>
)

export const Text = ({ children }: PropsWithChildren) => <View style={styles.text}>{children}</View>

export const Title = ({ children }: PropsWithChildren) => (
  <KitText style={styles.title}>{children}</KitText>
)

export const Subtitle = ({ children }: PropsWithChildren) => (
  <KitText style={styles.subtitle}>{children}</KitText>
)

const styles = StyleSheet.create({
  item: { alignItems: 'center', flexDirection: 'row', padding: 8, width: '100%' },
  icon: { padding: 8 },
  // Lets long texts wrap.
  text: { flexShrink: 1 },
  title: { ...LETTERING.label, color: COLORS.MINE_SHAFT, letterSpacing: 1 },
  // An empty subtitle keeps its line.
  subtitle: { ...LETTERING.caption, color: COLORS.SCORPION, letterSpacing: 0.36, minHeight: 16 },
})
