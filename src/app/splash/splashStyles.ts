import { StyleSheet } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'

const centred = { alignItems: 'center', justifyContent: 'center' } as const

export const splashStyles = StyleSheet.create({
  container: { ...centred, backgroundColor: COLORS.CERULEAN, flex: 1 },
  presByTextContainer: { marginBottom: 4, marginTop: 40 },
  presByText: {
    color: COLORS.MINE_SHAFT,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 12,
    letterSpacing: 0.36,
    lineHeight: 16,
  },
  presByImage: { height: 110, width: 110 },
  activityMonitor: { bottom: 40, position: 'absolute' },
  webViewContainer: { backgroundColor: COLORS.CERULEAN, flex: 1 },
  logo: { left: 0, position: 'absolute', right: 0, top: 24, ...centred },
  icon: { marginVertical: 24, opacity: 0.4 },
  title: {
    color: COLORS.WHITE,
    fontFamily: FONTS.TITILLIUM_WEB_BOLD,
    fontSize: 24,
    letterSpacing: 0.72,
    lineHeight: 32,
    marginVertical: 4,
  },
  subtitle: {
    color: COLORS.WHITE,
    fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
    fontSize: 14,
    letterSpacing: 1,
    lineHeight: 20,
    marginHorizontal: 24,
    marginVertical: 8,
    textAlign: 'center',
  },
  button: { marginVertical: 24 },
  message: {
    color: COLORS.WHITE,
    fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
    fontSize: 18,
    lineHeight: 24,
    margin: 24,
    paddingVertical: 30,
    textAlign: 'center',
  },
})
