/*
 * Holds the measures and colours of the two strips. The audio styles exist in two sizes, chosen by
 * `webAudioStyles`, while the docked strip has a single sheet built around a shared height and
 * picture width.
 */
import { StyleSheet } from 'react-native'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'

/**
 * `as const` keeps the literal types; as plain strings, these values would not fit the style types
 * when spread below.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const

/**
 * A small container loses the margins around its buttons: each then takes 32 points of width
 * instead of 32 + 2 × 6 = 44.
 */
const createAudioStyles = (isSmallContainer: boolean) =>
  StyleSheet.create({
    audioControls: {
      alignItems: 'center',
      backgroundColor: THEME_COLORS.GREY_GUNMETAL,
      borderTopColor: THEME_COLORS.GREY_DIVIDER,
      borderTopWidth: StyleSheet.hairlineWidth,
      flexDirection: 'row',
      height: 60,
      justifyContent: 'space-between',
      paddingRight: 8,
      width: '100%',
    },
    controlsItem: {
      ...centred,
      height: 32,
      marginHorizontal: isSmallContainer ? 0 : 6,
      width: 32,
    },
    poster: { aspectRatio: 16 / 9, height: '100%' },
    progressIndicator: {
      backgroundColor: THEME_COLORS.GREY_GUNMETAL,
      flexDirection: 'row',
      height: 4,
    },
    volume: { margin: isSmallContainer ? 0 : 8 },
  })

/**
 * Both sheets are built once at load, so repeated calls return the same objects and drawing
 * creates no new styles.
 */
const AUDIO_STYLES = { normal: createAudioStyles(false), small: createAudioStyles(true) }

/** For audio in a small strip of a page. */
export const webAudioStyles = (isSmallContainer: boolean) =>
  AUDIO_STYLES[isSmallContainer ? 'small' : 'normal']

/**
 * `picture` is both the poster's width and the left edge of the buttons' wrapper. Sharing the
 * number makes the wrapper begin exactly where the poster ends, at 111, without overlap or gap.
 */
const DOCK = { height: 64, picture: 111 }

/** For `dockedControlsMobileWeb`. This app shows `DockScreen` instead. */
export const dockedStyles = StyleSheet.create({
  controlsItem: { ...centred, height: 24, marginHorizontal: 6, width: 24 },
  dockedControlsWrapper: {
    alignItems: 'center',
    backgroundColor: THEME_COLORS.GREY_GUNMETAL,
    bottom: 0,
    flexDirection: 'row',
    height: DOCK.height,
    justifyContent: 'flex-end',
    left: DOCK.picture,
    position: 'absolute',
    right: 0,
  },
  posterImageWrapper: { height: DOCK.height, width: DOCK.picture },
  progressIndicator: {
    backgroundColor: THEME_COLORS.GREY_GUNMETAL,
    bottom: 0,
    flexDirection: 'row',
    height: 3,
    left: 0,
    position: 'absolute',
    right: 0,
  },
  title: { flex: 1, height: '100%' },
  titleText: { marginLeft: 8, minHeight: '100%' },
})
