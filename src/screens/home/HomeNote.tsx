/*
 * Draws a short text, centred in a faintly tinted, rounded box; children must be one string, so
 * callers put the whole sentence together first.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'

export const HomeNote = ({ children }: { readonly children: string }) => (
  <View style={styles.container}>
    <Text sentences style={styles.text}>
      {children}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  container: { backgroundColor: rgba(COLORS.BLACK, 0.04), borderRadius: 8, padding: 16 },
  text: { ...LETTERING.text, textAlign: 'center' },
})
