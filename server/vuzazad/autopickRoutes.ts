import { RequestError } from '../http/RequestError'
import { MAIN_USER } from '../leagues/owners'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'

/** A place in the next automatic draft, for which a league is still to be found. */
interface Autopick {
  readonly id: string
  readonly name: string
  readonly ownerUserId: string
  /** The service waits for the managers who aren't. */
  isReadyToDraft: boolean
}

export const createAutopicks = (): readonly Autopick[] => [
  { id: '8001', name: 'Leave It to Chance', ownerUserId: MAIN_USER.userId, isReadyToDraft: false },
]

export const autopickIdsOf = ({ autopicks }: Pick<GameCall, 'autopicks'>, userId: string) =>
  autopicks.filter(({ ownerUserId }) => ownerUserId === userId).map(({ id }) => id)

/** The user's own places, by their ids. */
export const autopickRecords = ({ autopicks }: GameCall, userId: string | undefined) =>
  Object.fromEntries(
    autopicks
      .filter(({ ownerUserId }) => ownerUserId === userId)
      .map(({ id, ...autopick }) => [id, { autopickId: id, ...autopick }]),
  )

const editDraftStatus = (call: GameCall) => {
  const { autopicks, fields, season } = call
  const { userId } = call.user()
  const autopick = autopicks.find(({ id }) => id === fields.text('autopickId'))
  if (autopick?.ownerUserId !== userId) {
    throw new RequestError(404, 'autopickNotFound', 'You have no such place in a draft.')
  }
  autopick.isReadyToDraft = fields.flag('isReady')
  return envelope(
    season,
    { autopicks: autopickRecords(call, userId) },
    { results: { status: 'success' } },
  )
}

export const AUTOPICK_ROUTES: readonly GameRoute[] = [
  ['GET', '/autopick/editdraftstatus', editDraftStatus],
]
