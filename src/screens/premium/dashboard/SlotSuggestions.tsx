/*
 * Draws the heading of one lineup slot and a carousel of comparison cards below it. The connector
 * gets the cards from the store for the slot, Suggestion draws them, and FilterCard may close the
 * row. One feature switch governs both the link in the heading and that last card. A dismissal
 * goes up to the owner with the card's id, while the other presses go straight to the dashboard's
 * handlers.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Carousel } from '@/components/carousel/Carousel'
import { ComparisonCard } from '@/components/comparisonCard/ComparisonCard'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_CLAIMIX } from '@/config/features/features'
import { i18nService } from '@/i18n/i18nService'
import type { RootState } from '@/store/types'
import {
  onPlayerComparePress,
  onPlayerReplacePress,
  onSeeAllPlayersPress,
} from './dashboardPresses'
import { FilterCard } from './FilterCard'
import { createSuggestionCards, type OfSlot, type SuggestionCard } from './suggestionCards'

interface Own extends OfSlot {
  readonly onDismiss: (cardId: string) => void
}

/**
 * React Redux calls the outer function once per mounted component and then uses the function it
 * returns. Each slot thus has its own getCards, and slots don't share what it may keep. The empty
 * object keeps dispatch out of the props.
 */
const connector = connect(() => {
  const getCards = createSuggestionCards()
  return (state: RootState, own: Own) => ({ cards: getCards(state, own) })
}, {})

type Props = ConnectedProps<typeof connector> & Pick<Own, 'onDismiss' | 'slot'>

/**
 * Stands among the card objects as the item for the filter card, and is its key as well, so no
 * card may have this id.
 */
const MORE = 'more'

/** Suggested players for a lineup slot, with a link to the full list. */
export const BaseSlotSuggestions = ({ cards, onDismiss, slot }: Props) => {
  const { pluralDisplayName, rosterSlotId } = slot
  const isClaimixOn = FeatureService.shared.isKeyEnabled(FEATURE_CLAIMIX)
  // Without cards there is no filter card either, so items stays empty and the carousel is left
  // out.
  const hasMore = isClaimixOn && cards.length > 0
  // Three cards give four items with the feature on, and three with it off.
  const items: readonly (SuggestionCard | typeof MORE)[] = hasMore ? [...cards, MORE] : cards
  // Made once for both forms of the heading: the pressable row and the plain one.
  const name = (
    <Text accessibilityRole="header" h3 style={styles.name}>
      {pluralDisplayName}
    </Text>
  )
  return (
    <View>
      {isClaimixOn ? (
        <TouchableDebounce
          accessibilityLabel={`${pluralDisplayName}: ${i18nService.t('velora.seeAll')}`}
          onPress={() => onSeeAllPlayersPress({ initialPositionId: rosterSlotId })}
          style={styles.row}
        >
          {name}
          <Text h4>{i18nService.t('velora.seeAll')}</Text>
          <Icon
            accessibilityLabel="Chevron right"
            color={COLORS.MINE_SHAFT}
            name={ICON_TYPES.CHEVRON_RIGHT}
            size={24}
          />
        </TouchableDebounce>
      ) : (
        <View style={styles.row}>{name}</View>
      )}
      {items.length ? (
        <Carousel
          accessibilityLabel={pluralDisplayName}
          data={items}
          keyExtractor={(item) => (item === MORE ? MORE : item.id)}
          marginHorizontal={12}
          peekEnabled
          renderItem={({ item }) => (
            <View style={styles.card}>
              {item === MORE ? (
                <FilterCard slotId={rosterSlotId} />
              ) : (
                <Suggestion card={item} onDismiss={onDismiss} />
              )}
            </View>
          )}
        />
      ) : null}
    </View>
  )
}

/**
 * Screens need this connected form; the base component expects its cards as a prop.
 */
export const SlotSuggestions = connector(BaseSlotSuggestions)

interface OfCard extends Pick<Own, 'onDismiss'> {
  readonly card: SuggestionCard
}

/**
 * Turns one card into the props of ComparisonCard. Ids that the card reports as missing reach the
 * handlers as empty strings. The addition is used twice: as the action shown and, with the id of
 * the player to replace, as the argument of the replace press.
 */
const Suggestion = ({ card, onDismiss }: OfCard) => (
  <ComparisonCard
    onComparePress={(starterId, replacementId) =>
      onPlayerComparePress(starterId ?? '', replacementId ?? '')
    }
    onDismissPress={() => onDismiss(card.id)}
    onReplacePress={({ playerId }) => onPlayerReplacePress(card.addition, playerId ?? '')}
    replacement={card.replacement}
    replacementValue={card.replacementValue}
    starter={card.starter}
    starterValue={card.starterValue}
    subtitle={i18nService.t('velora.dashboard.optionsEvaluated')}
    title={i18nService.t(card.titleKey)}
    vuzazadTeamAction={card.addition}
  />
)

/**
 * The name takes the free width, which moves the link and its chevron to the right edge. The
 * minimum height is the same with and without the link.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    minHeight: 56,
    paddingHorizontal: 16,
  },
  name: { flex: 1 },
  card: { padding: 4, paddingBottom: 16 },
})
