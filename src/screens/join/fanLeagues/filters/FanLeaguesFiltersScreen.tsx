/*
 * Shows the filters for fan leagues and applies each change as a search, without a separate step
 * to confirm. A change goes to `useDirectoryChanges`, which waits for `PAUSE` and then calls
 * `searchDirectory`; `answered` and `total` come back from the store. Until the search has worked,
 * `query` is the answered query with the user's changes on top. The button at the bottom just goes
 * back and sends nothing itself.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { ActivityIndicator, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { narrowColumn } from '@/components/card/cardColumn'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { COLORS } from '@/components/theme/colors'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { isWinner } from '@/store/userSelectors'
import { trackingValues } from '@/tracking/trackingValues'
import { getDirectoryQuery, searchDirectory } from '../directoryQuery'
import { useDirectoryChanges } from '../useDirectoryChanges'
import { ClearAllFiltersButton } from './ClearAllFiltersButton'
import { DraftDayFilter } from './DraftDayFilter'
import { DraftFormatFilter } from './DraftFormatFilter'
import { LeagueSizeFilter } from './LeagueSizeFilter'
import { RuleChoices } from './RuleChoices'

const connector = connect(
  (state: RootState) => ({
    answered: getDirectoryQuery(state),
    isForWinner: isWinner(state.userState),
    total: state.leagueState.totalJoinableLeagueCount,
  }),
  { searchDirectory },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/** In ms. Filters that are ticked faster than this are sent as one search. */
const PAUSE = 300

/**
 * Kept outside the component so that each render uses the same object. The button is connected to
 * the store itself, so it appears and disappears without new options.
 */
const header = { headerLeft: () => <ClearAllFiltersButton /> }

const goBack = () => NavigationService.goBack(SCREENS.FAN_LEAGUES_FILTERS.KEY)

/** Filters for the fan leagues. The button at the bottom shows how many leagues match. */
export const BaseFanLeaguesFiltersScreen = (props: Props) => {
  // `total` falls back to 0 for the button's text. The check further down reads `props.total`
  // instead, as it must tell "not searched yet" from "none found".
  const { answered, isFocused, isForWinner, total = 0 } = props
  const { setOptions } = useNavigation<NavigationProp<ParamListBase>>()
  // A layout effect runs before the screen is painted, so the header isn't drawn without these
  // options first.
  useLayoutEffect(() => setOptions(header), [setOptions])
  // If PPR and then IDP are ticked within 300 ms, the second change cancels the first timer and
  // one search goes out with `filterPpr: 1`, `filterIdp: 1` and `offset: 0`.
  const { change, query, retry, status } = useDirectoryChanges({
    answered,
    pause: PAUSE,
    search: props.searchDirectory,
  })
  // With no changes made, `retry` sends just `offset: 0`, which `searchDirectory` lays over the
  // last query or, without one, over the default query.
  useShown(isFocused, () => {
    Analytics.shared.trackView(trackingValues.view.fanLeaguesFilters)
    // After a reload in a browser, nothing has been searched yet.
    if (props.total === undefined) retry()
  })

  // Includes the pause, since the status turns to "loading" as soon as a change is made. The day
  // and size filters are locked meanwhile, but formats and rules can still be pressed and their
  // changes add up.
  const isLoading = status === 'loading'
  return (
    <ScreenContainer
      column
      footer={
        status === 'failed' ? (
          <LoadFailure onPress={retry} text="Couldn’t load leagues" />
        ) : (
          <View style={narrowColumn}>
            <Button
              accessibilityLabel={isLoading ? 'Loading' : `View ${total} Leagues`}
              onPress={goBack}
              primary
              testID="VIEW_TOTAL_LEAGUES_BUTTON"
            >
              {isLoading ? (
                <ActivityIndicator aria-hidden color={COLORS.WHITE} />
              ) : (
                i18nService.t('joinLeagueScreen.viewNLeagues', { count: total })
              )}
            </Button>
          </View>
        )
      }
      narrow
      scroll
      testID="FAN_LEAGUES_FILTER_SCREEN"
    >
      {/* With `answered`, a new day is shown only after its leagues have loaded. */}
      <DraftDayFilter
        enabled={!isLoading}
        isFocused={isFocused}
        onChange={change}
        query={answered}
      />
      <LeagueSizeFilter disabled={isLoading} onChange={change} query={query} />
      <DraftFormatFilter onChange={change} query={query} />
      <RuleChoices isForWinner={isForWinner} onChange={change} query={query} />
    </ScreenContainer>
  )
}

export const FanLeaguesFiltersScreen = withNavigationFocus(connector(BaseFanLeaguesFiltersScreen))
