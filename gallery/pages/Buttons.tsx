/*
 * Lays out the app's button in its many looks, on light and dark backgrounds, with a counter of
 * presses on top. The looks are plain tables of props, split by what fills the button: a label, an
 * icon of its own or an icon from the caller. `Labelled` and `Holder` draw one look in several
 * states, and `nameOf` turns its flags into the caption and the React key.
 */
import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { Page, Specimen } from '../Page'

/**
 * Leaves out `children`, because the component that draws a look decides what goes inside.
 */
type Look = Omit<ComponentProps<typeof Button>, 'children'>

/**
 * Every entry of a table needs its own combination of flags, as the caption made from them is also
 * the key in its list.
 */
const LABELLED: readonly Look[] = [
  { primary: true },
  { secondary: true },
  { tertiary: true },
  { text: true },
  { urgent: true },
  { promo: true },
  { convert: true },
  { cta: true },
  { green: true },
  { orange: true },
  { orange: true, small: true },
  { semigray: true },
  { semigray: true, small: true },
  { filter: true },
  { filter: true, reverse: true },
  { input: true },
  { tab: true },
  { tab: true, reverse: true },
  { watchLive: true },
  { watchLiveBrivio: true },
]

/**
 * These are drawn on a dark specimen. The `dark` flag inside a look is something else: it goes to
 * the button.
 */
const LABELLED_DARK: readonly Look[] = [
  { secondary: true, reverse: true },
  { text: true, dark: true },
  { text: true, reverse: true },
  { nav: true, text: true },
]

/** Buttons with an icon of their own, and their accessibility labels. */
const GLYPHS: readonly (readonly [does: string, look: Look])[] = [
  ['Add player', { add: true }],
  ['Add player', { add: true, small: true }],
  ['Drop player', { drop: true }],
  ['Claim player', { waiver: true }],
  ['Claim player', { waiver: true, small: true }],
  ['Offer a trade', { trade: true }],
  ['Swap players', { swap: true }],
  ['Compare players', { compare: true }],
  ['Cancel', { cancel: true }],
  ['Close', { close: true }],
  ['Close', { close: true, small: true }],
  ['Move player', { sort: true }],
  ['Watch player', { watch: true }],
  ['Stop watching player', { watch: true, on: true }],
  ['Show as a grid', { toggle: true, name: ICON_TYPES.GRID_VIEW }],
  ['Show as a grid', { toggle: true, name: ICON_TYPES.GRID_VIEW, on: true }],
]

/** Buttons that show the caller's icon. */
const HOLDERS: readonly Look[] = [
  { icon: true },
  { icon: true, round: true },
  { nav: true },
  { velora: true },
]

/**
 * Kept apart from the table above because they get a dark specimen and a white icon.
 */
const HOLDERS_DARK: readonly Look[] = [
  { nav: true, dark: true },
  { overflow: true },
  { sort: true, reverse: true },
]

/**
 * Joins the names of the props, whatever their values, and leaves out `name`, which holds an icon.
 * The last of the grid buttons gives "toggle on".
 */
const nameOf = (look: Look) =>
  Object.keys(look)
    .filter((flag) => flag !== 'name')
    .join(' ')

interface Props {
  /**
   * Concerns the background of the specimen, and in `Holder` also the colour of the icon. It isn't
   * passed on to the button.
   */
  readonly dark?: boolean
  readonly look: Look
  readonly onPress: () => void
}

/**
 * Draws the look enabled, disabled and loading. All three get the same handler, so the counter
 * would reveal a press that gets through in the wrong state.
 */
const Labelled = ({ dark = false, look, onPress }: Props) => (
  <Specimen dark={dark} name={nameOf(look)}>
    <View style={styles.states}>
      <Button {...look} onPress={onPress}>
        Set lineup
      </Button>
      <Button {...look} disabled onPress={onPress}>
        Set lineup
      </Button>
      <Button {...look} loading onPress={onPress}>
        Set lineup
      </Button>
    </View>
  </Specimen>
)

/**
 * The icon comes from outside the button, so its colour is chosen here: white on dark, midnight on
 * light and silver if disabled. With no text inside, the button needs an accessibility label.
 */
const Holder = ({ dark = false, look, onPress }: Props) => {
  const glyph = (color: string) => <Icon color={color} name={ICON_TYPES.SETTINGS_FILL} size={24} />
  return (
    <Specimen dark={dark} name={nameOf(look)}>
      <View style={styles.row}>
        <Button {...look} accessibilityLabel="Settings" onPress={onPress}>
          {glyph(dark ? COLORS.WHITE : COLORS.MIDNIGHT)}
        </Button>
        <Button {...look} accessibilityLabel="Settings" disabled>
          {glyph(COLORS.SILVER)}
        </Button>
      </View>
    </Specimen>
  )
}

export const Buttons = () => {
  const [presses, setPresses] = useState(0)
  // The update builds on the latest known value, so several presses before the next render are all
  // counted.
  const count = () => setPresses((known) => known + 1)
  return (
    <Page>
      <Specimen name="Presses" wide>
        <Text testID="presses">{presses}</Text>
      </Specimen>
      {LABELLED.map((look) => (
        <Labelled key={nameOf(look)} look={look} onPress={count} />
      ))}
      {LABELLED_DARK.map((look) => (
        <Labelled dark key={nameOf(look)} look={look} onPress={count} />
      ))}
      {GLYPHS.map(([does, look]) => (
        <Specimen key={nameOf(look)} name={nameOf(look)}>
          <View style={styles.row}>
            <Button {...look} accessibilityLabel={does} onPress={count} />
            <Button {...look} accessibilityLabel={does} disabled />
          </View>
        </Specimen>
      ))}
      {HOLDERS.map((look) => (
        <Holder key={nameOf(look)} look={look} onPress={count} />
      ))}
      {HOLDERS_DARK.map((look) => (
        <Holder dark key={nameOf(look)} look={look} onPress={count} />
      ))}
    </Page>
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  states: { gap: 12 },
})
