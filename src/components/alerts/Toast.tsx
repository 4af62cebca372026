/*
 * Draws a dark, full-width bar with an optional checkmark and an optional warning triangle in
 * front of its children. The children go one by one through a function that restyles direct `Text`
 * elements, so a caller can pass a bare `Text` and still get the toast's lettering.
 */
import {
  Children,
  cloneElement,
  isValidElement,
  type PropsWithChildren,
  type ReactNode,
} from 'react'
import { StyleSheet, type TextProps, View } from 'react-native'
import { Image } from '../image/Image'
import { Warning } from '../image/Warning'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'

interface Props {
  readonly success?: boolean
  readonly warning?: boolean
}

/**
 * The clone's `style` replaces the child's own instead of merging with it. Only direct children
 * are reached: a `Text` inside a `View` or a fragment keeps its look.
 */
const setInToastType = (child: ReactNode) =>
  isValidElement<TextProps>(child) && child.type === Text
    ? cloneElement(child, { style: styles.text })
    : child

export const Toast = ({ success, warning, children }: PropsWithChildren<Props>) => (
  <View style={styles.container} testID="toast">
    {success ? (
      <Image
        source={require('../../../assets/images/icon-checkmark--green.png')}
        style={styles.checkmark}
      />
    ) : null}
    {warning ? <Warning size={24} triangleColor={COLORS.TRINIDAD} /> : null}
    {Children.map(children, setInToastType)}
  </View>
)

const styles = StyleSheet.create({
  checkmark: { height: 24, width: 24 },
  container: {
    alignItems: 'center',
    backgroundColor: COLORS.MINE_SHAFT,
    borderRadius: 8,
    flexDirection: 'row',
    minHeight: 48,
    paddingHorizontal: 8,
    width: '100%',
  },
  text: {
    color: COLORS.WHITE,
    flex: 1,
    fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
    fontSize: 14,
    marginLeft: 8,
  },
})
