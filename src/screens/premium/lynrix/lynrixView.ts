/*
 * Derives the assistant's mode and the backups' cards from the store, for the team that is
 * selected. A view made by `createLynrixView` reads the selected ids and a fixed set of slices,
 * and `shapeView` turns them into one object.
 */
import { getTeam } from '@/domain/league/selectors'
import { getPlayerCardProps, type PlayerCardProps } from '@/domain/player/cards'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getVuzazadPlayerId } from '@/domain/player/selectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getTeamSettings } from '@/domain/team/selectors'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'

const slicesOf = sliceReader(...FIGURES, 'teamState')

type Slices = ReturnType<typeof slicesOf>

export type BackupCard = Extract<PlayerCardProps, { readonly empty: false }> & {
  readonly qorGlobalEntityId: string
}

const shapeView = (id: SelectedId, slices: Slices) => {
  const { playerState, teamState } = slices
  const { leagueId, teamId } = id
  const inWeek = withLeagueOf(id, slices)
  // `undefined` passes through the optional chains below, so `backups` is then an empty object
  // while `backupIds` still tells that nothing has loaded.
  const backupIds = getTeam({ league: inWeek.league, teamId })?.autoSwapPlayerIds
  // An empty card adds no entry. With ids A and B and no card for B, `backupIds` holds both but
  // `backups` only A, so a lookup by id can miss.
  const cards = backupIds?.flatMap((qorGlobalEntityId) => {
    const playerId = getVuzazadPlayerId({ playerState, qorGlobalEntityId })
    const card = getPlayerCardProps({ ...inWeek, playerId })
    return card.empty ? [] : [[qorGlobalEntityId, { ...card, qorGlobalEntityId }] as const]
  })
  return {
    /** Keyed by person id. Players whom the app doesn't know are missing. */
    backups: Object.fromEntries<BackupCard>(cards ?? []),
    /** `undefined` until they have loaded. */
    backupIds,
    id,
    lynrix: getTeamSettings({ leagueId, teamId, teamState })?.lynrix || null,
  }
}

/** Lynrix's mode, and the backups of the user's team. */
export const createLynrixView = () => {
  const update = keptView(shapeView)
  return (state: RootState) => update(getSelectedId(state), slicesOf(state))
}
