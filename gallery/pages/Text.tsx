/*
 * Shows the text component in its variants, the image component with its ways of sizing and
 * loading, and the warning triangle. The specimens are independent of each other, and the only
 * state is the toggle behind the link.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/image/Image'
import { Warning } from '@/components/image/Warning'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { defaultPlayerImageUrl } from '@/config/constants/defaultPictures'
import { FALLBACK_TEAMS_2018 } from '@/forOtherApps/realLeague/fallbackClubs'
import { Page, Specimen } from '../Page'

/**
 * Long enough to wrap in a narrow specimen, which makes the line height of the plain and body
 * variants comparable.
 */
const NEWS = 'The Ferrymen start their rookie at quarterback on Sunday against the Lamplighters.'

/**
 * Undefined if the list of teams is empty. The images below then get no source, but the page still
 * renders.
 */
const logo = FALLBACK_TEAMS_2018[0]?.logoUrl

/**
 * Has a name of its own because Text is already taken here by the imported component that the page
 * draws.
 */
const TextPage = () => {
  // Starts closed, so the link first reads "See all news". Each press flips both the flag and the
  // words.
  const [isOpen, setIsOpen] = useState(false)
  return (
    <Page>
      <Specimen name="Plain">
        <Text>{NEWS}</Text>
      </Specimen>
      <Specimen name="A link">
        <Text onPress={() => setIsOpen(!isOpen)}>{isOpen ? 'See less' : 'See all news'}</Text>
      </Specimen>
      <Specimen name="body">
        <Text body>{NEWS}</Text>
      </Specimen>
      <Specimen name="h2, h3, h4, detail">
        <Text h2>Week 11 matchups</Text>
        <Text h3>Week 11 matchups</Text>
        <Text h4>Week 11 matchups</Text>
        <Text detail>Week 11 matchups</Text>
      </Specimen>
      <Specimen name="Remote, sized by its style and by its box">
        <View style={styles.row}>
          <Image accessibilityLabel="Logo of the Beekeepers" source={logo} style={styles.logo} />
          <View style={styles.room}>
            <Image resizeMode="contain" source={logo} style={styles.whole} />
          </View>
        </View>
      </Specimen>
      <Specimen name="Sliding in">
        <Image animated animationTranslateX={80} source={logo} style={styles.logo} />
      </Specimen>
      <Specimen name="Unscaled, and from the app">
        <View style={styles.row}>
          <Image source={defaultPlayerImageUrl} style={styles.logo} useSourceDirectly />
          <Image source={require('../../assets/images/silhouette.png')} style={styles.logo} />
        </View>
      </Specimen>
      <Specimen name="Warnings">
        <View style={styles.row}>
          <Warning size={24} triangleColor={COLORS.TRINIDAD} />
          <Warning
            exclamationMarkColor={COLORS.WHITE}
            size={48}
            triangleColor={COLORS.MANGO_TANGO}
          />
        </View>
      </Specimen>
    </Page>
  )
}

/**
 * The rename happens only on export, so importers get a page called Text while the code above
 * keeps using the component of that name.
 */
export { TextPage as Text }

/**
 * The image with the whole style takes its size from room, which is 80 high and gets the width
 * left over in the row. In a row 300 wide, the logo takes 80 and the gap 16, so room is 204 wide
 * and the picture is fitted inside it.
 */
const styles = StyleSheet.create({
  logo: { height: 80, width: 80 },
  room: { flex: 1, height: 80 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  whole: { height: '100%', width: '100%' },
})
