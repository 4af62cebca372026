/*
 * Draws the credit line that NewsCard and OutlookCard put below their text: the words "Provided
 * by" and a logo, which carries the label "QOR" for screen readers.
 */
import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { qorPavix } from '@/config/constants/defaultPictures'
import { newsStyles } from './newsStyles'

/** Names the source of the text above. */
export const ProvidedBy = () => (
  <View style={styles.line}>
    <Text style={newsStyles.detail}>Provided by</Text>
    <Image accessibilityLabel="QOR" resizeMode="contain" source={qorPavix} style={styles.logo} />
  </View>
)

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  logo: { height: 24, width: 24 },
})
