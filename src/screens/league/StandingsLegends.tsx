/*
 * Picks the legends for the open tab and lists each with its icon, title and subtitle, wrapping
 * side by side on tablets and stacked on other devices.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, LegendItem, Subtitle, Text, Title } from '@/components/legend/Legend'
import { useLanguage } from '@/i18n/useLanguage'
import { isTablet } from '@/platform/system/device'
import { playoffLegends, standingsLegends } from './legends'
import type { StandingsView } from './standingsView'

interface Props {
  readonly isPlayoffTab: boolean
  readonly view: StandingsView
}

/** Explanations at the bottom of `LeagueStandingsScreen`. */
export const StandingsLegends = memo(({ isPlayoffTab, view }: Props) => {
  // `memo` skips a render while both props are unchanged, so a change of language has to reach
  // this component through the hook. Its return value isn't needed.
  useLanguage()
  // `iconLabel` is the key below, so the labels within one list must differ.
  const legends = isPlayoffTab ? playoffLegends(view) : standingsLegends(view)
  return (
    <View style={isTablet() ? styles.sideBySide : styles.legends}>
      {legends.map(({ icon, iconLabel, subtitle, title }) => (
        <View key={iconLabel}>
          <LegendItem>
            <Icon accessibilityLabel={iconLabel} name={icon} />
            <Text>
              <Title>{title}</Title>
              <Subtitle>{subtitle}</Subtitle>
            </Text>
          </LegendItem>
        </View>
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  legends: { width: '100%' },
  sideBySide: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
})
