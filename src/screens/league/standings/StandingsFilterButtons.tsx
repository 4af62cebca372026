/*
 * Draws a sideways scrolling bar with a button for each tab that the caller offers. The tab names
 * arrive as boolean props, are filtered in a fixed order and are mapped through
 * `FilterButtonValues` to the value that is compared with `selectedTab` and handed to `onPress`.
 * No state is kept here, so the caller has to pass the new `selectedTab` after a press.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { FilterButtonValues, type StandingsTab, type StandingsTabName } from './standingsTabs'

/** The tabs that are `true` get a button. */
interface Props extends Readonly<Record<StandingsTabName, boolean>> {
  readonly selectedTab: StandingsTab
  /**
   * Called for each button during the render, so it must only return the press handler and not
   * change the tab itself.
   */
  readonly onPress: (tab: StandingsTab) => () => void
}

/**
 * Sets the order of the buttons; the order of the props has no effect.
 */
const TABS = ['final', 'standings', 'divisions', 'overall', 'playoffs'] as const

/**
 * What is left after the two named props are taken out is the record of booleans, so a tab's name
 * indexes it directly.
 */
export const StandingsFilterButtons = ({ onPress, selectedTab, ...offered }: Props) => (
  <ScrollView
    contentContainerStyle={styles.content}
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.bar}
  >
    {TABS.filter((name) => offered[name]).map((name) => {
      const tab = FilterButtonValues[name]
      return (
        <View key={tab} style={styles.filter}>
          <Button
            accessibilityLabel={`${tab} filter`}
            filter
            onPress={onPress(tab)}
            reverse={tab === selectedTab}
          >
            <Text adjustsFontSizeToFit numberOfLines={1} style={styles.label}>
              {i18nService.t(`leagueStandingsScreen.filterButtonValues.${name}`)}
            </Text>
          </Button>
        </View>
      )
    })}
  </ScrollView>
)

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  content: { justifyContent: 'center', minWidth: '100%', padding: 8 },
  filter: { alignSelf: 'center', width: 104 },
  label: { ...LETTERING.text, color: COLORS.TUNDORA, textAlign: 'center', width: 80 },
})
