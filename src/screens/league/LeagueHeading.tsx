/*
 * Draws the top of the standings page on a background in the league's colour. The brightness of
 * that colour decides how the buttons look and whether the white name needs a dark plate behind
 * it. A league without a logo shows a sponsor slot instead. Whether the user is the manager, and
 * which features are enabled, decide what the buttons say and where they lead.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { Button } from '@/components/button/Button'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { rgba } from '@/components/theme/rgba'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_COMMISSIONER_TOOLS, FEATURE_HALL_OF_FAME } from '@/config/features/features'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { LeagueState } from './standings/LeagueState'
import type { StandingsView } from './standingsView'

/**
 * Taken from the standings view, so a change to its heading reaches this component through the
 * type checker.
 */
type Props = StandingsView['heading']

/** Brightness of a colour such as "#00AACC", from 0 (black) to almost 1 (white). */
const getLuminance = (color: string) => {
  // The slices skip the "#" and read two hex digits each, so "#00AACC" gives 0, 170 and 204. The
  // colour needs all six digits: a shorter form gives NaN, which counts as light below.
  const [red, green, blue] = [1, 3, 5].map((start) =>
    Number.parseInt(color.slice(start, start + 2), 16),
  )
  // The weights add up to 1, and dividing by 256 keeps white just under 1. "#00AACC" gives (99.79
  // + 23.26) / 256, about 0.48, and so counts as dark.
  return (0.299 * (red ?? 0) + 0.587 * (green ?? 0) + 0.114 * (blue ?? 0)) / 256
}

/**
 * The feature is checked first: while it is off, managers and other members alike get the plain
 * rules screen.
 */
const openRules = ({ isManager, leagueId }: Props) => {
  if (!FeatureService.shared.isKeyEnabled(FEATURE_COMMISSIONER_TOOLS)) {
    debouncedNavigate(SCREENS.LEAGUE_RULES.KEY)
  } else if (isManager) {
    debouncedNavigate(NAVIGATORS.COMMISSIONER_TOOLS)
  } else {
    debouncedNavigate(SCREENS.LEAGUE_INFORMATION.KEY, { leagueId })
  }
}

/** The league's name, the state of its season, and buttons for its rules and its history. */
export const LeagueHeading = memo((league: Props) => {
  // The texts are read during rendering, and `memo` skips a render when the props are unchanged.
  // This hook makes the heading follow a change of language all the same.
  useLanguage()
  const { color, isManager, isPrivate, logoUrl, name, state } = league
  // `||` also replaces an empty colour, which `getLuminance` couldn't read.
  const ground = color || COLORS.MIDNIGHT_BLUE
  const isDark = getLuminance(ground) < 0.5
  // Shared by both buttons, so that they stay legible on the same background and match each other.
  const look = isDark ? { reverse: true, secondary: true } : { tertiary: true }
  // Public leagues get no history button, even with the feature enabled. The rules button then
  // stands alone in the middle.
  const hasHistory = isPrivate && FeatureService.shared.isKeyEnabled(FEATURE_HALL_OF_FAME)
  return (
    <View style={styles.heading}>
      <View style={[styles.ground, { backgroundColor: ground }]} />
      {logoUrl ? (
        <Image source={logoUrl} style={styles.logo} />
      ) : (
        <View style={styles.sponsor}>
          <Bling adUnitId="/league/standings" customTargeting={{ title: 'standings' }} spon />
        </View>
      )}
      <View style={[styles.letters, !isDark && styles.plate]}>
        <Text accessibilityRole="header" style={styles.name}>
          {name}
        </Text>
        <LeagueState {...state} />
      </View>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <Button
            {...look}
            accessibilityLabel={isManager ? 'Manage League' : 'League Rules'}
            onPress={() => openRules(league)}
          >
            {i18nService
              .t(`leagueStandingsScreen.${isManager ? 'manageLeague' : 'leagueRules'}`)
              .toUpperCase()}
          </Button>
        </View>
        {hasHistory ? (
          <View style={styles.button}>
            <Button
              {...look}
              accessibilityLabel="Hall of Fame"
              onPress={() => debouncedNavigate(SCREENS.HALL_OF_FAME.KEY)}
            >
              {i18nService.t('leagueStandingsScreen.hallOfFame').toUpperCase()}
            </Button>
          </View>
        ) : null}
      </View>
    </View>
  )
})

/** Height of the background above the heading, which shows while the page is pulled down. */
const PULL = 1000

/**
 * `ground` is the first child and positioned absolutely, so the rest of the heading is drawn over
 * it without being moved by it. The buttons share the row evenly, up to 170 wide each.
 */
const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: 8, paddingHorizontal: 8, paddingVertical: 16 },
  // The card below overlaps the background a little.
  ground: {
    bottom: -8,
    left: 0,
    position: 'absolute',
    right: 0,
    top: -PULL,
  },
  logo: { height: 70, width: 70 },
  sponsor: { height: 46, justifyContent: 'center' },
  letters: { alignItems: 'center', gap: 8, maxWidth: '100%' },
  // A dark plate, because white text can't be read on a light background.
  plate: { backgroundColor: rgba(COLORS.BLACK, 0.5), borderRadius: 8, padding: 8 },
  name: {
    color: COLORS.WHITE,
    fontFamily: FONTS.BUNGEE_REGULAR,
    fontSize: 28,
    lineHeight: 36,
    maxWidth: '100%',
    textAlign: 'center',
    textShadowColor: rgba(COLORS.BLACK, 0.16),
    textShadowOffset: { height: 2, width: 0 },
    textShadowRadius: 2,
  },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'center',
    marginTop: 8,
  },
  button: { flexGrow: 1, flexShrink: 1, maxWidth: 170 },
})
