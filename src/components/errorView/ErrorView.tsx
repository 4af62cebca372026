/*
 * Draws an error in the middle of the space it gets: a large icon and a title, then a subtitle and
 * a retry button if the caller gives them. It keeps no state and doesn't know the cause, so the
 * icon, the texts and the effect of a retry all come from the caller.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '../theme/lettering'

interface Props {
  readonly iconName: string
  readonly title: string
  readonly subtitle?: string
  /**
   * Without it, no button is drawn.
   */
  readonly onPress?: () => void
}

const ErrorView = ({ iconName, title, subtitle, onPress }: Props) => (
  <View style={styles.container} testID="errorComponent">
    <View style={styles.spaced}>
      <Icon color={COLORS.NOBEL} name={iconName} size={142} />
    </View>
    <Text accessibilityRole="header" sentences style={styles.title}>
      {title}
    </Text>
    {subtitle ? (
      <Text sentences style={styles.subtitle}>
        {subtitle}
      </Text>
    ) : null}
    {onPress ? (
      <View style={styles.spaced}>
        <Button accessibilityLabel="Try again" onPress={onPress} secondary>
          Try Again
        </Button>
      </View>
    ) : null}
  </View>
)

/**
 * Under this name it would hide the global `Error` in a module that imports it, which is why
 * `LoadError` renames it.
 */
export { ErrorView as Error }

const styles = StyleSheet.create({
  container: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  spaced: { marginVertical: 24 },
  title: {
    ...LETTERING.title,
    color: COLORS.SCORPION,
    letterSpacing: 0.72,
  },
  subtitle: {
    ...LETTERING.text,
    color: COLORS.SCORPION,
    letterSpacing: 1,
  },
})
