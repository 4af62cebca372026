/*
 * Shows a staff tournament's standings together with the user's own teams. getTournament decides
 * from the teams and a feature switch whether there is anything to show, and the component loads
 * the standings only for those users. The loaded leaderboard comes back through the store, and a
 * new round triggers a reload.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { TournamentCard } from '@/components/tournament/TournamentCard'
import { qorPavix } from '@/config/constants/defaultPictures'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_QOR_EMPLOYEE_TOURNAMENT } from '@/config/features/features'
import { qorEmployeeSiteId } from '@/domain/leaderboard/selectors'
import { getTeamManagerName } from '@/domain/league/names'
import { getLeagueTeamsByUserId, type HeldLeagues } from '@/domain/league/selectors'
import { useLoadOnce } from '@/loading/useLoad'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { loadTournament } from './laterLoads'
import { useRounds } from './rounds'
import { onTournamentFullStandingsPress, onTournamentInformationPress } from './sectionPresses'

/**
 * connect compares the mapped props one by one, and a plain map would return a new array at each
 * change of the store. Keeping the last result spares the card those renders.
 */
const getOwnTeams = keptView((leagueState: HeldLeagues, userId: string) =>
  getLeagueTeamsByUserId({ leagueState, siteId: qorEmployeeSiteId, userId }).map(
    ({ league: { id: leagueId }, team }) => ({
      imageUrl: team.imageUrl,
      leagueId,
      managerName: getTeamManagerName({ leagueId, leagueState, teamId: team.id }),
      name: team.name ?? '',
      teamId: team.id,
    }),
  ),
)

const getTournament = ({ leaderboardState, leagueState, userState }: RootState) => {
  // The load status is left out, so that a change of it alone doesn't count as a change of the
  // leagues.
  const { status: _status, ...held } = leagueState
  const teams = getOwnTeams(held, getUserId(userState))
  return {
    hasTournament:
      teams.length > 0 && FeatureService.shared.isKeyEnabled(FEATURE_QOR_EMPLOYEE_TOURNAMENT),
    leaderboard: leaderboardState.leaderboards?.[qorEmployeeSiteId],
    teams,
  }
}

const connector = connect(getTournament, { loadTournament })

/** The leaderboard of the tournament for QOR's staff, for users who take part. */
const BaseEmployeeTournament = (props: ConnectedProps<typeof connector>) => {
  const { hasTournament, leaderboard, loadTournament, teams } = props
  const { reload, status } = useLoadOnce(hasTournament, loadTournament)
  // Runs before the early return to keep the order of hooks fixed, so it must check for itself
  // that the user takes part.
  useRounds(() => {
    if (hasTournament) reload()
  })
  if (!hasTournament) return null
  // Used only while there is no leaderboard. If a later reload fails, the standings already in the
  // store stay on show.
  const waiting =
    status === 'failed' ? (
      <LoadFailure onPress={reload} text="Couldn’t load standings" />
    ) : (
      <LoadingFooter loading />
    )
  return (
    <TournamentCard
      description="Company-wide Razedod tournament. Win your league playoffs and you are eligible for the grand prize."
      leaderboard={leaderboard}
      logo={qorPavix}
      onFullStandingsPress={onTournamentFullStandingsPress}
      onInfoPress={onTournamentInformationPress}
      title="QOR Tournament Leaderboard"
      userTeams={teams}
    >
      {leaderboard ? null : waiting}
    </TournamentCard>
  )
}

export const EmployeeTournament = connector(BaseEmployeeTournament)
