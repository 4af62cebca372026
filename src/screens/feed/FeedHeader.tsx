/*
 * Draws what stands above the feed's cards and passes the user's actions up to the parent. It
 * keeps no state of its own: the filter comes in as `feedType` and a choice goes out through
 * `onFilterTypeChange`, so the dropdown gets its new value when the parent hands it back down. The
 * button for a discussion goes out through `onWrite`.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { CardItem } from '@/components/card/CardItem'
import { cardColumn } from '@/components/card/cardColumn'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderRight } from '@/components/card/SectionHeaderRight'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { ComposableButton } from '@/components/composableButton/ComposableButton'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { BaseFeedCard } from '@/components/feedCards/BaseFeedCard'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FEED_TYPES, type FeedType } from '@/domain/feed/feedTypes'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import type { Post } from './PostInput'
import { SponsorAd } from './SponsorAd'

interface Props {
  /**
   * The `value` of an entry in `FEED_TYPES`. The dropdown's options are built from the same table,
   * so a type added there also needs a text under `leagueFeedScreen.feedTypes`.
   */
  readonly feedType: FeedType
  readonly onFilterTypeChange: (feedType: FeedType) => void
  /**
   * Gets `{}` from the button here, a post without a `parentFeedItemId`, which makes it a new
   * discussion and not a reply.
   */
  readonly onWrite: (post: Post) => void
}

/** A sponsor's ad, the button for a new discussion, and the filter. */
export const FeedHeader = memo(({ feedType, onFilterTypeChange, onWrite }: Props) => {
  // The texts are read from `i18nService` while drawing, and `memo` skips the drawing when the
  // props are equal. No prop tells of a new language, so without this hook the header could keep
  // the old texts.
  useLanguage()
  return (
    <>
      <SponsorAd />
      <View style={cardColumn}>
        <BaseFeedCard>
          <CardItem header>
            <ComposableButton
              accessibilityLabel="Post new discussion"
              input
              onPress={() => onWrite({})}
            >
              <Icon color={COLORS.SILVER} name={ICON_TYPES.VUZAZAD_ADD} size={24} />
              <Text>{i18nService.t('leagueFeedScreen.postNewDiscussion')}</Text>
            </ComposableButton>
          </CardItem>
        </BaseFeedCard>
        <SectionHeader style={styles.section}>
          <View style={styles.subhead}>
            <SectionHeaderSubhead>{i18nService.t('leagueFeedScreen.myFeed')}</SectionHeaderSubhead>
          </View>
          <SectionHeaderRight>
            <Dropdown
              accessibilityLabel="Filter dropdown"
              onValueChange={onFilterTypeChange}
              selectedValue={feedType}
              tertiary
              width={184}
            >
              {Object.values(FEED_TYPES).map(({ value }) => (
                <Dropdown.Option
                  key={value}
                  label={i18nService.t(`leagueFeedScreen.feedTypes.${value}`)}
                  value={value}
                />
              ))}
            </Dropdown>
          </SectionHeaderRight>
        </SectionHeader>
      </View>
    </>
  )
})

const styles = StyleSheet.create({
  section: { alignItems: 'center', height: 56 },
  // Balances the space that the heading has below its text.
  subhead: { paddingTop: 8 },
})
