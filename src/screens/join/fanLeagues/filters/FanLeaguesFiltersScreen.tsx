import { ActivityIndicator, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { isWinner } from '@/auth/userSelectors'
import { Button } from '@/components/button/Button'
import { narrowColumn } from '@/components/card/cardColumn'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { COLORS } from '@/components/theme/colors'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { useShown } from '@/navigation/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { getDirectoryQuery, searchDirectory } from '../directoryQuery'
import { useDirectoryChanges } from '../useDirectoryChanges'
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

/** Several ticks in a row are one search. */
const PAUSE = 300

const goBack = () => NavigationService.goBack(SCREENS.FAN_LEAGUES_FILTERS.KEY)

/** Narrows down the fan leagues, and tells at once how many are left. */
export const BaseFanLeaguesFiltersScreen = (props: Props) => {
  const { answered, isFocused, isForWinner, total = 0 } = props
  const { change, query, retry, status } = useDirectoryChanges({
    answered,
    pause: PAUSE,
    search: props.searchDirectory,
  })
  useShown(isFocused, () => {
    Analytics.shared.trackView(trackingValues.view.fanLeaguesFilters)
    // The page was loaded anew in a browser, and nobody has searched yet.
    if (props.total === undefined) retry()
  })

  const isLoading = status === 'loading'
  return (
    <ScreenContainer
      column
      footer={
        status === 'failed' ? (
          <LoadFailure onPress={retry} text="Error loading leagues" />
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
      safeBottom
      scroll
      testID="FAN_LEAGUES_FILTER_SCREEN"
    >
      {/* A day shows as chosen once its leagues have come. */}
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

export const FanLeaguesFiltersScreen = connector(withNavigationFocus(BaseFanLeaguesFiltersScreen))
