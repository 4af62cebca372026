import type { Route } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { onDemand } from '@/navigation/onDemand'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { textOrEmpty } from '@/util/conversions'
import { always, recordAt, shapeRecord } from '@/util/shapeRecord'
import { withRouteParams } from './withRouteParams'

type RouteScreen = ComponentType<{
  readonly navigation: { readonly goBack: () => void }
  readonly route: Route<string>
}>

const articleOf = (params: unknown) =>
  shapeRecord(
    {
      category: always(textOrEmpty),
      siteSubsection: always(textOrEmpty),
      title: always(textOrEmpty),
      url: always(textOrEmpty),
    },
    recordAt(params),
  )

const tournamentOf = (params: unknown) => ({ siteId: textOrEmpty(recordAt(params).siteId) })

const lastSeasonOf = (params: unknown) => ({ gameId: textOrEmpty(recordAt(params).gameId) })

/** The screens and flows that are there already, by route name. */
const BUILT: Readonly<Record<string, RouteScreen>> = {
  [NAVIGATORS.FEED]: onDemand(() =>
    import('@/screens/feed/FeedStackNavigator').then((module) => module.FeedStackNavigator),
  ),
  [NAVIGATORS.SETTINGS]: onDemand(() =>
    import('@/screens/settings/SettingsStackNavigator').then(
      (module) => module.SettingsStackNavigator,
    ),
  ),
  [SCREENS.AD_INTERSTITIAL.KEY]: onDemand(() =>
    import('../adInterstitial/AdInterstitialScreen').then((module) => module.AdInterstitialScreen),
  ),
  [SCREENS.ARTICLE.KEY]: onDemand(() =>
    import('@/screens/article/ArticleScreen').then((module) =>
      withRouteParams(module.ArticleScreen, articleOf),
    ),
  ),
  [SCREENS.CELEBRATION.KEY]: onDemand(() =>
    import('../celebrations/CelebrationScreen').then((module) => module.CelebrationScreen),
  ),
  [SCREENS.EDIT_LEAGUE_ORDER.KEY]: onDemand(() =>
    import('@/screens/leagueOrder/EditLeagueOrderScreen').then((module) =>
      withRouteParams(module.EditLeagueOrderScreen, () => ({})),
    ),
  ),
  [SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.KEY]: onDemand(() =>
    import('@/screens/reminder/LeagueReminderToActivateScreen').then((module) =>
      withRouteParams(module.LeagueReminderToActivateScreen, lastSeasonOf),
    ),
  ),
  [SCREENS.TOURNAMENT_INFORMATION.KEY]: onDemand(() =>
    import('@/screens/tournament/TournamentInformationScreen').then((module) =>
      withRouteParams(module.TournamentInformationScreen, tournamentOf),
    ),
  ),
  [SCREENS.TOURNAMENT_STANDINGS.KEY]: onDemand(() =>
    import('@/screens/tournament/TournamentStandingsScreen').then((module) =>
      withRouteParams(module.TournamentStandingsScreen, tournamentOf),
    ),
  ),
  [SCREENS.WEB_VIEW.KEY]: onDemand(() =>
    import('./WebPageRoute').then((module) => module.WebPageRoute),
  ),
}

const UpcomingScreen = onDemand(() =>
  import('@/screens/upcoming/UpcomingScreen').then((module) => module.UpcomingScreen),
)

const UpcomingStack = onDemand(() =>
  import('@/screens/upcoming/UpcomingStack').then((module) => module.UpcomingStack),
)

const isFlow = (name: string) => name.endsWith('-navigator')

/** What a route draws. Its code is read when it is first opened. */
export const screenOf = (name: string): RouteScreen =>
  BUILT[name] ?? (isFlow(name) ? UpcomingStack : UpcomingScreen)
