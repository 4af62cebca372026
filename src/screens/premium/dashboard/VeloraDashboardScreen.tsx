/*
 * Decides what the dashboard shows: an offer for users without a team, a loading screen, or the
 * page with its sections. The store gives the view and the ids to load with, while the suggestions
 * come back through a callback and live in this component's state. A failed load doesn't replace
 * the page but adds a notice with a way to retry.
 */
import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { dismissNotification } from '@/components/velora/weeklyDot'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { useLoadOnce } from '@/loading/useLoad'
import { useShown } from '@/loading/useShown'
import { useStillWanted } from '@/loading/useStillWanted'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { DashboardPage } from './DashboardPage'
import { loadDashboard, type Suggestions } from './dashboardLoads'
import { createDashboardView } from './dashboardView'
import { NoTeam } from './NoTeam'

const connector = connect(
  () => {
    const getView = createDashboardView()
    return (state: RootState) => ({ view: getView(state) })
  },
  { loadDashboard },
)

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  /** The section that a link opens: "waivers", "trades" or "lineup"; empty for none. */
  readonly tab: string
}

/** The premium tools for the user's team: players to add, trades, and how the lineup is set. */
export const BaseVeloraDashboardScreen = ({ isFocused, view, ...props }: Props) => {
  const { leagueId, teamId, userId } = view.id
  const hasTeam = teamId !== ''
  // Empty both before the first load and after one whose suggestions failed.
  const [suggestions, setSuggestions] = useState<Suggestions>({})
  // Kept here and not in the page, so that cards stay dismissed when a reload brings their
  // suggestions again.
  const [dismissed, setDismissed] = useState<readonly string[]>([])
  // A copy of the prop, because it has to be cleared once the page has shown the section.
  // Otherwise the page would still be told to go there.
  const [tab, setTab] = useState(props.tab)

  useShown(true, () => {
    dismissNotification()
    Analytics.shared.trackView(trackingValues.view.veloraDashboard, true)
  })
  useShown(true, () => Analytics.shared.trackView(trackingValues.view.veloraDashboard), [leagueId])

  const ask = useStillWanted()
  const { reload, status } = useLoadOnce(isFocused && hasTeam, () => {
    // Taken when the load starts, so that suggestions for a former team can't overwrite those of
    // the current one.
    const isWanted = ask()
    return props.loadDashboard(view.id, (found) => {
      if (isWanted()) setSuggestions(found)
    })
  }, [leagueId, teamId, userId, view.changeCount])

  // Has to come after all hooks, since React needs them to run in the same order at each render.
  if (!hasTeam) return <NoTeam />
  if (status === 'loading') return <ScreenContainer loading />
  return (
    <DashboardPage
      dismissed={dismissed}
      notice={
        status === 'failed' ? (
          <LoadFailure onPress={reload} text={i18nService.t('velora.notLoaded.team')} />
        ) : null
      }
      onDismiss={(cardId) => setDismissed([...dismissed, cardId])}
      onTabShown={() => setTab('')}
      suggestions={suggestions}
      tab={tab}
      view={view}
    />
  )
}

export const VeloraDashboardScreen = withNavigationFocus(connector(BaseVeloraDashboardScreen))
