/*
 * Shows `text` inside the shared `Button` and hands it the remaining props, `loading` among them.
 * The label has a fixed dark colour, whereas the activity indicator's colour is passed as white.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { HEADER_ICON_COLOR_DARK, navigationStyles } from './navigationStyles'

interface Props {
  readonly accessibilityLabel: string
  readonly loading?: boolean
  readonly onPress: () => void
  readonly text: string
}

/** A button with text in a header, where an icon wouldn't be clear. */
export const HeaderTextButton = ({ text, ...button }: Props) => (
  <View style={navigationStyles.headerButtonContainer}>
    <Button activityIndicatorColor={COLORS.WHITE} nav {...button}>
      <Text style={styles.label}>{text}</Text>
    </Button>
  </View>
)

/**
 * The colour has to follow the spread, or one set in `strongText` would win.
 */
const styles = StyleSheet.create({
  label: { ...LETTERING.strongText, color: HEADER_ICON_COLOR_DARK, paddingHorizontal: 8 },
})
