import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { Filter } from './Filter'
import { FilterButtonValues, type StandingsTab, type StandingsTabName } from './standingsTabs'

/** Which buttons are offered. */
interface Props extends Readonly<Record<StandingsTabName, boolean>> {
  readonly selectedTab: StandingsTab
  /** Gives the handler of a tab's button. */
  readonly onPress: (tab: StandingsTab) => () => void
}

const TABS = ['final', 'standings', 'divisions', 'overall', 'playoffs'] as const

export const StandingsFilterButtons = ({ onPress, selectedTab, ...offered }: Props) => (
  <ScrollView
    contentContainerStyle={styles.content}
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.bar}
  >
    {TABS.filter((name) => offered[name]).map((name) => {
      const tab = FilterButtonValues[name]
      const selected = tab === selectedTab
      return (
        <Filter accessibilityLabel={tab} key={tab} onPress={onPress(tab)} selected={selected}>
          <Text adjustsFontSizeToFit numberOfLines={1} style={styles.label}>
            {i18nService.t(`leagueStandingsScreen.filterButtonValues.${name}`)}
          </Text>
        </Filter>
      )
    })}
  </ScrollView>
)

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  content: { justifyContent: 'center', minWidth: '100%', padding: 8 },
  label: { ...LETTERING.text, color: COLORS.TUNDORA, textAlign: 'center', width: 80 },
})
