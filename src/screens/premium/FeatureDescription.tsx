/*
 * Shows a box with a title, a text or other content, and a button that closes it for good. The
 * component reads the device's storage when it mounts, and closing the box writes the mark that
 * this check looks for.
 */
import { type PropsWithChildren, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { i18nService } from '@/i18n/i18nService'
import { syncStorage } from '@/platform/storage/storage'

interface Props {
  /** Name under which the device remembers that the user has closed the box. */
  readonly id: string
  readonly title: string
}

const HIDDEN = 'hide'

/**
 * Boxes with the same id share one mark, so closing one also hides the others the next time they
 * mount. Changing the prefix or an id would bring closed boxes back.
 */
const keyOf = (id: string) => `ftux-${id}`

/** Explains a feature. After the user has closed the box, this device doesn't show it again. */
export const FeatureDescription = ({ children, id, title }: PropsWithChildren<Props>) => {
  // The function form reads the storage only on the first render. A later change of `id` doesn't
  // repeat the check.
  const [isVisible, setVisible] = useState(() => syncStorage.getItem(keyOf(id)) !== HIDDEN)
  if (!isVisible) return null
  const dismiss = () => {
    // The stored mark counts for later mounts, while the state hides the box that is open now.
    // Both are needed.
    syncStorage.setItem(keyOf(id), HIDDEN)
    setVisible(false)
  }
  return (
    <View style={styles.box}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children}
      <View style={styles.button}>
        <Button accessibilityLabel="Dismiss" onPress={dismiss} semigray small>
          {i18nService.t('global.okGotIt')}
        </Button>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    backgroundColor: rgba(COLORS.BLACK, 0.04),
    borderRadius: 16,
    marginBottom: 20,
    padding: 24,
    paddingTop: 4,
  },
  title: { ...LETTERING.heading, color: COLORS.BLACK, paddingTop: 20 },
  text: { ...LETTERING.lead, color: COLORS.BLACK },
  button: { alignSelf: 'flex-end', marginTop: 16, minWidth: 80 },
})
