/*
 * Shows the league's commissioner, with the picture beside the name and a caption. Without a name
 * the caption remains, so the line still says whose picture it is.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { Commissioner } from './commissionerOf'

export const CommissionerLine = ({ imageUrl, name }: Commissioner) => (
  <View style={styles.row}>
    <Avatar size={32} source={imageUrl} />
    <View style={styles.texts}>
      {name ? <Text style={styles.name}>{name}</Text> : null}
      <Text style={styles.caption}>League Commissioner</Text>
    </View>
  </View>
)

/**
 * `flexShrink` lets a long name wrap beside the picture. With `flex: 1` the texts would fill the
 * row, and the line would no longer be centered.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, justifyContent: 'center' },
  texts: { flexShrink: 1 },
  name: { ...LETTERING.strongText, color: COLORS.MINE_SHAFT },
  caption: { ...LETTERING.caption, color: COLORS.SCORPION },
})
