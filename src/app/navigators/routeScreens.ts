/*
 * Picks the component that draws a route from the route's name alone. The table holds the routes
 * with a component of their own, each wrapped in `readLater`. Screens that expect plain properties
 * also go through `withRouteParams`, which hands the route's parameters to one of the readers
 * here. A name that isn't in the table gets one of two shared components, depending on how the
 * name ends.
 */
import type { Route } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { textOrEmpty } from '@/util/conversions'
import { always, recordAt, shapeRecord } from '@/util/shapeRecord'
import { readLater } from './readLater'

type RouteScreen = ComponentType<{
  readonly navigation: { readonly goBack: () => void }
  readonly route: Route<string>
}>

/**
 * The parameters are `unknown`, as whoever opens the route decides what they hold. The reader
 * names the four fields that the article screen gets; others aren't passed on.
 */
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

/**
 * Used for both tournament routes, which therefore have to be opened with the same `siteId`
 * parameter.
 */
const tournamentOf = (params: unknown) => ({ siteId: textOrEmpty(recordAt(params).siteId) })

const lastSeasonOf = (params: unknown) => ({ gameId: textOrEmpty(recordAt(params).gameId) })

/** The screens and flows that are there already, by route name. */
const BUILT: Readonly<Record<string, RouteScreen>> = {
  [NAVIGATORS.FEED]: readLater((screens) => screens.FeedStackNavigator),
  [NAVIGATORS.SETTINGS]: readLater((screens) => screens.SettingsStackNavigator),
  [SCREENS.AD_INTERSTITIAL.KEY]: readLater((screens) => screens.AdInterstitialScreen),
  [SCREENS.ARTICLE.KEY]: readLater((screens) => withRouteParams(screens.ArticleScreen, articleOf)),
  [SCREENS.CELEBRATION.KEY]: readLater((screens) => screens.CelebrationScreen),
  [SCREENS.EDIT_LEAGUE_ORDER.KEY]: readLater((screens) =>
    withRouteParams(screens.EditLeagueOrderScreen, () => ({})),
  ),
  [SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.KEY]: readLater((screens) =>
    withRouteParams(screens.LeagueReminderToActivateScreen, lastSeasonOf),
  ),
  [SCREENS.TOURNAMENT_INFORMATION.KEY]: readLater((screens) =>
    withRouteParams(screens.TournamentInformationScreen, tournamentOf),
  ),
  [SCREENS.TOURNAMENT_STANDINGS.KEY]: readLater((screens) =>
    withRouteParams(screens.TournamentStandingsScreen, tournamentOf),
  ),
  [SCREENS.WEB_VIEW.KEY]: readLater((screens) => screens.WebPageRoute),
}

/**
 * The two fallbacks are made once, outside `screenOf`, so that repeated calls return the same
 * component. React would unmount a screen and lose its state if its component type changed between
 * renders.
 */
const UpcomingScreen = readLater((screens) => screens.UpcomingScreen)
const UpcomingStack = readLater((screens) => screens.UpcomingStack)

/**
 * Only matters for names missing from `BUILT`: there, a name such as "x-navigator" gets the stack,
 * and "x" the single screen.
 */
const isFlow = (name: string) => name.endsWith('-navigator')

/** What a route draws. Its code is read when it is first opened. */
export const screenOf = (name: string): RouteScreen =>
  BUILT[name] ?? (isFlow(name) ? UpcomingStack : UpcomingScreen)
