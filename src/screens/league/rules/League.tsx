/*
 * Loads the rules of the selected league and decides between a spinner, a failure message and the
 * form. The connector reads the league, the user and the available choices from the store, and the
 * form gets what it needs of them as its desk. After a failed load the form still opens if the
 * store has settings, with a notice above it.
 */
import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { withOwnPlan } from '@/domain/league/playoffPlan'
import { isLeagueManager } from '@/domain/league/roles'
import { getSelectedLeague, getSelectedLeagueId } from '@/domain/selected/selectors'
import { useLoad } from '@/loading/useLoad'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { MINUTE } from '@/util/durations'
import { RulesForm } from './RulesForm'
import { loadRules } from './rulesLoads'

const connector = connect(
  (state: RootState) => ({
    catalogue: state.gameState.settings,
    draftTimes: state.draftTimesState,
    league: getSelectedLeague(state),
    leagueId: getSelectedLeagueId(state.selectedState),
    userId: getUserId(state.userState),
  }),
  { loadRules },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/** The rules of the selected league. Commissioners can change them. */
export const BaseLeague = ({
  catalogue,
  draftTimes,
  isFocused,
  league,
  leagueId,
  userId,
  ...props
}: Props) => {
  // Becomes true once the first load has ended, whole or not, and isn't set back to false.
  const [isOpen, setOpen] = useState(false)
  const isManager = isLeagueManager({ league, userId })
  // The result goes back to useLoad, whose status then drives the notice and the failure screen.
  const load = async () => {
    const isWhole = await props.loadRules(leagueId)
    setOpen(true)
    return isWhole
  }
  // A manager's rules may age without limit, as the choices are held in the form. Other members'
  // rules may be a minute old at most before they count as stale.
  const { reload, status } = useLoad(isFocused, load, [], {
    maxAge: isManager ? Number.POSITIVE_INFINITY : MINUTE,
  })
  const leagueSettings = league?.settings

  // The form stays open during later loads, so that the user's choices aren't lost.
  if (!isOpen || (!leagueSettings && status === 'loading')) return <ScreenContainer loading />
  // Without settings there is nothing to fill the form with, so the retry takes the whole screen.
  if (!leagueSettings) {
    return (
      <ScreenContainer>
        <LoadFailure onPress={reload} text="Couldn’t load league rules" />
      </ScreenContainer>
    )
  }
  return (
    <RulesForm
      desk={{ catalogue: withOwnPlan(catalogue, leagueSettings), draftTimes, leagueSettings }}
      isFocused={isFocused}
      isManager={isManager}
      league={league}
      notice={
        status === 'failed' ? (
          <LoadFailure onPress={reload} text="Some of the choices couldn’t be loaded" />
        ) : null
      }
    />
  )
}

/** Opens a new form when another league is selected. */
const RulesOfLeague = (props: Props) => <BaseLeague {...props} key={props.leagueId} />

/**
 * The connector wraps RulesOfLeague and not BaseLeague, because the key needs leagueId from the
 * store. A new key resets isOpen and the state of the form below it.
 */
export const League = connector(RulesOfLeague)
