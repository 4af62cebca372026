/*
 * Shows the form that joins a league from an invitation, either with a new team or as co-manager
 * of an existing one. Which of the two it is follows from `teamToHelp`, selected from the store
 * for this invitation: if there is such a team, the form names it and asks for no team name.
 * Joining and changing the account are separate submissions that block each other. Errors come
 * from the league state, those for the team name beside its input and the rest above the button.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { useFieldErrors } from '@/components/textInput/useFieldErrors'
import { useTypedText } from '@/components/textInput/useTypedText'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { useSubmission } from '@/loading/useSubmission'
import { getErrors } from '@/store/errors'
import type { RootState } from '@/store/types'
import { getEmailAddress } from '@/store/userSelectors'
import { isolateName } from '@/util/isolateName'
import { EventEmails } from '../EventEmails'
import { FormErrors } from '../FormErrors'
import { changeAccount } from '../invitations'
import { getTeamToHelp } from './invitedLeague'
import { type Invitation, joinInvitedLeague, teamNameField } from './joining'

interface OwnProps {
  /**
   * Its `leagueId` may be empty. The form then shows but can't be sent.
   */
  readonly invitation: Invitation
  /** The league is still loading. */
  readonly isLoading: boolean
}

/**
 * `teamToHelp` depends on the store and on the invitation, so the selector needs the component's
 * own props too.
 */
const connector = connect(
  (state: RootState, { invitation }: OwnProps) => ({
    account: getEmailAddress(state.userState),
    errors: state.leagueState.errors,
    teamToHelp: getTeamToHelp(state, invitation),
  }),
  { changeAccount, joinInvitedLeague },
)

type Props = ConnectedProps<typeof connector> & OwnProps

const BaseJoinForm = ({ account, errors, invitation, isLoading, teamToHelp, ...props }: Props) => {
  // Stored under a name made from the league's ID, so a team name typed for one league doesn't
  // turn up in another. It starts with the name from the invitation, for example when the user
  // comes back after correcting a password.
  const [teamName, setTeamName] = useTypedText(
    teamNameField(invitation.leagueId),
    invitation.teamName,
  )
  // On unless the user turns it off. The choice is sent only with the join itself.
  const [emailEvents, setEmailEvents] = useState(true)
  // The spread comes first so that the typed team name replaces the one the invitation brought.
  // `isHere` lets the join find out whether the user is still on this screen when the answer
  // arrives.
  const joining = useSubmission((isHere) =>
    props.joinInvitedLeague({ ...invitation, emailEvents, teamName }, isHere),
  )
  // Takes the typed name along, so that the user doesn't have to enter it again after signing in
  // with another account.
  const change = useSubmission(() => props.changeAccount(invitation.leagueId, teamName))
  const field = useFieldErrors(errors)
  // One flag for all three, so nobody can switch accounts in the middle of a join or join in the
  // middle of a switch. While the league loads, it may also be unclear whether there is a team to
  // help.
  const isBusy = joining.isPending || change.isPending || isLoading
  // A co-manager is ready without a name; everybody else needs one. With league '7' and no name,
  // the form is ready only if `teamToHelp` is set. Enter in the name field follows the same rule.
  const isReady = !isBusy && invitation.leagueId !== '' && Boolean(teamToHelp || teamName)
  return (
    <Card>
      <View style={styles.form}>
        <Text accessibilityRole="header" style={styles.title}>
          {teamToHelp
            ? `Help manage ${isolateName(teamToHelp.name ?? '')}`
            : 'Name your team and you’re in!'}
        </Text>
        {teamToHelp ? null : (
          <TextInput
            {...field('teamName', setTeamName)}
            accessibilityLabel="Team Name text field"
            instructions="Max 20 characters, letters and numbers only."
            label="Team Name"
            maxLength={20}
            onSubmitEditing={isReady ? joining.submit : undefined}
            returnKeyType="done"
            value={teamName}
          />
        )}
        <EventEmails
          accessibilityLabel="Notify league events by email toggle"
          onValueChange={setEmailEvents}
          value={emailEvents}
        />
        <FormErrors messages={getErrors({ excludeKeys: ['teamName'], state: { errors } })} />
        <Button
          accessibilityLabel="Join free league"
          convert
          disabled={!isReady}
          loading={joining.isPending}
          onPress={joining.submit}
        >
          JOIN FREE LEAGUE
        </Button>
        {account ? (
          <View style={styles.account}>
            <Text style={styles.text}>{`You’re joining as ${account}.`}</Text>
            <Button disabled={isBusy} onPress={change.submit} text>
              Use Another Account
            </Button>
          </View>
        ) : null}
      </View>
    </Card>
  )
}

/** A form to join the league. Co-managers aren't asked for a team name. */
export const JoinForm = connector(BaseJoinForm)

const styles = StyleSheet.create({
  form: { gap: 16, padding: 16 },
  title: { ...LETTERING.heading, color: COLORS.MINE_SHAFT, textAlign: 'center' },
  account: { gap: 4 },
  text: { ...LETTERING.text, color: COLORS.SCORPION, textAlign: 'center' },
})
