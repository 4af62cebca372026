/*
 * Draws a panel that hangs below the picture with only its top edge raised into view, and slides
 * it up when it opens. The open state belongs to the parent: presses, remote keys and going back
 * only call `onToggleDrawer`, and the new `showDrawer` then sets the slide's goal, the title and
 * whether the content takes input. Televisions get a focusable highlight around the title, with
 * the content as its sibling; elsewhere the whole drawer is one press area.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { pressArea, pressAreaButton } from '@/components/button/pressArea'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { inert } from '@/platform/system/keyboard'
import { glide } from '@/platform/views/glide'
import { closeOnAnyBack } from '../closeOnAnyBack'
import { FOCUS_IDS } from '../television/neighbours'
import { perfectSize } from '../television/perfectSize'
import { QORTouchableHighlight } from '../television/QORTouchableHighlight'
import { peekHeightOf } from './drawerProps'
import { type DrawerInput, useDrawerKeys } from './useDrawerKeys'

/** How far the drawer moves up to show its title and all of its content. */
const wayOf = ({ drawer, isForTelevision }: DrawerInput) => {
  const { contentHeight } = drawer.drawerProps
  const peekHeight = peekHeightOf(drawer)
  // The margin in `Drawer` has already raised the top by the peek height, so this is the extra
  // way. With a content height of 200 and a peek height of 50 it is 190, or `perfectSize(230)` on
  // a television.
  return isForTelevision
    ? perfectSize(contentHeight - peekHeight + 80)
    : contentHeight + peekHeight - 60
}

/**
 * Gives the vertical offset, negative because that moves a view up. `useState` keeps one animated
 * value for the drawer's whole life; it starts at its goal, so a drawer that is open from the
 * start doesn't slide in.
 */
const useSlide = (way: number) => {
  const [offset] = useState(() => new Animated.Value(-way))
  useEffect(() => {
    const slide = glide(offset, { toValue: -way })
    slide.start()
    // Stops the old slide before a new goal starts another on the same value, and when the drawer
    // unmounts.
    return () => slide.stop()
  }, [offset, way])
  return offset
}

/** A drawer at the lower edge of the picture. The screen around the player provides its content. */
export const Drawer = (props: DrawerInput) => {
  const { drawer, isForTelevision, onToggleDrawer, showDrawer } = props
  const { actionPromptText, openDrawerTitle, styles: own = {} } = drawer.drawerProps
  const translateY = useSlide(showDrawer ? wayOf(props) : 0)
  const remote = useDrawerKeys(props)
  const toggle = () => onToggleDrawer(!showDrawer)
  useEffect(() => {
    // Listens only while open, so a closed drawer doesn't react to going back. The returned
    // function ends the listening on closing or unmounting.
    if (showDrawer) return closeOnAnyBack(() => onToggleDrawer(false))
  }, [onToggleDrawer, showDrawer])

  const name = showDrawer ? (
    <Text style={[styles.contentTitle, isForTelevision && styles.tvContentTitle, own.contentTitle]}>
      {openDrawerTitle}
    </Text>
  ) : (
    <View style={[styles.actionPromptWrapper, own.actionPromptWrapper]}>
      <Text
        style={[
          styles.actionPromptText,
          isForTelevision && styles.tvActionPromptText,
          own.actionPromptText,
        ]}
      >
        {actionPromptText}
      </Text>
      <Icon color={THEME_COLORS.WHITE} name={ICON_TYPES.CHEVRON_DOWN} size={22} />
    </View>
  )
  const label = showDrawer ? openDrawerTitle : actionPromptText
  // Stays mounted while closed, so its state survives, but is dimmed and shut off from touch,
  // keyboard and screen readers.
  const content: ReactNode = (
    <View
      {...inert(!showDrawer)}
      aria-hidden={!showDrawer}
      pointerEvents={showDrawer ? 'auto' : 'none'}
      style={[!showDrawer && styles.closed, own.contentWrapper, own.content]}
    >
      {drawer.content}
    </View>
  )
  // The transform comes last, so the screen's own container styles can't replace the slide. They
  // can replace the margin that makes the closed drawer peek out.
  return (
    <Animated.View
      style={[
        styles.animatedContainer,
        { marginTop: -peekHeightOf(drawer) },
        isForTelevision && styles.tvAnimatedContainer,
        own.animatedContainer,
        { transform: [{ translateY }] },
      ]}
    >
      {isForTelevision ? (
        <View style={own.innerContainer}>
          <QORTouchableHighlight
            {...remote}
            accessibilityLabel={label}
            nativeID={FOCUS_IDS.DRAWER}
            onPress={toggle}
          >
            {name}
          </QORTouchableHighlight>
          {content}
        </View>
      ) : (
        <Pressable
          {...pressArea}
          nativeID="ControlsDrawer"
          onPress={toggle}
          style={own.innerContainer}
        >
          <View
            {...pressAreaButton(() => toggle())}
            accessibilityLabel={label}
            aria-expanded={showDrawer}
          >
            {name}
          </View>
          {content}
        </Pressable>
      )}
    </Animated.View>
  )
}

const bold = { color: THEME_COLORS.WHITE, fontFamily: THEME_FONTS.QUENTASANS_BOLD }

const styles = StyleSheet.create({
  actionPromptText: {
    ...bold,
    fontSize: 14,
    lineHeight: 16,
    textAlign: 'center',
    textShadowColor: THEME_COLORS.BLACK,
    textShadowRadius: 2,
    textTransform: 'uppercase',
  },
  actionPromptWrapper: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'center',
    width: '100%',
  },
  animatedContainer: {
    left: 0,
    paddingLeft: 16,
    position: 'absolute',
    right: 0,
    top: '100%',
  },
  closed: { opacity: 0.4 },
  contentTitle: { ...bold, fontSize: 24, marginBottom: 8 },
  tvActionPromptText: { fontSize: perfectSize(20), lineHeight: perfectSize(24) },
  tvAnimatedContainer: { paddingLeft: perfectSize(80) },
  tvContentTitle: {
    fontSize: perfectSize(40),
    lineHeight: perfectSize(52),
    marginBottom: perfectSize(24),
  },
})
