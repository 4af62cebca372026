/*
 * Shows the list of caption settings or, once one is selected, its options. The owner holds both
 * the chosen styles and the selected setting, and learns of changes through the two callbacks. A
 * press on a setting opens its options; a press on an option reports the new styles and then
 * returns to the list. Labels, options and defaults come from the vocabulary of the engine in use.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { vocabularyOf } from './captionLook'
import type { CaptionStyles } from './captionStyles'

interface Props {
  /** Missing until the user has changed a style. */
  readonly closedCaptionStyles?: CaptionStyles | undefined
  readonly enableTheoPlayer?: boolean | undefined
  /**
   * Receives the complete set of styles, not just the changed one.
   */
  readonly onClosedCaptionStylesChange: (styles: CaptionStyles) => void
  /** Opens a setting's options; without a key, returns to the list of settings. */
  readonly onOptionSelectionChange: (key?: string) => void
  /** Key of the setting whose options are shown. */
  readonly optionSelection?: string | undefined
}

interface RowProps {
  readonly isSelected?: boolean
  readonly name: string
  readonly onPress: () => void
  readonly testID?: string
  readonly value?: string | undefined
}

/**
 * Serves both lists: an option uses `isSelected` and gets an "X" in front, a setting uses `value`
 * to show the name of its current choice.
 */
const Row = ({ isSelected, name, onPress, testID, value }: RowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.8}
    aria-pressed={isSelected}
    onPress={onPress}
    style={styles.row}
    testID={testID}
  >
    <Text style={styles.text}>{isSelected ? `X ${name}` : name}</Text>
    {value ? <Text style={styles.text}>{value}</Text> : null}
  </TouchableOpacity>
)

/** A panel over the picture with all caption settings, or with the options of one. */
export const ClosedCaptionStyles = (props: Props) => {
  const { enableTheoPlayer, onOptionSelectionChange, optionSelection = '' } = props
  // The styles passed in have to use this engine's keys and values, which is what
  // `translateStyles` provides. With those of the other engine, no option would be marked as
  // selected.
  const { defaults, table } = vocabularyOf(enableTheoPlayer)
  const { closedCaptionStyles = defaults } = props
  // A key that this engine's table lacks gives `undefined`, and the panel falls back to the list
  // of settings.
  const selected = table[optionSelection]
  // The `key` creates a new `ScrollView` for each list. Otherwise, the options would open at the
  // scroll position of the settings.
  return (
    <View style={styles.panel} testID="controls-closed-captions-styles">
      <Text style={[styles.text, styles.header]}>{selected?.label ?? 'Closed Captions'}</Text>
      <ScrollView key={optionSelection}>
        {selected
          ? selected.options.map(({ name, value }) => (
              <Row
                isSelected={closedCaptionStyles[optionSelection] === value}
                key={name}
                name={name}
                onPress={() => {
                  // The other settings are copied along. On the user's first change, this also
                  // turns the defaults into chosen styles.
                  props.onClosedCaptionStylesChange({
                    ...closedCaptionStyles,
                    [optionSelection]: value,
                  })
                  onOptionSelectionChange()
                }}
                testID={`button-${name.toLowerCase()}`}
              />
            ))
          : Object.entries(table).map(([key, { label, options }]) => (
              <Row
                key={key}
                name={label}
                onPress={() => onOptionSelectionChange(key)}
                value={options.find(({ value }) => value === closedCaptionStyles[key])?.name}
              />
            ))}
      </ScrollView>
    </View>
  )
}

/**
 * The panel starts 30% above the bottom and takes up to 65% of the height, so at least 5% stays
 * free at the top. Longer lists scroll.
 */
const styles = StyleSheet.create({
  header: {
    borderBottomColor: THEME_COLORS.GREY_BACKGROUND,
    borderBottomWidth: StyleSheet.hairlineWidth,
    paddingBottom: 4,
  },
  panel: {
    backgroundColor: THEME_COLORS.BLACK_BACKGROUND,
    bottom: '30%',
    maxHeight: '65%',
    padding: 12,
    position: 'absolute',
    right: '5%',
    width: '45%',
  },
  row: { flexDirection: 'row', gap: 8, justifyContent: 'space-between', paddingVertical: 4 },
  text: {
    color: THEME_COLORS.GREY_BACKGROUND_HEADER,
    fontFamily: THEME_FONTS.QUENTASANS_MEDIUM,
    fontSize: 18,
  },
})
