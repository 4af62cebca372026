import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'

export const HomeNote = ({ children }: { readonly children: string }) => (
  <View style={styles.container}>
    <Text style={styles.text}>{children}</Text>
  </View>
)

const styles = StyleSheet.create({
  container: {
    alignSelf: 'center',
    backgroundColor: rgba(COLORS.BLACK, 0.04),
    borderRadius: 8,
    margin: 16,
    maxWidth: NARROW_CONTAINER_MAX_WIDTH,
    padding: 16,
  },
  text: { textAlign: 'center' },
})
