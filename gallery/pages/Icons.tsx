/*
 * Shows one tappable icon, then a captioned sample for each entry of ICON_TYPES, so a new entry
 * appears here by itself.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { Page, Specimen } from '../Page'

/**
 * With the 24-point icon, 8 more on each side make a touch area of 40 by 40 without enlarging what
 * is drawn.
 */
const TOUCH_MARGIN = { top: 8, bottom: 8, left: 8, right: 8 }
const nothing = () => undefined

export const Icons = () => (
  <Page>
    <Specimen dark name="Tappable">
      <Icon
        accessibilityLabel="Search"
        color="white"
        hitSlop={TOUCH_MARGIN}
        name={ICON_TYPES.SEARCH}
        onPress={nothing}
        size={24}
      />
    </Specimen>
    {Object.entries(ICON_TYPES).map(([key, name]) => (
      <View key={key} style={styles.icon}>
        <Icon name={name} size={40} />
        <Text detail style={styles.name}>
          {key.replaceAll('_', ' ')}
        </Text>
      </View>
    ))}
  </Page>
)

const styles = StyleSheet.create({
  icon: { alignItems: 'center', width: 76 },
  name: { fontSize: 10, lineHeight: 12, textAlign: 'center' },
})
