/*
 * Frames a screen by choosing which device insets to pad, wrapping the children in a column that
 * may scroll, and setting an optional footer below. The whole props object goes on to both the
 * scroll view and the column. The height below the screen comes in through `HeightBelowScreen` and
 * is passed on to the content, where `useSpaceAtEnd` subtracts it from the space it adds to a
 * list.
 */
import { type PropsWithChildren, type ReactNode, useContext } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { type Edge, SafeAreaInsetsContext, SafeAreaView } from 'react-native-safe-area-context'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { HeightBelowScreen } from '../scroll/spaceAtEnd'
import { COLORS } from '../theme/colors'
import { KeyboardFrame } from './KeyboardFrame'
import { ScreenColumn, type ScreenColumnProps } from './ScreenColumn'
import { ScreenFooter } from './ScreenFooter'
import { ScreenScroll, type ScreenScrollProps } from './ScreenScroll'

interface Props extends ScreenColumnProps, ScreenScrollProps {
  readonly style?: StyleProp<ViewStyle>
  /** Shows only a spinner. */
  readonly loading?: boolean | undefined
  readonly safeSides?: boolean | undefined
  readonly safeTop?: boolean | undefined
  // For screens that hide the tab bar. Either keeps the content above the phone's navigation bar.
  readonly safeBottom?: boolean | undefined
  readonly safeBottomAndroid?: boolean | undefined
  /** Stays in view below the content. */
  readonly footer?: ReactNode
  readonly avoidKeyboard?: boolean | undefined
  readonly testID?: string | undefined
}

const SIDES: Edge[] = ['left', 'right']

/** The frame of a screen, inside the device's safe area. */
export const ScreenContainer = (props: PropsWithChildren<Props>) => {
  const { avoidKeyboard, footer, loading, safeSides = true, safeTop, style, testID } = props
  const heightBelow = useContext(HeightBelowScreen)
  const insets = useContext(SafeAreaInsetsContext)
  // The hooks above must run before this return, because `loading` can change between renders and
  // the order of hooks can't.
  if (loading) return <ScreenLoading style={style} />

  // A height of 0 means that no bar has been accounted for yet, so the screen must clear the
  // phone's navigation bar itself. Above a tab bar of 50, `bottom` stays empty unless a prop asks
  // for it.
  const isSafe = heightBelow === 0 || props.safeBottom || props.safeBottomAndroid
  const bottom: Edge[] = isSafe ? ['bottom'] : []
  // With a footer, the footer takes the bottom edge. Padding it here too would leave a gap between
  // them.
  const edges: Edge[] = [
    ...(safeSides ? SIDES : []),
    ...(footer ? [] : bottom),
    ...(safeTop ? ['top' as const] : []),
  ]
  const content = (
    <ScreenScroll {...props}>
      <ScreenColumn {...props} />
    </ScreenScroll>
  )
  // `||` lets 0 fall through to the inset: 0 with an inset of 34 gives 34, while 50 stays 50.
  return (
    <HeightBelowScreen value={heightBelow || (insets?.bottom ?? 0)}>
      <SafeAreaView edges={edges} style={[styles.frame, style]} testID={testID}>
        {avoidKeyboard ? <KeyboardFrame>{content}</KeyboardFrame> : content}
      </SafeAreaView>
      {footer ? (
        <ScreenFooter edges={[...SIDES, ...bottom]} narrow={props.narrow}>
          {footer}
        </ScreenFooter>
      ) : null}
    </HeightBelowScreen>
  )
}

const styles = StyleSheet.create({ frame: { backgroundColor: COLORS.WESTAR, flex: 1 } })
