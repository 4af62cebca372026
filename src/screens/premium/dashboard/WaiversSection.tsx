/*
 * Lists the lineup slots with the suggestions for each, and a sentence if the load found nothing
 * for any metric. The props beyond the layout and the slots are passed on unchanged to each slot's
 * list.
 */
import { StyleSheet, type ViewProps } from 'react-native'
import { Text } from '@/components/text/Text'
import { i18nService } from '@/i18n/i18nService'
import type { DashboardView } from './dashboardView'
import { FeatureSection } from './FeatureSection'
import { SlotSuggestions } from './SlotSuggestions'
import type { OfSlot } from './suggestionCards'

interface Props extends Pick<ViewProps, 'onLayout'>, Omit<OfSlot, 'slot'> {
  readonly slots: DashboardView['slots']
  readonly onDismiss: (cardId: string) => void
}

/** Suggested players for each lineup slot. */
export const WaiversSection = ({ onLayout, slots, ...ofSlot }: Props) => {
  const lists = Object.values(ofSlot.suggestions)
  // The length is checked first because `every` is true for an empty list. `{}`, as before a load
  // or after a failed one, shows no sentence, while `{ 'Team Wins': [] }` does.
  const hasNone = lists.length > 0 && lists.every((found) => !found?.length)
  return (
    <FeatureSection
      learnMoreKey="BEST_AVAILABLE"
      onLayout={onLayout}
      text={i18nService.t('velora.bestAvailableSection.description')}
      title={i18nService.t('velora.bestAvailable')}
    >
      {hasNone ? (
        <Text body style={styles.nothing}>
          {i18nService.t('velora.bestAvailableSection.nothing')}
        </Text>
      ) : null}
      {slots.map((slot) => (
        <SlotSuggestions {...ofSlot} key={slot.rosterSlotId} slot={slot} />
      ))}
    </FeatureSection>
  )
}

const styles = StyleSheet.create({ nothing: { paddingHorizontal: 16 } })
