/*
 * Draws one bordered row per league rule, with an icon, the rule's title and the choice in force.
 * Rows keep the order of the `rules` array, and an empty array leaves just the padded container.
 */
import { StyleSheet, View } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Icon, LegendItem, Subtitle, Text, Title } from '@/components/legend/Legend'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { i18nService } from '@/i18n/i18nService'
import type { WaiversView } from './waiversView'

/** Rule → text key. Null uses the title that the server sends. */
const TITLES = {
  maxPlayerAddsSeason: null,
  maxPlayerAddsWeek: null,
  numWaiverDays: 'leagueSettings.numWaiverDays',
  waiverType: 'leagueSettings.waiverType',
} as const

/** The league's rules for adding players. */
export const WaiverRules = ({ rules }: Pick<WaiversView, 'rules'>) => (
  <View style={styles.rules}>
    {rules.map(({ choice, name, title }) => {
      // An empty translation falls back to the server's title too, because the title below is
      // chosen with `||`. A rule name added to the view needs an entry in TITLES, or this lookup
      // won't compile.
      const key = TITLES[name]
      return (
        <View key={name} style={styles.rule}>
          <LegendItem>
            <Icon name={ICON_TYPES.SETTINGS_FILL} />
            <Text>
              <Title>{(key && i18nService.t(key)) || title}</Title>
              <Subtitle>{choice}</Subtitle>
            </Text>
          </LegendItem>
        </View>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  rules: { paddingBottom: 24 },
  rule: { borderBottomColor: rgba(COLORS.BLACK, 0.04), borderBottomWidth: 1 },
})
