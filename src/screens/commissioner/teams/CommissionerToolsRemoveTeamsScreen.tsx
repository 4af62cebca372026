/*
 * Lets a commissioner tick teams and remove them from the league. The ticks are local state, and
 * the rules on how many teams may go come from `teamRemoval`. The footer's button opens a dialog,
 * and confirming it runs `submit`, which dispatches `removeTeams` with the chosen ids. `isHere`
 * goes along, so that the action can tell whether to close the screen when the reply arrives.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { fewestTeamsOf } from '@/domain/league/playoffPlan'
import { getUser } from '@/domain/league/selectors'
import { useLoad } from '@/loading/useLoad'
import { useSubmission } from '@/loading/useSubmission'
import type { RootState } from '@/store/types'
import { toggled } from '@/util/toggled'
import { Section } from '../fields/Section'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import { SelectableTeamCard } from './SelectableTeamCard'
import {
  askToRemove,
  canRemove,
  isCommissionersTeam,
  loadTeams,
  mostRemovable,
  removeTeams,
} from './teamRemoval'

const connector = connect(({ leagueState }: RootState) => ({ users: leagueState.users }), {
  removeTeams,
})

type Props = ConnectedProps<typeof connector> & EditorProps

const BaseTeamRemoval = ({ league, leagueId, users, ...props }: Props) => {
  // Ids of teams that have since left the league stay in this list. Use `chosen` for counts,
  // limits and requests, since a stale id would upset the pairs and be sent to the server.
  const [ticked, setTicked] = useState<readonly string[]>([])
  // Another commissioner may have removed some of these teams meanwhile.
  const chosen = ticked.filter((id) => league.teams[id])
  const { isPending, submit } = useSubmission((isHere) =>
    props.removeTeams({ leagueId, teamIds: chosen }, isHere),
  )
  const teams = Object.values(league.teams)
  // `>=` also covers a limit that falls below the selection after a reload. Reaching the limit
  // locks only cards that aren't chosen, so the user can still untick one and pick another.
  const isLimitReached = chosen.length >= mostRemovable(league)
  const managerOf = (userId: string | null | undefined) => getUser({ userId, users })?.name
  // Only opens the dialog. Nothing is sent until its Remove button calls `submit`, and cancelling
  // leaves the ticks as they are.
  const ask = () =>
    askToRemove(
      chosen.map((id) => {
        // `chosen` was filtered by the same `league.teams`, so the empty fallback isn't expected
        // to be used.
        const { managerUserId, name } = league.teams[id] ?? {}
        return { managerName: managerOf(managerUserId), teamName: name ?? '' }
      }),
      submit,
    )
  return (
    <ScreenContainer
      footer={
        <Button
          accessibilityLabel="Remove teams button"
          disabled={isPending || !canRemove(league, chosen)}
          onPress={ask}
          primary
        >
          Remove Teams
        </Button>
      }
      scroll
    >
      <Section>
        <Text style={styles.text}>
          Select which teams to remove from the league. Teams must be removed in groups of two. You
          can’t remove a commissioner’s team. This league keeps at least {fewestTeamsOf(league)}{' '}
          teams.
        </Text>
      </Section>
      <Section>
        {teams.map((team, index) => (
          <SelectableTeamCard
            disabled={
              isCommissionersTeam(league, team) || (isLimitReached && !chosen.includes(team.id))
            }
            divider={index < teams.length - 1}
            key={team.id}
            managerName={managerOf(team.managerUserId)}
            onSelect={() => setTicked((teamIds) => toggled(teamIds, team.id))}
            selectable
            selected={chosen.includes(team.id)}
            teamId={team.id}
            teamLogoUrl={team.imageUrl}
            teamName={team.name ?? ''}
          />
        ))}
      </Section>
    </ScreenContainer>
  )
}

/** Removes teams from a league before its draft. */
export const CommissionerToolsRemoveTeamsScreen = ofLeague(
  connector(BaseTeamRemoval),
  loadTeams,
  useLoad,
)

const styles = StyleSheet.create({
  text: { ...LETTERING.text, color: COLORS.SCORPION, padding: 16 },
})
