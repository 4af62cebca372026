import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { vocabularyOf } from './captionLook'
import type { CaptionStyles } from './captionStyles'

interface Props {
  /** Missing until the viewer has chosen any. */
  readonly closedCaptionStyles?: CaptionStyles | undefined
  readonly enableTheoPlayer?: boolean | undefined
  readonly onClosedCaptionStylesChange: (styles: CaptionStyles) => void
  /** Opens the options of a setting, or without one goes back to all settings. */
  readonly onOptionSelectionChange: (key?: string) => void
  /** The key of the setting whose options are shown. */
  readonly optionSelection?: string | undefined
}

interface RowProps {
  readonly isSelected?: boolean
  readonly name: string
  readonly onPress: () => void
  readonly testID?: string
  readonly value?: string | undefined
}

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

/** Over the picture: all that can be chosen of the captions' look, or what one setting can be. */
export const ClosedCaptionStyles = (props: Props) => {
  const { enableTheoPlayer, onOptionSelectionChange, optionSelection = '' } = props
  const { defaults, table } = vocabularyOf(enableTheoPlayer)
  const { closedCaptionStyles = defaults } = props
  const selected = table[optionSelection]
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
