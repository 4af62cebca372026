/*
 * Lists the user's teams and opens the alerts of the one that is pressed. The teams are read from
 * the leagues in the store, and the card requests them itself only if they aren't known yet. A
 * result reaches the card through the store and not through the hook, which supplies just the
 * status and the means to try again.
 */
import { useIsFocused } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { Avatar } from '@/components/avatar/Avatar'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ListItem } from '@/components/list/ListItem'
import { ListItemIcon } from '@/components/list/ListItemIcon'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { getLeagueTeamsByUserId, type HeldLeagues } from '@/domain/league/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useLoad } from '@/loading/useLoad'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { keptView } from '@/store/keptView'
import { setLeagueId } from '@/store/selectedSlice'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { areLeaguesKnown } from '../../home/getHome'
import { SettingsCard } from '../SettingsCard'

/**
 * Flattens each league and team into the few values that a row needs. `map` builds a new array on
 * each call, which `connect` would take for a change, hence the wrapping in `keptView`.
 */
const getTeams = keptView((leagueState: HeldLeagues, userId: string) =>
  getLeagueTeamsByUserId({ leagueState, userId }).map(({ league, team }) => ({
    leagueId: league.id,
    leagueName: league.name,
    picture: team.imageUrlLarge,
    teamId: team.id,
    teamName: team.name,
  })),
)

/**
 * The cache buster is read here only to be passed along with the request. The rows don't use it.
 */
const connector = connect(
  (state: RootState) => ({
    areLeaguesKnown: areLeaguesKnown(state),
    teams: getTeams(state.leagueState, getUserId(state.userState)),
    userLeaguesCacheBuster: state.leagueState.userLeaguesCacheBuster,
  }),
  { getUserLeaguesAndSettings, setLeagueId },
)

/** The user's teams, with links to their alerts. They load here if the start couldn't load them. */
export const BaseTeamsCard = (props: ConnectedProps<typeof connector>) => {
  const { areLeaguesKnown, setLeagueId, teams, userLeaguesCacheBuster } = props
  // Loads only while the screen is focused and the leagues are unknown. With known leagues the
  // first argument is false, so opening the settings costs no request.
  const { reload, status } = useLoad(useIsFocused() && !areLeaguesKnown, () =>
    props.getUserLeaguesAndSettings({ userLeaguesCacheBuster }, { quietly: true }),
  )
  // Both conditions are needed. If another part of the app loads the leagues after a failure here,
  // the status may still be "failed", but the teams can be shown.
  if (!areLeaguesKnown && status === 'failed') {
    return (
      <LoadFailure
        onPress={reload}
        text={i18nService.t('appSettingsScreen.pushNotificationSettings.notLoaded')}
      />
    )
  }
  // Covers users without a team and also the time before the leagues arrive: the card is then
  // absent, with no loading sign of its own.
  if (teams.length === 0) return null
  // The league is selected before navigating, so the store already points to it when the next
  // screen opens. That screen also gets both ids as parameters.
  const open = (leagueId: string, teamId: string) => {
    setLeagueId(leagueId)
    debouncedNavigate(SCREENS.LEAGUE_PUSH_NOTIFICATIONS.KEY, { leagueId, teamId })
  }
  // Rows are keyed by league id, which relies on the user having one team in each league. A team
  // without a picture gets no avatar, and its names move to the left.
  return (
    <SettingsCard
      title={i18nService.t('appSettingsScreen.pushNotificationSettings.leagueNotifications')}
    >
      {teams.map(({ leagueId, leagueName, picture, teamId, teamName }) => (
        <ListItem divider key={leagueId} onPress={() => open(leagueId, teamId)} paddingVertical={8}>
          {picture ? <Avatar size={32} source={picture} /> : null}
          <View style={styles.names}>
            <Text numberOfLines={1} style={styles.league}>
              {leagueName}
            </Text>
            <Text numberOfLines={1} style={styles.team}>
              {teamName}
            </Text>
          </View>
          <ListItemIcon name={ICON_TYPES.CHEVRON_RIGHT} />
        </ListItem>
      ))}
    </SettingsCard>
  )
}

export const TeamsCard = connector(BaseTeamsCard)

/**
 * `flex: 1` gives the names the space between the picture and the arrow, so a long name is cut to
 * its one line and the arrow stays at the edge.
 */
const styles = StyleSheet.create({
  names: { flex: 1, marginHorizontal: 8 },
  league: { ...LETTERING.strongText, color: COLORS.MINE_SHAFT },
  team: { ...LETTERING.strongCaption, color: COLORS.SCORPION },
})
