/*
 * Lays a list of options over the screen, in a transparent layer that fades in. The caller owns
 * the state: it passes `visible` and the rows, and has to hide the sheet when `onClose` is called.
 * The Cancel button, a tap on the backdrop and the layer itself all get that one callback.
 * Choosing an option doesn't close the sheet from here, since the rows handle their own presses.
 */
import { type ReactNode, type Ref, useContext } from 'react'
import { Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Layer } from '@/platform/views/layer'
import { Text } from '../text/Text'
import { customDropdownStyles, defaultDropdownStyles as styles } from './dropdownStyles'

interface Props {
  readonly children: ReactNode
  /**
   * Scrolls along with the options, but stands outside their radio group.
   */
  readonly header?: ReactNode
  readonly listRef?: Ref<ScrollView> | undefined
  /** The subject of the choice, for screen readers. */
  readonly label?: string | undefined
  readonly onClose: () => void
  readonly visible: boolean
}

/** The options, over the dimmed screen. */
export const OptionSheet = ({
  children,
  header,
  label = 'Options',
  listRef,
  onClose,
  visible,
}: Props) => {
  // Read from the context directly, because `useSafeAreaInsets` throws without a provider. Here
  // the insets are then null and the list simply gets no bottom padding.
  const insets = useContext(SafeAreaInsetsContext)
  return (
    <Layer
      accessibilityLabel={label}
      animationType="fade"
      onClose={onClose}
      staysOnBack
      transparent
      visible={visible}
    >
      <View style={styles.container}>
        {/* The menu comes before the backdrop, so that it gets the focus. */}
        <View style={[customDropdownStyles.menu, ownStyles.inFront]}>
          <View style={styles.buttonsContainer}>
            <TouchableOpacity
              accessibilityRole="button"
              onPress={onClose}
              style={customDropdownStyles.buttonContainer}
            >
              <Text style={styles.button}>Cancel</Text>
            </TouchableOpacity>
          </View>
          {/* The padding lets the last option scroll clear of Android's navigation bar. */}
          <ScrollView
            contentContainerStyle={{ paddingBottom: insets?.bottom }}
            keyboardShouldPersistTaps="handled"
            ref={listRef}
            style={customDropdownStyles.options}
          >
            {header}
            <View accessibilityRole="radiogroup">{children}</View>
          </ScrollView>
        </View>
        <Pressable
          accessibilityRole="none"
          accessible={false}
          onPress={onClose}
          style={styles.background}
          tabIndex={-1}
        />
      </View>
    </Layer>
  )
}

/**
 * The backdrop comes later in the tree and fills the container, so without this it would lie over
 * the menu and take its presses.
 */
const ownStyles = StyleSheet.create({
  inFront: { zIndex: 1 },
})
