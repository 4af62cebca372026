import { withLeagueOf } from '@/domain/player/playerSources'
import { getDroppableIds, type TeamInLeague } from '@/domain/roster/dropRows'
import type { Exchange } from '@/domain/roster/neededDrops'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getTradeEffect } from '@/domain/trade/tradeEffect'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'

// The players' points are left out, since they change all the time during games.
const slicesOf = sliceReader(
  'gameState',
  'leagueState',
  'playerState',
  'qorState',
  'teamRosterState',
  'tradeState',
)

const createExchangeView =
  <View>(shape: (team: TeamInLeague, exchange: Exchange) => View) =>
  () => {
    const update = keptView(
      (id: SelectedId, exchange: Exchange, slices: ReturnType<typeof slicesOf>) =>
        shape(withLeagueOf(id, slices), exchange),
    )
    return (state: RootState, exchange: Exchange) =>
      update(getSelectedId(state), exchange, slicesOf(state))
  }

/** When a trade of the user's team takes effect. */
export const createBeginView = createExchangeView((team, exchange) => {
  const { isReviewed, isTooLate, week } = getTradeEffect(exchange, team)
  return { isReviewed, isTooLate, week }
})

/** The effect of a trade, with the number of players to drop and those who can be dropped. */
export const createRoomView = createExchangeView((team, exchange) => {
  const { move, ...effect } = getTradeEffect(exchange, team)
  return { ...effect, droppable: getDroppableIds(team, move, effect.week) }
})
