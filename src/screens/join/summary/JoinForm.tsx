import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { getLeague, getTeam } from '@/domain/league/selectors'
import { useSubmission } from '@/loading/useSubmission'
import { getError, getErrors } from '@/store/errors'
import type { RootState } from '@/store/types'
import { isolateName } from '@/util/isolateName'
import { EventEmails } from '../EventEmails'
import { FormErrors } from '../FormErrors'
import { type Invitation, joinInvitedLeague } from './joining'

interface OwnProps {
  readonly invitation: Invitation
  /** The league is still loading. */
  readonly isLoading: boolean
}

/** The name of the team that the user is invited to co-manage, or `undefined`. */
const getTeamToHelp = (
  { leagueState }: RootState,
  { inviteCode, leagueId, teamId }: Invitation,
) => {
  const team = getTeam({ league: getLeague({ leagueId, leagueState }), teamId })
  return inviteCode && team?.managerUserId ? (team.name ?? '') : undefined
}

const connector = connect(
  (state: RootState, { invitation }: OwnProps) => ({
    errors: state.leagueState.errors,
    teamToHelp: getTeamToHelp(state, invitation),
  }),
  { joinInvitedLeague },
)

type Props = ConnectedProps<typeof connector> & OwnProps

const BaseJoinForm = ({ errors, invitation, isLoading, teamToHelp, ...props }: Props) => {
  const [teamName, setTeamName] = useState('')
  const [emailEvents, setEmailEvents] = useState(true)
  const { isPending, submit } = useSubmission((isWanted) =>
    props.joinInvitedLeague({ ...invitation, emailEvents, teamName }, isWanted),
  )
  const state = { errors }
  const isHelper = teamToHelp !== undefined
  return (
    <Card>
      <View style={styles.form}>
        <Text accessibilityRole="header" style={styles.title}>
          {isHelper ? `Help manage ${isolateName(teamToHelp)}` : 'Name your team and you’re in!'}
        </Text>
        {isHelper ? null : (
          <TextInput
            accessibilityLabel="Team Name text field"
            errorText={getError({ key: 'teamName', state })}
            instructions="Max 20 characters, letters and numbers only."
            label="Team Name"
            maxLength={20}
            onChangeText={setTeamName}
            value={teamName}
          />
        )}
        <EventEmails
          accessibilityLabel="Notify league events by email toggle"
          onValueChange={setEmailEvents}
          value={emailEvents}
        />
        <FormErrors messages={getErrors({ excludeKeys: ['teamName'], state })} />
        <Button
          accessibilityLabel="Join free league"
          convert
          disabled={isPending || isLoading || !invitation.leagueId || !(isHelper || teamName)}
          onPress={submit}
        >
          JOIN FREE LEAGUE
        </Button>
      </View>
    </Card>
  )
}

/** A form to join the league. Co-managers aren't asked for a team name. */
export const JoinForm = connector(BaseJoinForm)

const styles = StyleSheet.create({
  form: { gap: 16, padding: 16 },
  title: { ...LETTERING.heading, color: COLORS.MINE_SHAFT, textAlign: 'center' },
})
