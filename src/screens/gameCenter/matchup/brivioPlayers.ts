import type { LiveStream } from '@/domain/liveVideo/types'
import { getPlayerDetail } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'
import { isPlayerTeamInBrivio } from '@/domain/points/onTheField'
import { getQorGameByTeamId } from '@/domain/qor/selectors'
import type { QorState } from '@/domain/qor/types'
import { isStarterSlotId } from '@/domain/roster/slots'
import type { RosterPlayerSlot } from '@/domain/roster/types'
import { parseDate } from '@/util/dates'

const HOST_NETWORK = 'QORBX'

/** Whether the channel that goes from goal line to goal line is on air. */
export const isBrivioOnAir = (streams: readonly LiveStream[] = [], now: number) =>
  streams.some(({ endTime, hostNetwork, startTime }) => {
    const [start, end] = [startTime, endTime].map((time) => parseDate(time)?.getTime())
    return hostNetwork === HOST_NETWORK && Number(start) <= now && now < Number(end)
  })

interface Sources {
  readonly playerState: PlayerState
  readonly qorState: QorState
  readonly roster: readonly RosterPlayerSlot[]
  readonly season: string
  readonly week: number
}

/** A lineup's players whose clubs are close to the goal line with the ball. */
export const getBrivioPlayers = ({ playerState, qorState, roster, season, week }: Sources) =>
  roster.flatMap(({ playerId, rosterSlotId }) => {
    const player = isStarterSlotId(rosterSlotId) && getPlayerDetail({ playerId, playerState })
    if (!player) return []
    const { qorTeamId } = player
    const qorGame = getQorGameByTeamId({ qorState, qorTeamId, season, week })
    return isPlayerTeamInBrivio({ player, qorGame }) ? [player] : []
  })
