/*
 * Puts the heading, the explanation, the notification switch and the counts above the list of
 * suggestions. Everything it shows comes from the translations and from the view it's given; it
 * loads nothing itself.
 */
import { StyleSheet, View } from 'react-native'
import { narrowColumn } from '@/components/card/cardColumn'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { format } from '@/util/values'
import { FeatureDescription } from '../FeatureDescription'
import { NewTradesSwitch } from './NewTradesSwitch'
import type { TradeMachineView } from './tradeMachineView'

interface Props {
  /**
   * Isn't used here but handed to the switch, whose hooks for the alerts and the permission depend
   * on it.
   */
  readonly isShown: boolean
  readonly view: TradeMachineView
}

/** Explains and counts the suggestions below, with a switch for notifications. */
export const TradeMachineIntroduction = ({ isShown, view }: Props) => {
  // `id` tells the switch which team's alerts to change. The number of trades found is the length
  // of `trades`, so it follows that list, while `tradesEvaluated` is a figure of its own. Both
  // sentences share one text, and JSX drops the line break between them, so a space between them
  // has to come from the translations.
  const { id, trades, tradesEvaluated } = view
  return (
    <View style={styles.column}>
      <Text accessibilityRole="header" style={styles.heading}>
        {i18nService.t('velora.tradeMachineScreen.recommendations')}
      </Text>
      <Text style={styles.text}>
        {i18nService.t('velora.tradeMachineScreen.restOfSeasonPointDifference')}
      </Text>
      <NewTradesSwitch isShown={isShown} team={id} />
      <View style={styles.counts}>
        <Icon color={COLORS.BLACK} name={ICON_TYPES.STATS} size={24} />
        <Text style={styles.countsText}>
          {i18nService.t('velora.tradeMachineScreen.tradeEvaluatedCount', {
            count: String(format(tradesEvaluated)),
          })}
          {i18nService.t('velora.tradeMachineScreen.potentialTradeFoundCount', {
            count: String(format(trades.length)),
          })}
        </Text>
      </View>
      <FeatureDescription
        id="trade-machine"
        title={i18nService.t('velora.tradeMachineScreen.analyzeOrDismiss')}
      >
        {i18nService.t('velora.tradeMachineScreen.analyzeOrDismissDescription')}
      </FeatureDescription>
    </View>
  )
}

/**
 * `narrowColumn` is spread first, so the padding here wins over one it may set. `flexShrink` lets
 * the counts wrap beside the icon; without it, a long text would run past the edge, since React
 * Native doesn't shrink children by default.
 */
const styles = StyleSheet.create({
  column: { ...narrowColumn, paddingHorizontal: 24 },
  heading: { ...LETTERING.heading, color: COLORS.BLACK, marginTop: 20 },
  text: { ...LETTERING.lead, color: COLORS.BLACK, marginBottom: 23, marginTop: 7 },
  counts: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'center',
    marginBottom: 20,
  },
  countsText: { ...LETTERING.caption, color: COLORS.BLACK, flexShrink: 1 },
})
