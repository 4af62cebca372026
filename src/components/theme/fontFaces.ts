/*
 * Maps font families to their font files, and splits that table into two groups for loading. The
 * key type of `FONT_FACES` joins the two imported family types with the icon font, so a family
 * that is added to them needs an entry here, too. `pickFaces` then copies entries from the table
 * twice, with opposite conditions on `FIRST_FAMILIES`, so each family lands in exactly one of the
 * two groups. All this runs once, when the module loads, so the table, the list and the function
 * have to stay above the groups.
 */
import { FONTS, type FontFamily } from './fonts'
import { THEME_FONTS, type ThemeFontFamily } from './tokens/themeFonts'

/**
 * The icon font's family name. It is used three times below: as a key of the table, in the table's
 * key type and in the list of first families. Without an annotation, its type is the exact text,
 * which `typeof ICON_FONT` needs. As a plain `string`, it would widen the whole key type to
 * `string`, and a family without a file would no longer be noticed. Families are told apart by
 * their key, not by their file: `FARROWSANSCOND_BOLD`, `QUENTADISPLAYC_BOLD` and
 * `QUENTASTATS_BOLD` all use the same file of Barlow Condensed.
 */
export const ICON_FONT = 'qor-icons'

/** Font family → font file. Free fonts stand in for the league's own. */
export const FONT_FACES: Readonly<Record<FontFamily | ThemeFontFamily | typeof ICON_FONT, number>> =
  {
    [ICON_FONT]: require('../../../assets/fonts/QORIcons.ttf'),
    [FONTS.FARROWSANS_LIGHT]: require('@expo-google-fonts/libre-franklin/300Light/LibreFranklin_300Light.ttf'),
    [FONTS.FARROWSANS_MEDIUM]: require('@expo-google-fonts/libre-franklin/500Medium/LibreFranklin_500Medium.ttf'),
    [FONTS.FARROWSANS_BOLD]: require('@expo-google-fonts/libre-franklin/700Bold/LibreFranklin_700Bold.ttf'),
    [FONTS.FARROWSANSCOND_BOLD]: require('@expo-google-fonts/barlow-condensed/700Bold/BarlowCondensed_700Bold.ttf'),
    [FONTS.NOTOSERIF]: require('@expo-google-fonts/noto-serif/400Regular/NotoSerif_400Regular.ttf'),
    [FONTS.QUENTADISPLAYA_REGULAR]: require('@expo-google-fonts/barlow-condensed/400Regular/BarlowCondensed_400Regular.ttf'),
    [FONTS.QUENTADISPLAYC_BOLD_ITALIC]: require('@expo-google-fonts/barlow-condensed/700Bold_Italic/BarlowCondensed_700Bold_Italic.ttf'),
    [FONTS.QUENTADISPLAYC_BLACK_ITALIC]: require('@expo-google-fonts/barlow-condensed/900Black_Italic/BarlowCondensed_900Black_Italic.ttf'),
    [FONTS.QUENTADISPLAYC_SEMI_BOLD_ITALIC]: require('@expo-google-fonts/barlow-condensed/600SemiBold_Italic/BarlowCondensed_600SemiBold_Italic.ttf'),
    [FONTS.QUENTA_BLACK]: require('@expo-google-fonts/barlow/900Black/Barlow_900Black.ttf'),
    [FONTS.QUENTA_BLACK_ITALIC]: require('@expo-google-fonts/barlow/900Black_Italic/Barlow_900Black_Italic.ttf'),
    [FONTS.QUENTA_BOLD]: require('@expo-google-fonts/barlow/700Bold/Barlow_700Bold.ttf'),
    [FONTS.QUENTA_BOLD_ITALIC]: require('@expo-google-fonts/barlow/700Bold_Italic/Barlow_700Bold_Italic.ttf'),
    [FONTS.QUENTA_HEAVY]: require('@expo-google-fonts/barlow/800ExtraBold/Barlow_800ExtraBold.ttf'),
    [FONTS.QUENTA_HEAVY_ITALIC]: require('@expo-google-fonts/barlow/800ExtraBold_Italic/Barlow_800ExtraBold_Italic.ttf'),
    [FONTS.QUENTA_LIGHT]: require('@expo-google-fonts/barlow/300Light/Barlow_300Light.ttf'),
    [FONTS.QUENTA_LIGHT_ITALIC]: require('@expo-google-fonts/barlow/300Light_Italic/Barlow_300Light_Italic.ttf'),
    [FONTS.QUENTA_MEDIUM]: require('@expo-google-fonts/barlow/500Medium/Barlow_500Medium.ttf'),
    [FONTS.QUENTA_MEDIUM_ITALIC]: require('@expo-google-fonts/barlow/500Medium_Italic/Barlow_500Medium_Italic.ttf'),
    [FONTS.QUENTA_REGULAR]: require('@expo-google-fonts/barlow/400Regular/Barlow_400Regular.ttf'),
    [FONTS.QUENTA_REGULAR_ITALIC]: require('@expo-google-fonts/barlow/400Regular_Italic/Barlow_400Regular_Italic.ttf'),
    [FONTS.QUENTA_SEMI_BOLD]: require('@expo-google-fonts/barlow/600SemiBold/Barlow_600SemiBold.ttf'),
    [FONTS.QUENTA_SEMI_BOLD_ITALIC]: require('@expo-google-fonts/barlow/600SemiBold_Italic/Barlow_600SemiBold_Italic.ttf'),
    [FONTS.QUENTA_THIN]: require('@expo-google-fonts/barlow/100Thin/Barlow_100Thin.ttf'),
    [FONTS.QUENTA_THIN_ITALIC]: require('@expo-google-fonts/barlow/100Thin_Italic/Barlow_100Thin_Italic.ttf'),
    [THEME_FONTS.QUENTADISPLAYC_BOLD]: require('@expo-google-fonts/barlow-condensed/700Bold/BarlowCondensed_700Bold.ttf'),
    [THEME_FONTS.QUENTASTATS_LIGHT]: require('@expo-google-fonts/barlow-condensed/300Light/BarlowCondensed_300Light.ttf'),
    [THEME_FONTS.QUENTASTATS_LIGHTITALIC]: require('@expo-google-fonts/barlow-condensed/300Light_Italic/BarlowCondensed_300Light_Italic.ttf'),
    [THEME_FONTS.QUENTASTATS_REGULAR]: require('@expo-google-fonts/barlow-condensed/400Regular/BarlowCondensed_400Regular.ttf'),
    [THEME_FONTS.QUENTASTATS_ITALIC]: require('@expo-google-fonts/barlow-condensed/400Regular_Italic/BarlowCondensed_400Regular_Italic.ttf'),
    [THEME_FONTS.QUENTASTATS_MEDIUM]: require('@expo-google-fonts/barlow-condensed/500Medium/BarlowCondensed_500Medium.ttf'),
    [THEME_FONTS.QUENTASTATS_MEDIUMITALIC]: require('@expo-google-fonts/barlow-condensed/500Medium_Italic/BarlowCondensed_500Medium_Italic.ttf'),
    [THEME_FONTS.QUENTASTATS_BOLD]: require('@expo-google-fonts/barlow-condensed/700Bold/BarlowCondensed_700Bold.ttf'),
    [THEME_FONTS.QUENTASTATS_BOLDITALIC]: require('@expo-google-fonts/barlow-condensed/700Bold_Italic/BarlowCondensed_700Bold_Italic.ttf'),
    [FONTS.BUNGEE_REGULAR]: require('@expo-google-fonts/bungee/400Regular/Bungee_400Regular.ttf'),
    [FONTS.EXO2_BLACK]: require('@expo-google-fonts/exo-2/900Black/Exo2_900Black.ttf'),
    [FONTS.EXO2_BLACK_ITALIC]: require('@expo-google-fonts/exo-2/900Black_Italic/Exo2_900Black_Italic.ttf'),
    [FONTS.EXO2_BOLD]: require('@expo-google-fonts/exo-2/700Bold/Exo2_700Bold.ttf'),
    [FONTS.EXO2_BOLD_ITALIC]: require('@expo-google-fonts/exo-2/700Bold_Italic/Exo2_700Bold_Italic.ttf'),
    [FONTS.EXO2_EXTRA_BOLD]: require('@expo-google-fonts/exo-2/800ExtraBold/Exo2_800ExtraBold.ttf'),
    [FONTS.EXO2_EXTRA_BOLD_ITALIC]: require('@expo-google-fonts/exo-2/800ExtraBold_Italic/Exo2_800ExtraBold_Italic.ttf'),
    [FONTS.EXO2_EXTRA_LIGHT]: require('@expo-google-fonts/exo-2/200ExtraLight/Exo2_200ExtraLight.ttf'),
    [FONTS.EXO2_EXTRA_LIGHT_ITALIC]: require('@expo-google-fonts/exo-2/200ExtraLight_Italic/Exo2_200ExtraLight_Italic.ttf'),
    [FONTS.EXO2_ITALIC]: require('@expo-google-fonts/exo-2/400Regular_Italic/Exo2_400Regular_Italic.ttf'),
    [FONTS.EXO2_LIGHT]: require('@expo-google-fonts/exo-2/300Light/Exo2_300Light.ttf'),
    [FONTS.EXO2_LIGHT_ITALIC]: require('@expo-google-fonts/exo-2/300Light_Italic/Exo2_300Light_Italic.ttf'),
    [FONTS.EXO2_MEDIUM]: require('@expo-google-fonts/exo-2/500Medium/Exo2_500Medium.ttf'),
    [FONTS.EXO2_MEDIUM_ITALIC]: require('@expo-google-fonts/exo-2/500Medium_Italic/Exo2_500Medium_Italic.ttf'),
    [FONTS.EXO2_REGULAR]: require('@expo-google-fonts/exo-2/400Regular/Exo2_400Regular.ttf'),
    [FONTS.EXO2_SEMI_BOLD]: require('@expo-google-fonts/exo-2/600SemiBold/Exo2_600SemiBold.ttf'),
    [FONTS.EXO2_SEMI_BOLD_ITALIC]: require('@expo-google-fonts/exo-2/600SemiBold_Italic/Exo2_600SemiBold_Italic.ttf'),
    [FONTS.EXO2_THIN]: require('@expo-google-fonts/exo-2/100Thin/Exo2_100Thin.ttf'),
    [FONTS.EXO2_THIN_ITALIC]: require('@expo-google-fonts/exo-2/100Thin_Italic/Exo2_100Thin_Italic.ttf'),
    [FONTS.TITILLIUM_WEB_BLACK]: require('@expo-google-fonts/titillium-web/900Black/TitilliumWeb_900Black.ttf'),
    [FONTS.TITILLIUM_WEB_BOLD]: require('@expo-google-fonts/titillium-web/700Bold/TitilliumWeb_700Bold.ttf'),
    [FONTS.TITILLIUM_WEB_BOLD_ITALIC]: require('@expo-google-fonts/titillium-web/700Bold_Italic/TitilliumWeb_700Bold_Italic.ttf'),
    [FONTS.TITILLIUM_WEB_EXTRA_LIGHT]: require('@expo-google-fonts/titillium-web/200ExtraLight/TitilliumWeb_200ExtraLight.ttf'),
    [FONTS.TITILLIUM_WEB_EXTRA_LIGHT_ITALIC]: require('@expo-google-fonts/titillium-web/200ExtraLight_Italic/TitilliumWeb_200ExtraLight_Italic.ttf'),
    [FONTS.TITILLIUM_WEB_ITALIC]: require('@expo-google-fonts/titillium-web/400Regular_Italic/TitilliumWeb_400Regular_Italic.ttf'),
    [FONTS.TITILLIUM_WEB_LIGHT]: require('@expo-google-fonts/titillium-web/300Light/TitilliumWeb_300Light.ttf'),
    [FONTS.TITILLIUM_WEB_LIGHT_ITALIC]: require('@expo-google-fonts/titillium-web/300Light_Italic/TitilliumWeb_300Light_Italic.ttf'),
    [FONTS.TITILLIUM_WEB_REGULAR]: require('@expo-google-fonts/titillium-web/400Regular/TitilliumWeb_400Regular.ttf'),
    [FONTS.TITILLIUM_WEB_SEMI_BOLD]: require('@expo-google-fonts/titillium-web/600SemiBold/TitilliumWeb_600SemiBold.ttf'),
    [FONTS.TITILLIUM_WEB_SEMI_BOLD_ITALIC]: require('@expo-google-fonts/titillium-web/600SemiBold_Italic/TitilliumWeb_600SemiBold_Italic.ttf'),
  }

