/*
 * Lays out the pending tab as one scrolling page: an ad, a promotion, the claims or a message that
 * there are none, then the waiver priority and the rules. The ref to the page is made at the top
 * and handed down to the claims, which use it to stop the page from scrolling during a drag. The
 * part that depends on the league is memoized apart from the focus and refresh props.
 */
import { type ComponentProps, memo, type RefObject, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { columnWidth } from '@/components/screenContainer/ScreenColumn'
import {
  VirtualizedScrollView,
  type VirtualizedScrollViewHandle,
} from '@/components/scroll/VirtualizedScrollView'
import { COLORS } from '@/components/theme/colors'
import { WaiverPriority } from '@/components/waiverPriority/WaiverPriority'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { WEB_VIEWS } from '@/navigation/webViews'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { ClaimixPromo } from '@/screens/premium/claimix/ClaimixPromo'
import { ClaimList } from './ClaimList'
import { EmptyWaivers } from './EmptyWaivers'
import { WaiverRules } from './WaiverRules'
import { WaiversAd } from './WaiversAd'
import type { WaiversView } from './waiversView'

interface ClaimsProps {
  readonly learnMoreUrl: string
  readonly page: RefObject<VirtualizedScrollViewHandle | null>
  readonly view: WaiversView
}

/**
 * `page` is left out because the component creates that ref itself.
 */
type Props = FocusProps &
  Omit<ClaimsProps, 'page'> &
  Pick<ComponentProps<typeof VirtualizedScrollView>, 'refreshControl'>

/** The pending claims, the team's waiver priority and the league's waiver rules. */
export const PendingWaivers = ({ isFocused, refreshControl, ...league }: Props) => {
  // Scrolling is switched through this ref with `setNativeProps` and not through state, so a drag
  // can start and end without rendering the page again. The ref object also stays the same between
  // renders, so passing it down doesn't defeat the memo below.
  const page = useRef<VirtualizedScrollViewHandle>(null)
  return (
    <VirtualizedScrollView
      contentContainerStyle={styles.column}
      ref={page}
      refreshControl={refreshControl}
    >
      <WaiversAd title="waivers" />
      <ClaimixPromo isFocused={isFocused} />
      <ClaimsAndRules {...league} page={page} />
    </VirtualizedScrollView>
  )
}

/**
 * Renders again only if `learnMoreUrl`, `page` or `view` changes, so a new `isFocused` or
 * `refreshControl` alone doesn't redraw the claims. This works as long as `view` remains the same
 * object while its data is unchanged.
 */
const ClaimsAndRules = memo(({ learnMoreUrl, page, view }: ClaimsProps) => {
  // Called in here because a render of the parent doesn't get past the memo.
  useLanguage()
  const { claims, hidePlayerRank, id, rules, showBudget, teams } = view
  return (
    <>
      {claims.length ? (
        <>
          <SectionHeader paddingHorizontal={8}>
            <SectionHeaderSubhead>Pending Claims</SectionHeaderSubhead>
          </SectionHeader>
          <ClaimList
            claims={claims}
            hidePlayerRank={hidePlayerRank}
            id={id}
            letPageScroll={(scrollEnabled) => page.current?.setNativeProps({ scrollEnabled })}
            showBudget={showBudget}
          />
        </>
      ) : (
        <NoClaims learnMoreUrl={learnMoreUrl} />
      )}
      <View style={styles.league}>
        <WaiverPriority budget={showBudget} teams={teams} />
        <WaiverRules rules={rules} />
      </View>
    </>
  )
})

/**
 * Without a `learnMoreUrl` the message stays but the button goes. The child is then null, so
 * `EmptyWaivers` drops the space for it too.
 */
const NoClaims = ({ learnMoreUrl }: Pick<ClaimsProps, 'learnMoreUrl'>) => {
  const { TITLE } = WEB_VIEWS.ADDING_DROPPING_TRADING_PLAYERS
  // The title is a constant from `WEB_VIEWS`, but the page to load is the one passed in as
  // `learnMoreUrl`.
  const learnMore = () => debouncedNavigate(SCREENS.WEB_VIEW.KEY, { TITLE, URI: learnMoreUrl })
  return (
    <EmptyWaivers
      icon={{ color: COLORS.SCORPION, name: ICON_TYPES.VUZAZAD_PLAYER_MULTI, size: 200 }}
      text={i18nService.t('waiversScreen.noWaiverClaimsDescription')}
      title={i18nService.t('waiversScreen.noWaiverClaims')}
    >
      {learnMoreUrl ? (
        <Button accessibilityLabel="Learn about waivers" onPress={learnMore} text>
          {i18nService.t('waiversScreen.learnAboutWaivers')}
        </Button>
      ) : null}
    </EmptyWaivers>
  )
}

/**
 * In `league`, `overflow: 'hidden'` clips the priority and the rules to the rounded corners.
 */
const styles = StyleSheet.create({
  column: { ...columnWidth, alignSelf: 'center' },
  league: {
    backgroundColor: COLORS.WHITE,
    borderRadius: 8,
    marginBottom: 8,
    marginHorizontal: 8,
    overflow: 'hidden',
  },
})
