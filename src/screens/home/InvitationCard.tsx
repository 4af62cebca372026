/*
 * Shows one invitation with buttons to see or decline it. The card loads the league's settings
 * into the store, reads the name back, and changes its heading from a general one to one with the
 * name. The buttons work before that, since they need only the invitation and its league id.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { Button } from '@/components/button/Button'
import { ConcernedContext, namedGroup } from '@/components/button/concernedButtons'
import { Card } from '@/components/card/Card'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { forgetInvitation, type KeptInvitation } from '@/domain/invitation/invitationSlice'
import { getLeague } from '@/domain/league/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useLoadOnce } from '@/loading/useLoad'
import { openInvitation } from '@/screens/join/invitations'
import type { AppThunk } from '@/store/types'
import { isolateName } from '@/util/isolateName'

/**
 * The reply reaches the caller through the store, so the state is read after the await; a state
 * taken earlier would lack the new name. A league that isn't there gives an empty string.
 */
const loadLeagueName =
  (leagueId: string): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    await dispatch(getLeagueSettings({ leagueId }, { quietly: true }))
    return getLeague({ leagueId, leagueState: getState().leagueState })?.name ?? ''
  }

/**
 * With null as the first argument, connect doesn't subscribe to the store, so the name has to come
 * through the card's own state.
 */
const connector = connect(null, { forgetInvitation, loadLeagueName, openInvitation })

interface Props extends ConnectedProps<typeof connector> {
  /**
   * Passed on whole to openInvitation; declining needs only its league id.
   */
  readonly invitation: KeptInvitation
}

/** An invitation to a league, which waits until the user joins or declines. */
const BaseInvitationCard = ({ invitation, ...actions }: Props) => {
  const { leagueId } = invitation
  // Empty until a name has loaded. Besides the heading, it goes to the group around the buttons,
  // whose texts are the same on each card.
  const [name, setName] = useState('')
  // Reports success only if there is a name: an empty string gives false.
  useLoadOnce(true, async () => {
    const loaded = await actions.loadLeagueName(leagueId)
    setName(loaded)
    return loaded !== ''
  })
  return (
    <Card>
      <View style={styles.content}>
        <Text accessibilityRole="header" sentences style={styles.title}>
          {name
            ? i18nService.t('inviteFriendsScreen.invitedTo', { league: isolateName(name) })
            : i18nService.t('inviteFriendsScreen.invited')}
        </Text>
        <ConcernedContext value={name}>
          <View {...namedGroup(name)} style={styles.buttons}>
            <Button onPress={() => actions.openInvitation(invitation)} primary>
              {i18nService.t('inviteFriendsScreen.seeInvitation')}
            </Button>
            <Button onPress={() => actions.forgetInvitation(leagueId)} text>
              {i18nService.t('inviteFriendsScreen.decline')}
            </Button>
          </View>
        </ConcernedContext>
      </View>
    </Card>
  )
}

export const InvitationCard = connector(BaseInvitationCard)

const styles = StyleSheet.create({
  content: { gap: 8, padding: 16 },
  buttons: { gap: 8 },
  title: { ...LETTERING.subheading, color: COLORS.MINE_SHAFT, textAlign: 'center' },
})
