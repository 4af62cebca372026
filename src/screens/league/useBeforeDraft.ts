import { useIsFocused } from '@react-navigation/native'
import { isLeagueDrafting, isLeaguePreDraft } from '@/domain/league/roles'
import type { VuzazadLeague } from '@/domain/league/types'
import { useMinute } from '@/loading/useMinute'

/**
 * Whether the league's first pick is still ahead. Until then, managers can join and the draft can
 * change, even if the draft room is already open.
 */
export const useBeforeDraft = (league: Pick<VuzazadLeague, 'draftDateTime' | 'draftStatus'>) => {
  const now = useMinute(useIsFocused())
  const isRoomOpen = isLeagueDrafting({ league })
  return (
    isLeaguePreDraft({ league }) || (isRoomOpen && now < Date.parse(league.draftDateTime ?? ''))
  )
}
