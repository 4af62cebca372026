/*
 * Lists the selected league's teams with the names of their managers, as the way into the screen
 * that edits a team's managers. `ofLeague` loads the teams and passes the league on, while the
 * users come from the store. The two are joined here by `managerUserId`, and a press hands the
 * team's id to the next screen.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ListItem } from '@/components/list/ListItem'
import { ListItemIcon } from '@/components/list/ListItemIcon'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { getUser } from '@/domain/league/selectors'
import { useLoad } from '@/loading/useLoad'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import type { RootState } from '@/store/types'
import { Section } from '../fields/Section'
import { TeamInfo } from '../fields/TeamInfo'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import { loadTeams } from '../teams/teamRemoval'

/**
 * Teams hold just the ids of their managers, so the users are needed for the names.
 */
const connector = connect(({ leagueState }: RootState) => ({ users: leagueState.users }))

type Props = ConnectedProps<typeof connector> & EditorProps

/**
 * A team stays in the list without a manager's name if its manager isn't among the users, and a
 * team without a name gets an empty one. The rows keep the order of the `teams` object.
 */
const BaseTeams = ({ league, users }: Props) => (
  <ScreenContainer scroll>
    <Section title="Edit Team Managers">
      {Object.values(league.teams).map(({ id, imageUrl, managerUserId, name }) => (
        <ListItem
          divider
          key={id}
          onPress={() =>
            debouncedNavigate(SCREENS.COMMISSIONER_TOOLS_EDIT_TEAM_MANAGERS.KEY, { teamId: id })
          }
        >
          <View style={styles.team}>
            <TeamInfo
              managerName={getUser({ userId: managerUserId, users })?.name}
              teamLogoUrl={imageUrl}
              teamName={name ?? ''}
            />
          </View>
          <ListItemIcon name={ICON_TYPES.CHEVRON_RIGHT} />
        </ListItem>
      ))}
    </Section>
  </ScreenContainer>
)

/** The league's teams with their managers. A press opens a team's managers. */
export const CommissionerToolsManagersScreen = ofLeague(connector(BaseTeams), loadTeams, useLoad)

/**
 * The team takes the free width of the row, which keeps the chevron at its end however short the
 * names are.
 */
const styles = StyleSheet.create({ team: { flex: 1 } })
