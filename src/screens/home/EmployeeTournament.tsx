import { type ConnectedProps, connect } from 'react-redux'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { TournamentCard } from '@/components/tournament/TournamentCard'
import { qorPavix } from '@/config/constants/defaultPictures'
import { useLoad } from '@/navigation/useLoad'
import { getTournament } from './getTournament'
import { loadTournament } from './laterLoads'
import { onTournamentFullStandingsPress, onTournamentInformationPress } from './sectionPresses'

const connector = connect(getTournament, { loadTournament })

interface Props extends ConnectedProps<typeof connector> {
  readonly round: number
}

/** Where the user's teams stand in the tournament of the league's own staff, if he takes part. */
const BaseEmployeeTournament = (props: Props) => {
  const { hasTournament, leaderboard, loadTournament, round, teams } = props
  const { reload, status } = useLoad(hasTournament, loadTournament, [round])
  if (!hasTournament) return null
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
      {status === 'failed' ? (
        <LoadFailure onPress={reload} text="Error loading standings" />
      ) : (
        <LoadingFooter loading />
      )}
    </TournamentCard>
  )
}

export const EmployeeTournament = connector(BaseEmployeeTournament)
