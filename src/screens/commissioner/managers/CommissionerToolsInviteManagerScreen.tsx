/*
 * Sends an invitation by email for a place in a team. The route says which team and which role,
 * the store gives the league, and the typed address is the screen's own state. `useSubmission`
 * wraps `inviteManager` and reports whether it is pending, which locks both ways of sending: the
 * button and the keyboard's done key.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { useSubmission } from '@/loading/useSubmission'
import type { RootState } from '@/store/types'
import { Section } from '../fields/Section'
import { inviteManager } from './teamManagers'

/**
 * The league comes from the selection in the store, so the route needs just the team and the role.
 */
const connector = connect(
  ({ selectedState }: RootState) => ({ leagueId: getSelectedLeagueId(selectedState) }),
  { inviteManager },
)

interface Props extends ConnectedProps<typeof connector> {
  /**
   * Compared with 'manager' to choose the words, and passed on unchanged to `inviteManager`.
   */
  readonly managerType: string
  readonly teamId: string
}

/**
 * Speaks of the league, because a new manager fills an open place in it. The co-manager's words
 * speak of the team.
 */
const FOR_MANAGER = {
  title: 'Let’s Fill This League',
  text: 'Send an invite to a new manager. They will receive an email with details on how to join your league.',
}
const FOR_CO_MANAGER = {
  title: 'Two Are Better Than One',
  text: 'Invite a co-manager to this team. Co-managers can help share the responsibility of managing a team.',
}

const BaseInviteManagerScreen = ({ leagueId, managerType, teamId, ...props }: Props) => {
  const [email, setEmail] = useState('')
  // `isHere` comes from `useSubmission` and is passed through, so that `inviteManager` can find
  // out about the screen while it works.
  const { isPending, submit } = useSubmission((isHere) =>
    props.inviteManager({ email, leagueId, managerType, teamId }, isHere),
  )
  // Spaces alone don't count as an address: '  ' is trimmed to '' and leaves the button disabled.
  // Whether the address is well formed isn't checked here.
  const isReady = !isPending && email.trim() !== ''
  // A role other than 'manager' gets the co-manager's words.
  const words = managerType === 'manager' ? FOR_MANAGER : FOR_CO_MANAGER
  // The done key has no disabled state like the button's, so its handler is removed while the form
  // isn't ready. Otherwise it could send an empty address or a second invitation during the first.
  return (
    <ScreenContainer
      avoidKeyboard
      footer={
        <Button
          accessibilityLabel="Send invite button"
          disabled={!isReady}
          loading={isPending}
          onPress={submit}
          primary
        >
          Send Invite
        </Button>
      }
      scroll
    >
      <Section>
        <View style={styles.form}>
          <Text accessibilityRole="header" style={styles.title}>
            {words.title}
          </Text>
          <Text style={styles.text}>{words.text}</Text>
          <TextInput
            accessibilityLabel="Email address text field"
            label="Email Address"
            onChangeText={setEmail}
            onSubmitEditing={isReady ? submit : undefined}
            returnKeyType="done"
            value={email}
          />
        </View>
      </Section>
    </ScreenContainer>
  )
}

/** Invites a manager or co-manager by email. */
export const CommissionerToolsInviteManagerScreen = connector(BaseInviteManagerScreen)

/**
 * The title and text are centred, and one gap separates them and the field, so they need no
 * margins of their own.
 */
const styles = StyleSheet.create({
  form: { gap: 16, padding: 16 },
  title: { ...LETTERING.heading, color: COLORS.MINE_SHAFT, textAlign: 'center' },
  text: { ...LETTERING.text, color: COLORS.SCORPION, textAlign: 'center' },
})
