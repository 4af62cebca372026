/*
 * Shows the card at the top of the rules: a heading or an editable name, followed by a list of
 * facts about the league. The commissioners' names come from the store's users, while the password
 * is fetched by this component and kept in its own state. The league name belongs to the parent,
 * which receives edits through onNameChange.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemSubtitle } from '@/components/list/ListItemSubtitle'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { LETTERING } from '@/components/theme/lettering'
import { getUser } from '@/domain/league/selectors'
import type { VuzazadLeague } from '@/domain/league/types'
import { useLoadOnce } from '@/loading/useLoad'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { loadLeaguePassword } from '../leaguePassword'
import { getCoLeagueManagerNames } from './leagueMembers'

/**
 * An unknown user gives an empty name, which leaves out the commissioner's row and, for a manager,
 * the password row as well.
 */
const connector = connect(
  ({ leagueState }: RootState, { league }: { readonly league: VuzazadLeague }) => ({
    coCommissioners: getCoLeagueManagerNames({ league, users: leagueState.users }),
    commissioner: getUser({ userId: league.managerUserId, users: leagueState.users })?.name ?? '',
  }),
  { loadLeaguePassword },
)

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  readonly isManager: boolean
  readonly league: VuzazadLeague
  /**
   * The name held by the form, which can differ from league.name until it's saved.
   */
  readonly leagueName: string
  readonly onNameChange: (leagueName: string) => void
}

/** The league's name, ID, password and commissioners. Only commissioners see the password. */
export const BaseLeagueIdentity = (props: Props) => {
  const { coCommissioners, commissioner, isFocused, isManager, league, leagueName } = props
  // Undefined means that there's no password to show yet, because it's still loading or has
  // failed. An empty string is a loaded answer and hides the row.
  const [leaguePassword, setLeaguePassword] = useState<string>()
  // Tells useLoadOnce of a failure by returning false. An empty password still counts as a
  // success.
  const loadPassword = async () => {
    const password = await props.loadLeaguePassword(league.id)
    setLeaguePassword(password)
    return password !== undefined
  }
  // The condition holds the load back until the screen is focused and the user is a manager, so
  // this card doesn't request the password for other members.
  const { status } = useLoadOnce(isFocused && isManager, loadPassword)

  // The League ID row is unconditional, the others depend on their data. A manager of a league
  // with a known commissioner first sees 'Loading…' and then, for example, 'touchdown'; another
  // member of that league gets no password row.
  const rows = [
    { title: 'League ID', subtitle: league.id },
    ...(isManager && commissioner && leaguePassword !== ''
      ? [
          {
            title: 'Password',
            subtitle: status === 'failed' ? 'Couldn’t be loaded' : (leaguePassword ?? 'Loading…'),
          },
        ]
      : []),
    ...(commissioner ? [{ title: 'Commissioner', subtitle: commissioner }] : []),
    ...(coCommissioners ? [{ title: 'Co-Commissioners', subtitle: coCommissioners }] : []),
  ]
  // Titles serve as keys, so each row needs its own. The last row has no divider: with three rows,
  // indexes 0 and 1 have one.
  return (
    <Card>
      <CardItem padding={16}>
        {isManager ? (
          <View style={styles.welcome}>
            <Text accessibilityRole="header" style={styles.heading}>
              Welcome Commissioner!
            </Text>
            <Text style={styles.text}>
              Edit rules and league structure. Changes will be published to the league’s Feed.
            </Text>
            <TextInput
              accessibilityLabel="League name text field"
              label="League Name"
              onChangeText={props.onNameChange}
              value={leagueName}
            />
          </View>
        ) : (
          <Text accessibilityRole="header" style={styles.heading}>
            {leagueName}
          </Text>
        )}
      </CardItem>
      {rows.map(({ subtitle, title }, index) => (
        <ListItem divider={index < rows.length - 1} key={title}>
          <ListItemLeft flex>
            <ListItemTitle>{title}</ListItemTitle>
            <ListItemSubtitle>{subtitle}</ListItemSubtitle>
          </ListItemLeft>
        </ListItem>
      ))}
    </Card>
  )
}

export const LeagueIdentity = connector(BaseLeagueIdentity)

const styles = StyleSheet.create({
  welcome: { gap: 16 },
  heading: { ...LETTERING.heading, textAlign: 'center' },
  text: { ...LETTERING.text, textAlign: 'center' },
})
