/*
 * Draws the league's trade rules as a legend, with one row for each entry from `getTradeRules`,
 * whose title is also the React key and so must not occur twice.
 */
import { StyleSheet, View } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Icon, LegendItem, Subtitle, Text, Title } from '@/components/legend/Legend'
import { getTradeRules } from './tradeRuleRows'

/** The league's rules for trades. */
export const TradeRules = ({ rules }: { readonly rules: Parameters<typeof getTradeRules>[0] }) => (
  <View style={styles.rules}>
    {getTradeRules(rules).map(({ title, value }) => (
      <LegendItem key={title}>
        <Icon name={ICON_TYPES.SETTINGS_FILL} />
        <Text>
          <Title>{title}</Title>
          <Subtitle>{value}</Subtitle>
        </Text>
      </LegendItem>
    ))}
  </View>
)

const styles = StyleSheet.create({ rules: { paddingVertical: 24 } })
