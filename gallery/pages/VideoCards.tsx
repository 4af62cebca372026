/*
 * Shows the video cards in both themes, and posters and a card that follow the device. Tables of
 * props feed one component that draws them all under a given theme, so light and dark show the
 * same cards in the same order. Presses on cards are counted per theme and presses on the poster
 * separately, and the counts are rendered as text.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { COLORS_DARK } from '@/components/theme/tokens/darkColors'
import { DARK_THEME, LIGHT_THEME } from '@/components/theme/tokens/themes'
import { FALLBACK_TEAMS_2018 } from '@/forOtherApps/realLeague/fallbackClubs'
import { themedTeamColor } from '@/forOtherApps/theme/clubColors'
import { useThemeProvider } from '@/forOtherApps/theme/themes'
import { useResponsiveStyles } from '@/forOtherApps/theme/useResponsiveStyles'
import { getFormFactor, getFormFactorForPremiumVideo } from '@/forOtherApps/video/formFactor'
import { Poster } from '@/forOtherApps/video/Poster'
import { serverOrigin } from '@/platform/network/server'
import { Card, type CardProps } from '@/video/cards/Card'
import { CARD_WIDTHS, type CardSize } from '@/video/cards/cardLayouts'
import { type ThemeName, VideoTheme } from '@/video/theme/themes'
import { Page, Specimen } from '../Page'

/**
 * Built once when the module loads, so the server's origin has to be known by then.
 */
const STADIUM = `${serverOrigin()}/content/static/img/vuzazad/app/2.0/backgrounds/stadium.png`

/**
 * The common content of nearly all cards. Keeping it the same leaves layout and state as the only
 * differences between specimens.
 */
const FILM = {
  headlineTitle: 'A kick from 52 yards decides the night game in the last second',
  imageSrc: STADIUM,
  seriesTitle: 'Highlights',
} as const

const COPY = 'Nobody had kicked from so far in Marrowby before, and nobody will forget who did.'

/**
 * The playlist row takes its length as ready text, while the others take seconds: 95 seconds are
 * the same 1 minute 35 as "01:35".
 */
const LAYOUTS: Readonly<Record<string, CardProps>> = {
  Column: { ...FILM, copy: COPY, runTimeSecs: 95, video: true },
  Row: { ...FILM, flexDirection: 'row', runTimeSecs: 95, video: true },
  'Row of a playlist': {
    ...FILM,
    duration: '01:35',
    flexDirection: 'row-reverse',
    height: 80,
    playlist: true,
  },
  Banner: { ...FILM, banner: true, copy: COPY, video: true },
  'Live promo': { ...FILM, flexDirection: 'row', livePromo: true, video: true, videoLive: true },
}

/**
 * These vary what a card shows or how it is marked. The last two leave out FILM's spread, because
 * a card with only a picture or only text must not receive the other parts.
 */
const STATES: Readonly<Record<string, CardProps>> = {
  Playing: { ...FILM, video: true, videoPlaying: true },
  Inverted: { ...FILM, copy: COPY, inverted: true, video: true },
  Selected: { ...FILM, flexDirection: 'row', selected: true, video: true, videoPlaying: true },
  'A badge on the picture': {
    ...FILM,
    overlayImageSrc: `${serverOrigin()}/pictures/teams/7-3.png`,
  },
  'Only a picture': { imageAlt: 'The stadium', imageSrc: STADIUM, raised: false },
  'Only text': { copy: COPY, headlineTitle: FILM.headlineTitle },
}

/**
 * Object.keys returns plain strings, and this guard narrows them to the card's size type. The in
 * operator would also accept inherited names such as "toString", so use it on own keys, as below.
 */
const isCardSize = (name: string): name is CardSize => name in CARD_WIDTHS
/**
 * The filter drops nothing, since the names come from the same object that the guard checks. It is
 * there for the type.
 */
const SIZES = Object.keys(CARD_WIDTHS).filter(isCardSize)

/**
 * Draws one dot per club in the colour that is computed for the theme from the club's two colours.
 * Width 24 and radius 12 make it a circle.
 */