/**
 * The families that go into `FIRST_FACES`. The kit's `Text` has Titillium Web regular as its base
 * and semi-bold for links, and both are here. Its headings and body texts use `QUENTA` families,
 * which go into `OTHER_FACES`. A family that is added here moves from one group to the other
 * without a second list to change, but it also adds to what is loaded before the first view. A
 * name that is no key of `FONT_FACES` has no effect, since only the table's entries are filtered.
 * The wide element type lets `includes` take the plain strings from `Object.entries`.
 */
const FIRST_FAMILIES: readonly string[] = [
  ICON_FONT,
  FONTS.TITILLIUM_WEB_REGULAR,
  FONTS.TITILLIUM_WEB_SEMI_BOLD,
  FONTS.TITILLIUM_WEB_BOLD,
  FONTS.QUENTADISPLAYC_BLACK_ITALIC,
]

/**
 * Keeps the entries whose family name passes the condition, and builds a new object from them, so
 * `FONT_FACES` itself stays as it is. The values are copied unchanged. They are the numbers by
 * which React Native refers to required files. For example, `TITILLIUM_WEB_BOLD` is in
 * `FIRST_FAMILIES`, so the first call below keeps it, and the second call, with the negated
 * condition, drops it. For `TITILLIUM_WEB_LIGHT`, it is the other way round. The exact key names
 * are lost in the result's type, because `Object.entries` gives plain strings.
 */
const pickFaces = (isPicked: (family: string) => boolean): Record<string, number> =>
  Object.fromEntries(Object.entries(FONT_FACES).filter(([family]) => isPicked(family)))

/** The fonts of the first view. Load them before it shows. */
export const FIRST_FACES = pickFaces((family) => FIRST_FAMILIES.includes(family))

/** All other fonts. They are 7 MB, so browsers load each one only when a text needs it. */
export const OTHER_FACES = pickFaces((family) => !FIRST_FAMILIES.includes(family))
