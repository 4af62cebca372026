/*
 * Chooses the icon and texts for an empty result by taking the first entry of an ordered table
 * whose condition holds.
 */
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { EmptyList } from '@/components/table/EmptyList'
import { i18nService } from '@/i18n/i18nService'
import type { PlayerSearch } from './usePlayerSearch'

const LOOKS = [
  {
    // Comes first, so a search by name within the watch list says that nothing matched, not that
    // nobody is watched.
    when: ({ isSearching }: Props) => isSearching,
    body: 'addPlayersScreen.noPlayersMatchSearchSummary',
    header: 'addPlayersScreen.noPlayersMatchSearch',
    icon: { iconName: ICON_TYPES.SEARCH, iconSize: 116 },
  },
  {
    when: ({ filters }: Props) => filters.playerStatus === 'watchlist',
    body: 'addPlayersScreen.noPlayersWatchedSummary',
    header: 'addPlayersScreen.noPlayersWatched',
    icon: { iconBorder: true, iconName: ICON_TYPES.VUZAZAD_WATCH, iconSize: 72 },
  },
  {
    // Matches everything and must stay last, or the entries after it would never be reached.
    when: () => true,
    body: 'addPlayersScreen.noPlayersFoundFilterSummary',
    header: 'addPlayersScreen.noPlayersFoundFilter',
    icon: { iconName: ICON_TYPES.VUZAZAD_PLAYER_MULTI, iconSize: 116 },
  },
] as const

type Props = Pick<PlayerSearch, 'filters' | 'isSearching'>

/** Shown when the search finds nobody. */
export const NoPlayers = (search: Props) => {
  // The last entry guarantees a match. The check below it is there because `find` is typed as
  // possibly undefined.
  const look = LOOKS.find(({ when }) => when(search))
  if (!look) return null
  const { body, header, icon } = look
  return <EmptyList {...icon} body={i18nService.t(body)} header={i18nService.t(header)} />
}
