import { View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getLeagueTeamsByUserId, type HeldLeagues } from '@/domain/league/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { setLeagueId } from '@/store/selectedSlice'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { memoize } from '@/util/memoize'
import { leagueSwitcherStyles } from '../navBar/headerStyles'
import { Dropdown } from './Dropdown'
import { LeagueTeamRow } from './LeagueTeamRow'

const getTeams = memoize(({ userId, ...leagueState }: HeldLeagues & { readonly userId: string }) =>
  getLeagueTeamsByUserId({ leagueState, userId }),
)

const connector = connect(
  // Leaves out `status`, which changes often. Each change would redraw the switcher.
  ({ leagueState: { status: _, ...held }, selectedState, userState }: RootState) => ({
    selectedLeagueId: getSelectedLeagueId(selectedState),
    teams: getTeams({ ...held, userId: getUserId(userState) }),
  }),
  { setLeagueId },
)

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
        {teams.map(({ league, team }, index) => (
          <Dropdown.Option
            bottom={index === teams.length - 1}
            dark={dark}
            key={league.id}
            label={team.name ?? ''}
            value={league.id}
          >
            <LeagueTeamRow
              dark={dark}
              isSelected={league.id === selectedLeagueId}
              league={league}
              team={team}
            />
          </Dropdown.Option>
        ))}
      </Dropdown>
    </View>
  )
}

export const LeagueSwitcher = connector(BaseLeagueSwitcher)
