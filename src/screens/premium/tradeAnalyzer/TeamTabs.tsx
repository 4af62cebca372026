/*
 * Draws one tab for each team of the trade and reports a press to the parent. The tabs don't
 * remember the choice: the parent passes it back as `selected`, which sets both the look and the
 * state that screen readers announce.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { spacePress } from '@/platform/system/keyboard'
import type { TradeSide } from './rosterSections'

interface Props {
  readonly onSelect: (side: TradeSide) => void
  readonly selected: TradeSide
  readonly teams: Readonly<Record<TradeSide, { readonly name: string }>>
}

/**
 * Sets the order of the tabs, with the user's team first.
 */
const SIDES = ['ours', 'theirs'] as const

/** Tabs that choose the team whose roster is shown. */
export const TeamTabs = ({ onSelect, selected, teams }: Props) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {SIDES.map((side) => {
      const isSelected = side === selected
      // Shared by `onPress` and `spacePress`, so that both choose the same side.
      const select = () => onSelect(side)
      return (
        <Pressable
          accessibilityRole="tab"
          aria-selected={isSelected}
          key={side}
          onPress={select}
          {...spacePress(select)}
          style={[styles.tab, isSelected && styles.selectedTab]}
        >
          <Text numberOfLines={1} style={[styles.name, isSelected && styles.selectedName]}>
            {teams[side].name}
          </Text>
        </Pressable>
      )
    })}
  </View>
)

/**
 * Every tab has the border of 4, transparent unless selected. Selecting a tab changes just the
 * color; a border added on selection would shift the texts.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.WHITE, flexDirection: 'row' },
  tab: {
    borderBottomColor: COLORS.TRANSPARENT,
    borderBottomWidth: 4,
    flex: 1,
    paddingHorizontal: 8,
    paddingVertical: 12,
  },
  selectedTab: { borderBottomColor: COLORS.BRIGHT_TURQUOISE },
  name: { ...LETTERING.strongText, color: COLORS.SCORPION, textAlign: 'center' },
  selectedName: { color: COLORS.BLACK },
})
