/*
 * Connects the dropdown to the store: it lists the user's teams and marks the one in the selected
 * league. The state is first reduced to one flat record for each team, and each record becomes an
 * option. A choice travels back as a league id, which `setLeagueId` dispatches. The new selection
 * then returns through the props.
 */
import { View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getLeagueTeamImageUrl } from '@/domain/league/names'
import { getLeagueTeamsByUserId, type HeldLeagues } from '@/domain/league/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import { setLeagueId } from '@/store/selectedSlice'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { leagueSwitcherStyles } from '../navBar/headerStyles'
import { Dropdown } from './Dropdown'
import { LeagueTeamRow, type ListedTeam } from './LeagueTeamRow'

/**
 * Takes one object, so the caller merges `userId` into the league state and it is split off again
 * here. The flat names keep the league's name apart from the team's.
 */
const getTeams = keptView(
  ({ userId, ...leagueState }: HeldLeagues & { readonly userId: string }): readonly ListedTeam[] =>
    getLeagueTeamsByUserId({ leagueState, userId }).map(({ league, team }) => ({
      leagueId: league.id,
      leagueLogo: league.logoImageUrl,
      leagueName: league.name,
      name: team.name,
      picture: getLeagueTeamImageUrl(team),
    })),
)

/**
 * The bound `setLeagueId` prop has the same name as the imported action creator and hides it
 * inside the component. Only the prop dispatches; the import just builds an action.
 */
const connector = connect(
  // Leaves out `status`, which changes often. Each change would redraw the switcher.
  ({ leagueState: { status: _, ...held }, selectedState, userState }: RootState) => ({
    selectedLeagueId: getSelectedLeagueId(selectedState),
    teams: getTeams({ ...held, userId: getUserId(userState) }),
  }),
  { setLeagueId },
)

/**
 * The connector's types supply `teams`, `selectedLeagueId` and `setLeagueId`, so a parent passes
 * only the two props below.
 */
interface Props extends ConnectedProps<typeof connector> {
  readonly dark?: boolean
  /** Makes the title white, for a dark header. The open list stays light. */
  readonly velora?: boolean
}

/** A header's list of the user's teams. The chosen team is shown on all tabs. */
export const BaseLeagueSwitcher = ({
  dark = false,
  selectedLeagueId,
  setLeagueId,
  teams,
  velora = false,
}: Props) => {
  // With one team there is nothing to choose, and with none there is no title to show.
  if (teams.length < 2) return null
  return (
    <View style={leagueSwitcherStyles.dropdownContainer} testID="leagueSwitcher">
      <Dropdown
        dark={dark}
        nowrap
        onValueChange={setLeagueId}
        premium={velora}
        selectedValue={selectedLeagueId}
      >
        {teams.map((team, index) => (
          <Dropdown.Option
            bottom={index === teams.length - 1}
            dark={dark}
            key={team.leagueId}
            label={team.name ?? ''}
            value={team.leagueId}
          >
            <LeagueTeamRow {...team} dark={dark} isSelected={team.leagueId === selectedLeagueId} />
          </Dropdown.Option>
        ))}
      </Dropdown>
    </View>
  )
}

/**
 * Everything from the store comes through this wrapper. The base component can be drawn with plain
 * props instead.
 */
export const LeagueSwitcher = connector(BaseLeagueSwitcher)
