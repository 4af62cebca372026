import { StyleSheet, View } from 'react-native'
import { Icon, LegendItem, Subtitle, Text, Title } from '@/components/legend/Legend'
import { isTablet } from '@/platform/system/device'
import type { Legend } from './legends'

/** Explanations at the bottom of `LeagueStandingsScreen`. */
export const StandingsLegends = ({ legends }: { readonly legends: readonly Legend[] }) => (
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

const styles = StyleSheet.create({
  legends: { width: '100%' },
  sideBySide: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
})
