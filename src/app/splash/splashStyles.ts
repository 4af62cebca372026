/*
 * Holds the styles of the start-up views: the logo, the loading indicator, the web view and the
 * messages with their button. The plain container and the web view's container share one
 * background and both fill the screen, so the colour stays the same between them.
 */
import { StyleSheet } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'

/**
 * `as const` keeps the literal type 'center'; as a plain string it wouldn't fit the style types.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const

/**
 * The logo and the activity indicator are positioned absolutely, so they don't shift the centred
 * content. The logo is pinned to both sides, which centres it across the full width.
 */
export const splashStyles = StyleSheet.create({
  container: { ...centred, backgroundColor: COLORS.CERULEAN, flex: 1 },
  clear: { backgroundColor: 'transparent' },
  presByTextContainer: { marginBottom: 4, marginTop: 40 },
  presByText: {
    ...LETTERING.strongCaption,
    color: COLORS.MINE_SHAFT,
    letterSpacing: 0.36,
  },
  presByImage: { height: 110, width: 110 },
  activityMonitor: { bottom: 40, position: 'absolute' },
  webViewContainer: { backgroundColor: COLORS.CERULEAN, flex: 1 },
  logo: { left: 0, position: 'absolute', right: 0, top: 24, ...centred },
  icon: { marginVertical: 24, opacity: 0.4 },
  title: {
    ...LETTERING.title,
    color: READABLE.ON_BRIGHT,
    letterSpacing: 0.72,
    marginVertical: 4,
  },
  subtitle: {
    ...LETTERING.text,
    color: READABLE.ON_BRIGHT,
    letterSpacing: 1,
    marginHorizontal: 24,
    marginVertical: 8,
    textAlign: 'center',
  },
  // The button is `semigray`, because a white label would be too pale on this background.
  button: { marginVertical: 24 },
  message: {
    color: READABLE.ON_BRIGHT,
    fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
    fontSize: 18,
    lineHeight: 24,
    margin: 24,
    paddingVertical: 30,
    textAlign: 'center',
  },
})
