import { getCurrentPick, getRoundPickNumber } from '@/domain/draft/selectors'
import type { DraftState, LiveDraftPick, LiveDraftTeam } from '@/domain/draft/types'
import { getPlayerShortName } from '@/domain/player/selectors'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { isolateName } from '@/util/isolateName'
import { doesExist } from '@/util/values'

/** A cell of the toolbar: a team and one of its picks. */
export interface TeamTurn {
  readonly key: string
  readonly autopick: boolean
  readonly displayName: string
  readonly imageUrl: string
  readonly name: string
  /** Round and pick, such as "2.10". In `PickBar` also the drafted player. */
  readonly label: string
  readonly onclock: boolean
  /** Whether the team is the user's. */
  readonly selected: boolean
}

type Shown = Pick<DraftState, 'picks' | 'players' | 'teamId' | 'teams'> & {
  readonly currentPick: LiveDraftPick | undefined
}

const lookOf = (team: LiveDraftTeam | undefined, { teamId }: Shown) => ({
  autopick: team?.autopick ?? false,
  displayName: team?.displayName ?? '',
  imageUrl: team?.imageUrl ?? '',
  name: team?.name ?? '',
  selected: team?.teamId === teamId,
})

const numberOf = (pick: LiveDraftPick, { teams }: Shown) =>
  `${pick.round}.${getRoundPickNumber({ pick, roundSize: Object.keys(teams).length })}`

/** A cell for each pick of the draft. */
export const getPickTurns = (shown: Shown): readonly TeamTurn[] =>
  Object.values(shown.picks).map((pick) => {
    const look = lookOf(shown.teams[pick.teamId], shown)
    const player = shown.players[pick.playerId ?? '']
    const shortName = player ? ` ${isolateName(getPlayerShortName(player))}` : ''
    return {
      ...look,
      imageUrl: player?.imageUrl || look.imageUrl,
      key: String(pick.pickNumber),
      label: `${numberOf(pick, shown)}${shortName}`,
      onclock: pick.pickNumber === shown.currentPick?.pickNumber,
    }
  })

/** A cell for each team, in the order of the first round, with its pick in the current round. */
export const getTeamBarTeams = (shown: Shown): readonly TeamTurn[] => {
  const { currentPick, picks, teams } = shown
  const allPicks = Object.values(picks)
  return allPicks
    .filter(({ round }) => round === 1)
    .map(({ teamId }) => teams[teamId])
    .filter(doesExist)
    .map((team) => {
      const pick = allPicks.find(
        ({ round, teamId }) => round === currentPick?.round && teamId === team.teamId,
      )
      return {
        ...lookOf(team, shown),
        key: team.teamId,
        label: pick ? numberOf(pick, shown) : '',
        onclock: currentPick?.teamId === team.teamId,
      }
    })
}

/** For `draftView`: the cells of `PickBar` or `TeamBar`. */
export const createTurnsView = (getTurns: (shown: Shown) => readonly TeamTurn[]) => () => {
  const update = keptView(getTurns)
  return ({ draftState }: RootState) => {
    const { picks, players, teamId, teams } = draftState
    const currentPick = getCurrentPick({ draftState })
    return { turns: update({ currentPick, picks, players, teamId, teams }) }
  }
}
