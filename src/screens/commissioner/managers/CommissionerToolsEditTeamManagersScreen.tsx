/*
 * Shows one team with a slot for its manager and one for its co-manager, where a person can be
 * removed or invited. The team and its users come from the store, which the loads refresh, and the
 * open invitations come from `useInvited`. A slot combines the three: who holds it, who is invited
 * and why it can't be changed. Inviting opens another screen, while removing is done from here.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Avatar } from '@/components/avatar/Avatar'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { defaultAvatarImageUrlLarge } from '@/config/constants/defaultPictures'
import { isLeagueManager } from '@/domain/league/roles'
import { getTeam, getUser } from '@/domain/league/selectors'
import { getSelectedLeague, getSelectedLeagueId } from '@/domain/selected/selectors'
import { useLoad } from '@/loading/useLoad'
import { useNews } from '@/loading/useRepeatedLoad'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { allWorked } from '@/store/allWorked'
import type { RootState } from '@/store/types'
import { Section } from '../fields/Section'
import { untilEnd } from '../frame/untilEnd'
import { loadTeams } from '../teams/teamRemoval'
import { loadInvitations, useInvited } from './invitations'
import { MANAGER_TYPES, ManagerSlot } from './ManagerSlot'
import { removeManager } from './teamManagers'

/**
 * The team is looked up in the selected league by the `teamId` that the screen was opened with, so
 * it can be undefined until the teams are loaded.
 */
const connector = connect(
  (state: RootState, { teamId }: { readonly teamId: string }) => {
    const league = getSelectedLeague(state)
    return {
      league,
      leagueId: getSelectedLeagueId(state.selectedState),
      team: getTeam({ league, teamId }),
      users: state.leagueState.users,
    }
  },
  { loadInvitations, loadTeams, removeManager },
)

/**
 * Given to a slot as the reason why its holder can't be removed.
 */
const COMMISSIONER = 'A commissioner can’t be removed from their team.'

type Props = ConnectedProps<typeof connector> & FocusProps & { readonly teamId: string }

export const BaseEditTeamManagersScreen = ({
  isFocused,
  league,
  leagueId,
  team,
  teamId,
  users,
  ...props
}: Props) => {
  const invited = useInvited({ leagueId, teamId })
  // Teams and invitations are loaded together, and again for another league or team. `isKnown`
  // tells `useLoad` whether there is already a team to show.
  const { hasEnded, reload, status, update } = useLoad(
    isFocused,
    () => allWorked([props.loadTeams(leagueId), props.loadInvitations({ leagueId, teamId })]),
    [leagueId, teamId],
    { isKnown: Boolean(team) },
  )
  // `invited` can be undefined, which counts as no invitation. Without an open invitation there is
  // no need to ask for news.
  const isAwaited = Object.keys(invited ?? {}).length > 0
  // The invited person can join at any time.
  useNews(isFocused && hasEnded && isAwaited, update, [leagueId, teamId])
  // A team from the store is shown even while it is loading again. The failure with its retry
  // appears just when there is no team and no load is running.
  if (!team) {
    if (status === 'loading') return <ScreenContainer loading />
    return (
      <ScreenContainer>
        <LoadFailure onPress={reload} text="Couldn’t load this team" />
      </ScreenContainer>
    )
  }
  // Undefined if the league or its settings are missing, and then the season doesn't bar a slot.
  const seasonOver = league?.settings && untilEnd(league.settings)
  // The keys are the manager types, because the slots look up their holder by type. A role that
  // nobody has gives undefined.
  const holders = {
    manager: getUser({ userId: team.managerUserId, users }),
    comanager: getUser({ userId: team.coManagerUserId, users }),
  }
  return (
    <ScreenContainer scroll>
      <Section>
        <View style={styles.team}>
          <Avatar size={64} source={team.imageUrl || defaultAvatarImageUrlLarge} />
          <Text accessibilityRole="header" style={styles.name}>
            {team.name}
          </Text>
        </View>
      </Section>
      {MANAGER_TYPES.map((managerType) => {
        // The holder decides what the slot offers, and `onRemove` does nothing without one.
        const holder = holders[managerType]
        // The commissioner's reason comes before the end of the season, so a commissioner's slot
        // gives it all year. `holderName` is undefined for an empty slot but '' for a holder
        // without a name, so a nameless person doesn't look like a free place.
        return (
          <ManagerSlot
            barred={isLeagueManager({ league, userId: holder?.id }) ? COMMISSIONER : seasonOver}
            holderName={holder && (holder.name ?? '')}
            invited={invited?.[managerType]}
            key={managerType}
            managerType={managerType}
            onInvite={() =>
              debouncedNavigate(SCREENS.COMMISSIONER_TOOLS_INVITE_MANAGER.KEY, {
                managerType,
                teamId,
              })
            }
            onRemove={async () =>
              holder && props.removeManager({ leagueId, teamId, userId: holder.id })
            }
          />
        )
      })}
    </ScreenContainer>
  )
}

/** Lets the commissioner remove and invite a team's manager and co-manager. */
export const CommissionerToolsEditTeamManagersScreen = withNavigationFocus(
  connector(BaseEditTeamManagersScreen),
)

const styles = StyleSheet.create({
  team: { alignItems: 'center', gap: 8, padding: 16 },
  // A long name without spaces only wraps if it has the row's width.
  name: {
    ...LETTERING.heading,
    alignSelf: 'stretch',
    color: COLORS.MINE_SHAFT,
    textAlign: 'center',
  },
})
