import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { getUserId } from '@/auth/userSelectors'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { withOwnPlan } from '@/domain/league/playoffPlan'
import { isLeagueManager } from '@/domain/league/roles'
import { getSelectedLeague, getSelectedLeagueId } from '@/domain/selected/selectors'
import { useLoadOnce } from '@/navigation/useLoad'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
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

/** The rules of the selected league; those who run it can change them. */
export const BaseLeague = ({
  catalogue,
  draftTimes,
  isFocused,
  league,
  leagueId,
  userId,
  ...props
}: Props) => {
  const [isOpen, setOpen] = useState(false)
  const load = async () => {
    const isWhole = await props.loadRules(leagueId)
    setOpen(true)
    return isWhole
  }
  const { reload, status } = useLoadOnce(isFocused && leagueId !== '', load)
  const leagueSettings = league?.settings

  // Once the form is open it stays, with all that was chosen in it.
  if (!isOpen || (!leagueSettings && status === 'loading')) return <ScreenContainer loading />
  if (!leagueSettings) {
    return (
      <ScreenContainer>
        <LoadFailure onPress={reload} text="Error loading league rules" />
      </ScreenContainer>
    )
  }
  return (
    <RulesForm
      desk={{ catalogue: withOwnPlan(catalogue, leagueSettings), draftTimes, leagueSettings }}
      isFocused={isFocused}
      isManager={isLeagueManager({ league, userId })}
      league={league}
      notice={
        status === 'failed' ? (
          <LoadFailure onPress={reload} text="Some of the choices couldn’t be loaded" />
        ) : null
      }
    />
  )
}

/** Another league has rules of its own. */
const RulesOfLeague = (props: Props) => <BaseLeague {...props} key={props.leagueId} />

export const League = connector(RulesOfLeague)