const Clubs = ({ theme }: { readonly theme: ThemeName }) => (
  <View style={styles.clubs}>
    {FALLBACK_TEAMS_2018.map(({ abbreviation, primaryColor, secondaryColor }) => (
      <View
        key={abbreviation}
        style={[
          styles.club,
          {
            backgroundColor: themedTeamColor({
              primaryColor,
              secondaryColor,
              team: abbreviation,
              theme,
            }),
          },
        ]}
      />
    ))}
  </View>
)

/**
 * Draws every card, the row of widths and the clubs under one theme. The theme reaches the cards
 * through the provider and the clubs as a prop, while the specimen gets only a dark flag for its
 * backdrop.
 */
const InTheme = ({ theme }: { readonly theme: ThemeName }) => {
  // Each theme has its own count, shown under a test ID that ends in the theme's name.
  const [presses, setPresses] = useState(0)
  // Shared by the cards of both tables. The cards that show widths get no handler, so they do not
  // add to the count.
  const press = () => setPresses(presses + 1)
  const dark = theme === DARK_THEME
  // The two tables are merged into one object, so a name used in both would keep only the card
  // from STATES. The theme is part of each heading because both themes stand on one page. The
  // length of 3725 seconds is 1 hour, 2 minutes and 5 seconds, which shows a card with a running
  // time above an hour.
  return (
    <VideoTheme value={{ theme }}>
      {Object.entries({ ...LAYOUTS, ...STATES }).map(([name, card]) => (
        <Specimen dark={dark} key={name} name={`${name}, ${theme}`}>
          <Card {...card} onPress={press} />
        </Specimen>
      ))}
      <Specimen dark={dark} name={`Widths, ${theme}`}>
        <View style={styles.widths}>
          {SIZES.map((size) => (
            <Card {...FILM} key={size} runTimeSecs={3725} size={size} video />
          ))}
        </View>
      </Specimen>
      <Specimen dark={dark} name={`Clubs, ${theme}`}>
        <Clubs theme={theme} />
      </Specimen>
      <Text testID={`presses-${theme}`}>{presses}</Text>
    </VideoTheme>
  )
}

/** Widths for small, medium and large windows. */
const SHARE = { card: { width: '50%' } } as const
/**
 * Overrides for the base width of 50%: the card's share grows to 75% and then 100% as the window
 * gets larger.
 */
const WIDER = {
  desktopStyles: { card: { width: '100%' } },
  tabletStyles: { card: { width: '75%' } },
} as const

/**
 * Evaluated once at load from fixed answers, unlike the plain form factor beside it, which is
 * asked for on each render.
 */
const OF_NETWORK = getFormFactorForPremiumVideo({ hasCellular: false, qorNetwork: true })

export const VideoCards = () => {
  // Appears in the poster's own title, so a press visibly changes "Played 0 times" to "Played 1
  // times".
  const [plays, setPlays] = useState(0)
  // No theme is passed in, so the result does not come from this page. It sets both the card's
  // theme and the specimen's backdrop, which therefore agree.
  const theme = useThemeProvider(undefined)
  // Combines the base style with the overrides for the current window, so the card's box changes
  // its width without any code here that measures.
  const share = useResponsiveStyles(SHARE, WIDER)
  return (
    <Page>
      <Specimen name="A poster">
        <Poster imageSrc={STADIUM} title={FILM.headlineTitle} />
      </Specimen>
      <Specimen name="A poster that plays">
        <Poster onPress={() => setPlays(plays + 1)} title={`Played ${plays} times`} />
      </Specimen>
      <Specimen dark={theme === DARK_THEME} name="The device’s theme, the window’s width">
        <VideoTheme value={{ theme }}>
          <View style={share.card}>
            <Card {...FILM} video />
          </View>
        </VideoTheme>
        <Text>{`${getFormFactor()}, for the league’s network ${OF_NETWORK}`}</Text>
      </Specimen>
      <InTheme theme={LIGHT_THEME} />
      <InTheme theme={DARK_THEME} />
    </Page>
  )
}

/**
 * The widths are aligned to the start, because stretching would pull all sizes to the same width
 * and hide their differences.
 */
const styles = StyleSheet.create({
  club: {
    borderColor: COLORS_DARK.EMPEROR,
    borderRadius: 12,
    borderWidth: 1,
    height: 24,
    width: 24,
  },
  clubs: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  widths: { alignItems: 'flex-start', backgroundColor: COLORS.TRANSPARENT, gap: 16 },
})
