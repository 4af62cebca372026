/*
 * Lists the theme's tables by walking over their entries, so a colour, gradient, font or picture
 * added to a table appears here without a change to the page. Each entry becomes a sample:
 * something drawn with the value, and the entry's key below it. The pictures come from a namespace
 * import, so every export of that module is drawn as an image address and has to be one.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { PropsWithChildren } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { COLORS_DARK } from '@/components/theme/tokens/darkColors'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { GRADIENTS } from '@/forOtherApps/theme/gradients'
import * as pictures from '@/forOtherApps/theme/pictures'
import { Page, Specimen } from '../Page'

/**
 * The shorthand properties turn the variable names into the specimens' headings and React keys.
 * Renaming one of these imports therefore also renames its heading.
 */
const PALETTES = { COLORS, THEME_COLORS, COLORS_DARK }
/**
 * Works like the palettes, but the values are font families, each applied to one line of sample
 * text.
 */
const FAMILIES = { FONTS, THEME_FONTS }

/**
 * The children are the drawn value and sit above the name. The fixed width of a sample makes the
 * wrapped rows line up as columns.
 */
const Sample = ({ children, name }: PropsWithChildren<{ readonly name: string }>) => (
  <View style={styles.sample}>
    {children}
    <Text detail>{name}</Text>
  </View>
)

/** The theme's colours, fonts, gradients and pictures. */
export const Theme = () => (
  <Page>
    {Object.entries(PALETTES).map(([palette, colors]) => (
      <Specimen key={palette} name={palette} wide>
        <View style={styles.samples}>
          {Object.entries(colors).map(([name, backgroundColor]) => (
            <Sample key={name} name={name}>
              <View style={[styles.swatch, { backgroundColor }]} />
            </Sample>
          ))}
        </View>
      </Specimen>
    ))}
    <Specimen name="GRADIENTS" wide>
      <View style={styles.samples}>
        {Object.entries(GRADIENTS).map(([name, colors]) => (
          <Sample key={name} name={name}>
            <LinearGradient colors={colors} style={styles.swatch} />
          </Sample>
        ))}
      </View>
    </Specimen>
    {Object.entries(FAMILIES).map(([table, families]) => (
      <Specimen key={table} name={table} wide>
        <View style={styles.samples}>
          {Object.entries(families).map(([name, fontFamily]) => (
            <Sample key={name} name={name}>
              <Text numberOfLines={1} style={[styles.line, { fontFamily }]}>
                4th and 10
              </Text>
            </Sample>
          ))}
        </View>
      </Specimen>
    ))}
    <Specimen name="Pictures" wide>
      <View style={styles.samples}>
        {Object.entries(pictures).map(([name, uri]) => (
          <Sample key={name} name={name}>
            <Image resizeMode="contain" source={{ uri }} style={[styles.swatch, styles.picture]} />
          </Sample>
        ))}
      </View>
    </Specimen>
  </Page>
)

/**
 * A swatch sets no width, so it stretches over the 160 of its sample, and its border keeps a
 * colour visible that equals the page's background. Three samples with two gaps of 12 need 504, so
 * a narrower row wraps after the second. For pictures, the picture style adds a background behind
 * the image.
 */
const styles = StyleSheet.create({
  line: { fontSize: 20, lineHeight: 32 },
  picture: { backgroundColor: COLORS.TUNDORA },
  sample: { width: 160 },
  samples: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  swatch: { borderColor: COLORS.MERCURY, borderRadius: 8, borderWidth: 1, height: 40 },
})
