/*
 * Connects one matchup to the store and draws it as a ScoreboardCard. The connector derives the
 * card's view from `id`, `matchup` and the state; the component then adds the handlers that need
 * the matchup's ID, the selected week or the user's own team. This way the parent can hand the
 * same collapse callback to each card. A press on a team or on the recap button ends in
 * `debouncedNavigate`.
 */
import type { ComponentProps } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { Analytics } from '@/config/analytics/Analytics'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { ScoreboardCard } from '../cards/ScoreboardCard'
import { createMatchupCardView } from './matchupCardView'

type OfCard =
  | 'adCategoryId'
  | 'collapseAnimation'
  | 'expandAnimation'
  | 'matchupRecap'
  | 'onToggleWeekResults'
  | 'progress'
  | 'weekResultsOpen'

interface OwnProps extends Pick<ComponentProps<typeof ScoreboardCard>, OfCard> {
  readonly id: SelectedId
  readonly matchup: VuzazadMatchup
  readonly onCollapseDistanceChange: (matchupId: string, distance: number) => void
}

/**
 * Because the outer function returns a function, react-redux calls it once for each mounted card.
 * Each card therefore has a `getView` of its own and doesn't share it with cards of other
 * matchups.
 */
const connector = connect(() => {
  const getView = createMatchupCardView()
  return (state: RootState, { id, matchup }: OwnProps) => getView(id, matchup, state)
}, {})

const openRecap = (teamId: string, week: number) => {
  Analytics.shared.trackAction(trackingValues.action.matchupRecapViewButton)
  debouncedNavigate(SCREENS.MATCHUP_RECAP.KEY, { teamId, week })
}

const BaseMatchupCard = (props: OwnProps & ConnectedProps<typeof connector>) => {
  // ScoreboardCard reports a bare distance, so the parent's callback is taken out here and wrapped
  // with the matchup's ID below.
  const { id, matchup, onCollapseDistanceChange, ...card } = props
  return (
    <ScoreboardCard
      {...card}
      onCollapseDistanceChange={(distance) => onCollapseDistanceChange(matchup.matchupId, distance)}
      onMatchupRecapButtonPress={({ teamId }) => openRecap(teamId, id.week)}
      onTeamCardPress={({ teamId, teamName }) => {
        // This comes before the comparison, so that a missing team ID can't equal a missing ID of
        // the user's own team.
        if (!teamId) return
        // The user's own team opens in the team tab, where it can be edited.
        if (teamId === id.teamId)
          debouncedNavigate(NAVIGATORS.TEAM, { pop: true, screen: SCREENS.TEAM.KEY })
        else {
          const { leagueId } = id
          debouncedNavigate(SCREENS.TEAM_ROSTER_OPPONENT.KEY, { leagueId, teamId, teamName })
        }
      }}
    />
  )
}

/** A matchup with live points. */
export const MatchupCard = connector(BaseMatchupCard)
