/*
 * Lists the invitations as cards, then one note for each application, with a text chosen by the
 * commissioner's answer. RowButtons gets the league ids in the order of the cards, so both must
 * come from the same array. League names pass through isolateName before they enter a sentence.
 */
import { StyleSheet, View } from 'react-native'
import { RowButtons } from '@/components/button/RowButtons'
import { cardColumn } from '@/components/card/cardColumn'
import { isolateName } from '@/util/isolateName'
import type { Home } from './getHome'
import { HomeNote } from './HomeNote'
import { InvitationCard } from './InvitationCard'

/** The commissioner's answer, empty at first → the news about the application. */
const APPLICATION_NEWS: Readonly<Record<string, (league: string) => string>> = {
  '': (league) => `You’ve applied to ${league}. The commissioner will get back to you.`,
  // An answer without an entry in this table gives an empty text, so a new kind of answer needs
  // its own line here.
  full: (league) => `${league} filled up before the commissioner could let you in.`,
  refused: (league) => `${league} isn’t taking new managers this season.`,
}

/** The leagues that the user is invited to, or has applied to. */
export const JoiningNews = ({ applications, invitations }: Home['joining']) => (
  <View style={[cardColumn, styles.news]}>
    <RowButtons areFinal order={invitations.map(({ leagueId }) => leagueId)}>
      {invitations.map((invitation) => (
        <InvitationCard invitation={invitation} key={invitation.leagueId} />
      ))}
    </RowButtons>
    {applications.map(({ answer, leagueId, leagueName }) => (
      <HomeNote key={leagueId}>
        {APPLICATION_NEWS[answer]?.(isolateName(leagueName)) ?? ''}
      </HomeNote>
    ))}
  </View>
)

const styles = StyleSheet.create({ news: { gap: 8, paddingVertical: 8 } })
