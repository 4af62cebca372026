/*
 * Offers the featured providers as cards and leads on to either one provider's sign-in or the full
 * list. The connected `loadProviders` fills the store, and the connector picks the featured
 * providers out of the live-video state by the route's groups. A tap on a card hands the whole
 * provider to `openSignIn` with the config, which decides between the app and a browser. The
 * button for all providers passes the same groups on, so both screens work from one selection.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StatusBar, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { cardColumn } from '@/components/card/cardColumn'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { ScrollView } from '@/components/scroll/lists'
import { TabTracker } from '@/components/tabs/TabTracker'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { i18nService } from '@/i18n/i18nService'
import { useLoadOnce } from '@/loading/useLoad'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { loadProviders } from './loadProviders'
import { openSignIn } from './openSignIn'
import { Promotion } from './Promotion'
import { ProviderCard } from './ProviderCard'
import { getFeaturedProviders, opensAllInBrowser, usesPicker } from './providerLists'
import type { ProviderGroups } from './tvProvider'

interface OwnProps {
  readonly groups: ProviderGroups
  readonly siteSection: string
}

const connector = connect(
  () => {
    // Made inside the factory, which react-redux runs once for each mounted component, so
    // instances with different groups don't share one `keptView`.
    const getProviders = keptView(getFeaturedProviders)
    // The returned object is new on each run, but `connect` compares it field by field.
    // `providers` therefore has to keep its identity while its inputs are the same, or each change
    // in the store would render the screen again.
    return ({ configState, liveVideoState }: RootState, { groups }: OwnProps) => ({
      configState,
      providers: getProviders(liveVideoState, usesPicker(), groups),
    })
  },
  { loadProviders },
)

type Props = ConnectedProps<typeof connector> & FocusProps & OwnProps

/** The featured television providers, and a link to the list of all. */
export const BaseMVPDLandingScreen = (props: Props) => {
  const { configState, groups, isFocused, providers, siteSection } = props
  // `loadProviders` resolves to false also when the request itself worked but left no providers in
  // the store.
  const { reload, status } = useLoadOnce(isFocused, props.loadProviders)
  // Every other status goes on to the full layout, a failed load included. The error appears there
  // only if there is nothing to show: with four providers still in the store, a failed reload
  // leaves the four cards and no message.
  if (status === 'loading') return <ScreenLoading />
  // Spreads the groups into the route's params and nests the site section under `fromAnalytics`.
  // The list screen takes `groups` and `siteSection` as props, so a change to this shape has to
  // agree with `openerOf`, which the navigator puts in between.
  const allProviders = () =>
    NavigationService.navigate(SCREENS.MVPD_PROVIDER_LIST.KEY, {
      ...groups,
      fromAnalytics: { siteSection },
    })
  // While the picker is in use, the cards pass `opensAllInBrowser` as false (true && !true), and
  // the configured list of ids alone decides whether `openSignIn` uses a browser.
  return (
    <LinearGradient colors={SHADES} style={styles.gradient}>
      <StatusBar barStyle="dark-content" />
      <TabTracker
        isFocused={siteSection !== ''}
        pageAnalytics={{ ...trackingValues.view.mvpdLanding, siteSection }}
      />
      <SafeAreaView style={styles.screen}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            {i18nService.t('mvpdLandingScreen.chooseYourProvider')}
          </Text>
          <Text style={styles.summary}>
            {i18nService.t('mvpdLandingScreen.chooseYourProviderSummary')}
          </Text>
          {status === 'failed' && providers.length === 0 ? (
            <LoadFailure onPress={reload} text="Couldn’t load TV providers" />
          ) : null}
          <View style={styles.providers}>
            {providers.map((provider) => (
              <View key={provider.id} style={styles.provider}>
                <ProviderCard
                  onPress={() =>
                    openSignIn(provider, {
                      configState,
                      opensAllInBrowser: opensAllInBrowser() && !usesPicker(),
                    })
                  }
                  provider={provider}
                />
              </View>
            ))}
          </View>
          <View style={styles.buttons}>
            <Button accessibilityLabel="See all providers" onPress={allProviders} primary uppercase>
              {i18nService.t('mvpdLandingScreen.seeAllProviders')}
            </Button>
            <Button
              accessibilityLabel="Close"
              onPress={() => NavigationService.goBack()}
              tertiary
              uppercase
            >
              {i18nService.t('global.close')}
            </Button>
          </View>
          <Promotion />
        </ScrollView>
      </SafeAreaView>
    </LinearGradient>
  )
}

/**
 * The focus wrapper is outermost, so `isFocused` passes through `connect` as an own prop.
 */
export const MVPDLandingScreen = withNavigationFocus(connector(BaseMVPDLandingScreen))

/**
 * The constants from here on may stand below the component because its body reads them only at
 * render, when the module has been evaluated.
 */
const SHADES = [rgba(COLORS.CERULEAN, 0.1), rgba(COLORS.CERULEAN, 0.02)] as const
/**
 * Half of it, 4, pads each card on all sides, so neighbours stand 4 + 4 = 8 apart. The buttons use
 * the same half at their sides and so line up with the cards.
 */
const GAP = 8

/**
 * `flexGrow` lets short content fill the height of the scroll view. `Promotion`, with its `flex:
 * 1`, then takes the spare height, and keeps its minimum of 160 when the content is long.
 */
const styles = StyleSheet.create({
  gradient: { backgroundColor: COLORS.WHITE, flex: 1 },
  screen: { flex: 1 },
  content: { ...cardColumn, flexGrow: 1 },
  title: {
    ...LETTERING.title,
    color: COLORS.MINE_SHAFT,
    marginTop: 24,
    textAlign: 'center',
  },
  summary: {
    ...LETTERING.text,
    color: COLORS.SCORPION,
    marginVertical: 16,
    paddingHorizontal: GAP,
    textAlign: 'center',
  },
  providers: { flexDirection: 'row', flexWrap: 'wrap' },
  provider: { padding: GAP / 2, width: '50%' },
  buttons: { gap: GAP, paddingHorizontal: GAP / 2, paddingVertical: 16 },
})
