/*
 * Lays a scrolling list over a backdrop, with areas that close it on a press. The list covers part
 * of the backdrop, so it needs such areas of its own, behind and after the options. A view one
 * window high sits above the options and fills the gap when the list is pulled down.
 */
import type { ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { optionListStyles as styles } from '../navBar/headerStyles'

interface Props {
  readonly children: ReactNode
  readonly dark: boolean
  readonly isTablet: boolean
  readonly windowHeight: number
  readonly windowWidth: number
  readonly onPress: () => void
}

const WIDEST_ON_TABLET = 376

/** The options over the dimmed screen. A press beside them closes the list. */
export const OptionList = ({
  children,
  dark,
  isTablet,
  onPress,
  windowHeight,
  windowWidth,
}: Props) => {
  // On a tablet 1000 wide, the list is 376 wide and starts at (1000 - 376) / 2 = 312. On a phone
  // it fills the width and starts at 0.
  const width = isTablet ? Math.min(windowWidth, WIDEST_ON_TABLET) : windowWidth
  const window = { height: windowHeight, width: windowWidth }
  const list = { height: windowHeight, left: (windowWidth - width) / 2, width }
  // Screen readers and the Tab key skip these areas, as they have no label. The bar's "Close"
  // button does the same.
  const closes = { accessible: false, onPress, tabIndex: -1 } as const
  return (
    <View style={StyleSheet.absoluteFill}>
      <Pressable {...closes} style={[styles.backdrop, window]} />
      <View style={[styles.optionList, list]}>
        <ScrollView keyboardShouldPersistTaps="handled" overScrollMode="never">
          <View
            style={[
              styles.overScrollHeader,
              dark && styles.overScrollHeaderDark,
              { height: windowHeight, top: -windowHeight },
            ]}
          />
          <Pressable {...closes} style={[styles.optionListBackdropTouchable, window]} />
          {children}
          <Pressable {...closes} style={styles.overScrollFooter} />
        </ScrollView>
      </View>
    </View>
  )
}
